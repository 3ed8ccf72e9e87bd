// Builds the application into www/. `npm run build -- settings/acme.json` builds it for another client.
import { installPackages, run } from './install.mjs';
import { withSettings } from './settings.mjs';

const [file = 'settings/demo.json'] = process.argv.slice(2);
const settings = withSettings(file);
installPackages();
run('npx', ['--no-install', 'ng', 'build', ...settings], {
  // Fewer and larger files: a tenth less to download at the start.
  env: { ...process.env, NG_BUILD_OPTIMIZE_CHUNKS: '1' },
});
// Joining the files has given many names a long ending.
const { build } = await import('esbuild');
await build({
  entryPoints: ['www/*.js'],
  outdir: 'www',
  allowOverwrite: true,
  format: 'esm',
  charset: 'utf8',
  legalComments: 'none',
  minifyIdentifiers: true,
  minifyWhitespace: true,
});
