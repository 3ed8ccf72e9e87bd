import { readFileSync } from 'node:fs';

const list = 'src/app/core/client/build-settings.ts';
const policy = 'src/index.html';

/** The build options that put a client's settings into the application. Ends this process if these can't work. */
export function withSettings(file) {
  const settings = JSON.parse(readFileSync(file, 'utf8'));
  for (const warning of warningsAbout(settings)) console.warn(`${file}: ${warning}`);
  const faults = faultsIn(settings);
  for (const fault of faults) console.error(`${file}: ${fault}`);
  if (faults.length) process.exit(1);
  return ['--define', `BUILD_SETTINGS=${JSON.stringify(settings)}`];
}

export function faultsIn(settings) {
  const known = readFileSync(list, 'utf8');
  const unknown = Object.keys(settings).filter((key) => !known.includes(`\n  ${key}: `));
  const missing = ['uuid', 'password'].filter((key) => !settings[key]);
  return [
    ...unknown.map((key) => `There is no setting "${key}"; ${list} has them all.`),
    ...missing.map((key) => `"${key}" is missing.`),
    ...(settings.apiBaseUrl?.endsWith('/') ? ['"apiBaseUrl" must not end with a slash.'] : []),
  ];
}

export function warningsAbout(settings) {
  // An address without a server is the application's own, as in the demo.
  const unsafe = ['apiBaseUrl', 'ancery', 'veltoBaseUrl'].filter(
    (key) => !/^(https:|http:\/\/localhost\b|\/|$)/.test(settings[key] ?? ''),
  );
  const { mapsUrl, paymentPopupUrls } = settings;
  const blocked = Object.entries({
    mapsUrl: [mapsUrl],
    paymentPopupUrls: Object.values(paymentPopupUrls ?? {}),
  })
    .filter(([, scripts]) => scripts.some((script) => script && !mayRun(script)))
    .map(([key]) => key);
  return [
    ...unsafe.map((key) => `"${key}" doesn't begin with https://. Web views block such an address.`),
    ...blocked.map(
      (key) => `"${key}" is blocked until the script-src of the policy in ${policy} names its server.`,
    ),
  ];
}

/** Whether the application's policy lets a script from there run. */
function mayRun(script) {
  const [, servers] = /script-src ([^;]*)/.exec(readFileSync(policy, 'utf8'));
  const { origin } = new URL(script, 'https://own.invalid');
  return ['https://own.invalid', ...servers.split(' ')].some((server) => {
    const [scheme, domain] = server.split('*');
    return domain ? origin.startsWith(scheme) && origin.endsWith(domain) : origin === server;
  });
}
