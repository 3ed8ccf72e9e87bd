import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/install.mjs';

/**
 * The browser tests run against the built application (`npm run build` first), which a back-end of
 * their own serves. Two runs side by side need a port each: `E2E_PORT=8110 npx playwright test`.
 */
const { E2E_PORT: PORT = '8102', WWW = 'www', CI } = process.env;
const baseURL = `http://localhost:${PORT}`;

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!CI,
  retries: 1,
  // A browser keeps two cores busy: more of them are no faster, and make every page slower.
  workers: '50%',
  // On a quiet machine, nobody waits as long as this for a road, or for one of its steps.
  timeout: 90_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    baseURL,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'en-GB',
    trace: 'on-first-retry',
    launchOptions: {
      // Where there is none, Playwright looks for its own.
      executablePath: findChromium(),
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--disable-quic',
        '--no-first-run',
        // A test that reaches for the internet fails at once, wherever it runs.
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost',
      ],
    },
  },
  webServer: {
    command: 'node --import tsx backend/server.ts',
    env: { PORT, WWW, TEST_CLIENTS: '1' },
    url: `${baseURL}/pictures/mug.svg`,
  },
});
