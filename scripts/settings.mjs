import { readFileSync } from 'node:fs';

/** The build options that put a client's settings into the application. */
export function withSettings(file) {
  const settings = JSON.parse(readFileSync(file, 'utf8'));
  return ['--define', `BUILD_SETTINGS=${JSON.stringify(settings)}`];
}
