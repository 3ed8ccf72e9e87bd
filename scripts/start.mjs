// Shows the demo client's application: the stand-in back-end, and the application beside it.
import { spawn } from 'node:child_process';
import { installPackages } from './install.mjs';
import { withSettings } from './settings.mjs';

const port = process.env.PORT ?? '8100';
const backendPort = process.env.BACKEND_PORT ?? '8101';
installPackages();

const start = (...args) =>
  spawn(process.execPath, args, {
    stdio: 'inherit',
    env: { ...process.env, PORT: backendPort, BACKEND_PORT: backendPort },
  });
const parts = [
  start('--watch', '--watch-preserve-output', '--import', 'tsx', 'backend/server.ts'),
  start(
    'node_modules/@angular/cli/bin/ng.js',
    ...['serve', '--port', port, '--proxy-config', 'scripts/proxy.mjs'],
    ...withSettings('settings/demo.json'),
  ),
];

const stop = () => parts.forEach((part) => part.kill());
for (const part of parts) part.on('exit', stop);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
