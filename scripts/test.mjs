// Every check, from a fresh clone: formatting, lint, types, unit tests, production build, browser tests.
import { installChromium, installPackages, run } from './install.mjs';

installPackages();
installChromium();
for (const check of ['format', 'lint', 'types', 'unit', 'build', 'e2e']) {
  console.log(`\n== ${check}`);
  run('npm', ['run', '--silent', check]);
}
console.log('\nAll checks passed.');
