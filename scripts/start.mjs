// Shows the demo client's application: the stand-in back-end, and the application beside it.
import { spawn } from 'node:child_process';
import { installPackages } from './install.mjs';
import { withSettings } from './settings.mjs';

const port = process.env.PORT ?? '8100';
const backendPort = process.env.BACKEND_PORT ?? '8101';
installPackages();

const start = (command, ...args) =>
  spawn('npx', ['--no-install', command, ...args], {
    stdio: 'inherit',
    env: { ...process.env, PORT: backendPort, BACKEND_PORT: backendPort },
  });
const parts = [
  start('tsx', 'watch', '--clear-screen=false', 'backend/server.ts'),
  start(
    'ng',
    'serve',
    '--port',
    port,
    '--proxy-config',
    'scripts/proxy.mjs',
    ...withSettings('settings/demo.json'),
  ),
];

const stop = () => parts.forEach((part) => part.kill());
for (const part of parts) part.on('exit', stop);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
