// Every check, from a fresh clone: formatting, lint, types, unit tests, production build, browser tests.
import { findChromium, installPackages, run } from './install.mjs';

installPackages();
process.env.CHROMIUM_PATH = findChromium();
for (const check of ['format', 'lint', 'types', 'unit', 'build', 'e2e']) {
  console.log(`\n== ${check}`);
  run('npm', ['run', '--silent', check]);
}
console.log('\nAll checks passed.');
