import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Runs a command in the project's folder, with its output on screen; ends this process if it fails. */
export function run(command, args, options = {}) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', ...options });
  if (status !== 0) process.exit(status ?? 1);
}

/** Installs the packages when they are missing or older than their list. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing packages...');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}

/** The browser for the tests: CHROMIUM_PATH, or one on the PATH. Without a window to draw, the first is the fastest. */
export function findChromium() {
  const names = [
    'chromium-headless-shell',
    'chromium',
    'chromium-browser',
    'google-chrome',
    'google-chrome-stable',
  ];
  return process.env.CHROMIUM_PATH || onPath(...names);
}

/** Installs Debian's browser for the tests where there is none. */
export function installChromium() {
  if (findChromium()) return;

  if (process.getuid?.() !== 0 || !onPath('apt-get')) {
    console.error('The browser tests need Chromium. Install it, or name it in CHROMIUM_PATH.');
    process.exit(1);
  }
  console.log('Installing Chromium...');
  run('apt-get', ['update', '-qq']);
  run('apt-get', ['install', '-y', '-qq', 'chromium-headless-shell'], {
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
}

function onPath(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isExecutable);
}

function isExecutable(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
