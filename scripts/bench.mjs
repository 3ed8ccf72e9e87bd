// Builds the application and an empty page of the kit, and measures both on a slowed phone.
import { installPackages, run } from './install.mjs';

installPackages();
run('npm', ['run', '--silent', 'build']);
const build = 'ng build --browser bench/empty-kit.ts --ts-config bench/tsconfig.json --output-path';
run('npx', ['--no-install', ...build.split(' '), '.angular/empty'], {
  env: { ...process.env, NG_BUILD_OPTIMIZE_CHUNKS: '1' },
});
run('node', ['--import', 'tsx', 'bench/bench.ts']);
