/*
 * Runs `native.mjs` on a small native project in a temporary folder, then checks the files it
 * leaves and the warnings it prints. Before each test the folder is filled from `generated`; a
 * test may overwrite files with `write`, then calls `complete` for a platform and looks at the
 * result with `read`. The script does its work as it loads, taking its paths from the working
 * directory and the platform from the environment, so each run is a process of its own.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

// Each test starts Node a few times, which takes long on a busy machine.
vi.setConfig({ testTimeout: 30_000 });

const xcodeProject = 'ios/App/App.xcodeproj/project.pbxproj';
/** What Capacitor generates, as far as it matters here. */
const generated = {
  'android/variables.gradle': 'ext {\n    minSdkVersion = 24\n    compileSdkVersion = 36\n}',
  'android/app/src/main/AndroidManifest.xml': '<manifest>\n    <application />\n</manifest>\n',
  'android/app/build.gradle': 'android {\n        applicationId "example.zamrin.app"\n}\n',
  'ios/App/App/Info.plist':
    '<plist version="1.0">\n<dict>\n\t<key>Scenes</key>\n\t<dict>\n\t</dict>\n</dict>\n</plist>\n',
  'ios/App/App/AppDelegate.swift':
    'class AppDelegate: UIResponder {\n    func one() {\n    }\n}\n\nclass Other {\n}\n',
  [xcodeProject]: `
		50379B232058CBB4000EE86E /* capacitor.config.json in Resources */ = {isa = PBXBuildFile; fileRef = 50379B222058CBB4000EE86E /* capacitor.config.json */; };
		50379B222058CBB4000EE86E /* capacitor.config.json */ = {isa = PBXFileReference; fileEncoding = 4; lastKnownFileType = text.json; path = capacitor.config.json; sourceTree = "<group>"; };
			children = (
				50379B222058CBB4000EE86E /* capacitor.config.json */,
			);
			files = (
				50379B232058CBB4000EE86E /* capacitor.config.json in Resources */,
			);
				PRODUCT_BUNDLE_IDENTIFIER = example.zamrin.app;
`,
};

/**
 * Set anew before each test; `read`, `write` and `complete` look it up when called, so no test
 * sees another's files.
 */
let folder;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'native-'));
  write(generated);
});
afterEach(() => rmSync(folder, { recursive: true }));

const read = (file) => readFileSync(join(folder, file), 'utf8');
/**
 * Replaces only the files it is given and makes their folders where needed. The rest of the
 * generated project stays, so a test names just what differs.
 */
function write(files) {
  for (const [file, text] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, file)), { recursive: true });
    writeFileSync(join(folder, file), text);
  }
}

/** Completes the project as Capacitor has it done, and gives what is printed. */
function complete(platform) {
  // The script's path is resolved from the folder the tests run in; left relative, it would be
  // looked for in the temporary project.
  const { status, stderr } = spawnSync(process.execPath, [resolve('scripts/native.mjs')], {
    cwd: folder,
    env: { ...process.env, CAPACITOR_PLATFORM_NAME: platform },
    encoding: 'utf8',
  });
  expect(status).toBe(0);
  // The script prints its messages with `console.warn`, which writes to stderr. An empty string
  // thus means that it had nothing to report.
  return stderr;
}

it('brings into an Android project what the plugins need, once', () => {
  complete('android');
  // The second run has to find the names added by the first and leave the files alone; the
  // comparison of the whole manifest would show a permission entered twice.
  complete('android');
  expect(read('android/variables.gradle')).toContain('minSdkVersion = 26\n    compileSdkVersion = 36');
  expect(read('android/app/src/main/AndroidManifest.xml')).toBe(`<manifest>
    <application />
    <uses-permission android:name="android.permission.ACCESS_COARSE_LOCATION" />
    <uses-permission android:name="android.permission.ACCESS_FINE_LOCATION" />
</manifest>
`);
});

it('brings into an iPhone project what the plugins need, once', () => {
  complete('ios');
  complete('ios');
  const settings = read('ios/App/App/Info.plist');
  // Camera, microphone, two for the photo library and two for the position make six; a second
  // insertion would make twelve.
  expect(settings.match(/<key>NS\w+UsageDescription<\/key>\n\t<string>.+<\/string>/g)).toHaveLength(6);
  // The additions belong at the end of the outer dictionary. The nested one in the generated file
  // would catch a script that stopped at the first `</dict>`.
  expect(settings).toMatch(/<key>UIRequiresFullScreen<\/key>\n\t<true\/>\n<\/dict>\n<\/plist>\n$/);

  // Only a brace at the start of a line ends a class, so the first part holds all of AppDelegate
  // with its new methods. Each counts once, as the notification names in their bodies have a
  // capital D.
  const [appDelegate, other] = read('ios/App/App/AppDelegate.swift').split('\n}\n\n');
  expect(appDelegate.match(/didRegisterFor|didFailToRegisterFor/g)).toHaveLength(2);
  expect(other).toBe('class Other {\n}\n');

  expect(read('ios/App/App/PrivacyInfo.xcprivacy')).toContain('NSPrivacyAccessedAPICategoryFileTimestamp');
  const entries = read(xcodeProject)
    .match(/^.*PrivacyInfo.*$/gm)
    .join('\n');
  // Takes both ids from the copied build entry: its own, and that of the file it refers to.
  // `50379B23...` has become `C0DE9B23...`, and `50379B22...` has become `C0DE9B22...`.
  const [, resource, file] = /(\w{24}) .*fileRef = (\w{24})/.exec(entries);
  expect(generated[xcodeProject]).not.toMatch(`${resource}|${file}`);
  // In the order of the lines: the build entry with its reference, the file's own entry, the list
  // of children, the list of files. The copies must refer to each other just as the lines they
  // were made from do.
  expect(entries.match(/\w{24}/g)).toEqual([resource, file, file, file, resource]);
});

it('keeps the storyboard of an iPhone project only where the scene needs it', () => {
  const storyboard = '<key>UISceneStoryboardFile</key>\n\t\t<string>Main</string>';
  write({
    'ios/App/App/Info.plist': `<plist>\n<dict>\n\t<dict>\n\t\t${storyboard}\n\t</dict>\n</dict>\n</plist>\n`,
  });
  // There is no SceneDelegate.swift yet, so nothing else would make the web view and the
  // storyboard has to stay.
  complete('ios');
  expect(read('ios/App/App/Info.plist')).toContain(storyboard);

  write({ 'ios/App/App/SceneDelegate.swift': 'window?.rootViewController = CAPBridgeViewController()' });
  complete('ios');
  // The entry goes together with the white space before it, which leaves the inner dictionary
  // without an empty line.
  expect(read('ios/App/App/Info.plist')).toMatch(/^<plist>\n<dict>\n\t<dict>\n\t<\/dict>\n/);
});

it("leaves the client's own settings as they are", () => {
  const own = {
    'android/variables.gradle': 'ext {\n    minSdkVersion = 28\n}',
    'ios/App/App/PrivacyInfo.xcprivacy': '<plist />',
  };
  const camera = '<key>NSCameraUsageDescription</key>\n\t<string>Foto untuk profil</string>';
  write({ ...own, 'ios/App/App/Info.plist': `<plist>\n<dict>\n\t${camera}\n</dict>\n</plist>\n` });
  complete('android');
  complete('ios');
  // Compared in full: 28 is above the 26 that the plugins need and isn't lowered, and a privacy
  // file with any content is kept.
  for (const [file, text] of Object.entries(own)) expect(read(file)).toBe(text);
  const settings = read('ios/App/App/Info.plist');
  expect(settings).toContain(camera);
  expect(settings.match(/NSCameraUsageDescription/g)).toHaveLength(1);
});

it('names what only the client can give, as long as it is missing', () => {
  // `[^]*` also runs across line ends, so these patterns check the order of the messages as well
  // as their presence.
  expect(complete('android')).toMatch(/"appId"[^]*google-services\.json[^]*default_notification_icon/);
  expect(complete('ios')).toMatch(/"appId"[^]*Push Notifications/);

  // Supplies everything that was named as missing. The entitlements path in the project counts
  // from `ios/App/`, so `App/App.entitlements` is the file written here as
  // `ios/App/App/App.entitlements`.
  write({
    'android/app/build.gradle': 'android {\n        applicationId "example.acme"\n}\n',
    'android/app/google-services.json': '{}',
    'android/app/src/main/AndroidManifest.xml':
      '<manifest><meta-data android:name="com.google.firebase.messaging.default_notification_icon" /></manifest>',
    'ios/App/App/App.entitlements': '<key>aps-environment</key>',
    [xcodeProject]: read(xcodeProject).replace(
      'example.zamrin.app;',
      'example.acme;\n\t\t\t\tCODE_SIGN_ENTITLEMENTS = App/App.entitlements;',
    ),
  });
  expect(complete('android') + complete('ios')).toBe('');
});

it('lets Capacitor go on where a project looks different', () => {
  // A missing file is read as empty text, in which the version isn't found. That error becomes a
  // warning with the file's name, and the manifest, next in turn, is still completed.
  rmSync(join(folder, 'android/variables.gradle'));
  expect(complete('android')).toContain('android/variables.gradle');
  expect(read('android/app/src/main/AndroidManifest.xml')).toContain('ACCESS_FINE_LOCATION');
});
