// Capacitor runs this after each `cap add` and `cap sync`: the native project gets what the plugins need and a
// generated one lacks. What is there already stays as it is. Nothing may fail here: `cap add` would fail, too.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const platform = process.env.CAPACITOR_PLATFORM_NAME;
const xcodeProject = 'ios/App/App.xcodeproj/project.pbxproj';
const manifest = 'android/app/src/main/AndroidManifest.xml';
const noticeIcon = 'com.google.firebase.messaging.default_notification_icon';

/** Additions, each after the name that tells whether it is there. */
const permissions = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'].map((name) => [
  name,
  `    <uses-permission android:name="android.permission.${name}" />\n`,
]);
const position = '<string>Your position shows what is near you, and where to deliver.</string>';
const settings = Object.entries({
  // An iPhone shows these when it asks for permission, and ends an application that has none.
  NSCameraUsageDescription: '<string>The camera takes the pictures that you send, and scans codes.</string>',
  NSMicrophoneUsageDescription:
    '<string>The microphone records the sound of the films that you send.</string>',
  NSPhotoLibraryUsageDescription: '<string>You can send pictures from your photo library.</string>',
  NSPhotoLibraryAddUsageDescription: '<string>Your pictures can be kept in your photo library.</string>',
  NSLocationWhenInUseUsageDescription: position,
  NSLocationAlwaysAndWhenInUseUsageDescription: position,
  // Else the phone's own words, "Copy" or "Done", are English in every country.
  CFBundleAllowMixedLocalizations: '<true/>',
  // Else an iPad can't be kept upright.
  UIRequiresFullScreen: '<true/>',
}).map(([key, value]) => [key, `\t<key>${key}</key>\n\t${value}\n`]);
const pushMethods = Object.entries({
  didRegisterForRemoteNotificationsWithDeviceToken: `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: deviceToken)
    }
`,
  didFailToRegisterForRemoteNotificationsWithError: `
    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
`,
});

const edits = {
  android: {
    'android/variables.gradle': (text) =>
      replace(text, /(?<=minSdkVersion\s*=\s*)\d+/, (version) => Math.max(version, 26)),
    [manifest]: (text) => add(permissions, text, /(?=<\/manifest>)/),
  },
  ios: {
    'ios/App/App/Info.plist': (text) => add(settings, withoutSecondView(text), /(?=<\/dict>\s*<\/plist>)/),
    'ios/App/App/AppDelegate.swift': (text) => add(pushMethods, text, /class AppDelegate\b.*?\n(?=})/s),
    'ios/App/App/PrivacyInfo.xcprivacy': (text) =>
      text || read(new URL('PrivacyInfo.xcprivacy', import.meta.url)),
    [xcodeProject]: enterPrivacyInfo,
  },
};
for (const [file, edit] of Object.entries(edits[platform] ?? {})) {
  try {
    const text = read(file);
    const complete = edit(text);
    if (complete !== text) writeFileSync(file, complete);
  } catch (error) {
    console.warn(`${file} could not be completed: ${error.message}`);
  }
}

const ownId = `An id of its own: set "appId" in capacitor.config.json, delete ${platform}/ and add it again.`;
/** What only the client can give. */
const missing = {
  android: [
    read('android/app/build.gradle').includes('applicationId "example.zamrin.app"') && ownId,
    !existsSync('android/app/google-services.json') &&
      'android/app/google-services.json: without it, the application ends as soon as notices are allowed.',
    !read(manifest).includes(noticeIcon) &&
      `An icon for notices, named as "${noticeIcon}" in ${manifest}: without it, each has a white square.`,
  ],
  ios: [
    read(xcodeProject).includes('PRODUCT_BUNDLE_IDENTIFIER = example.zamrin.app;') && ownId,
    !mayGetNotices() && 'The capability "Push Notifications", given in Xcode: without it, no notices arrive.',
  ],
};
const list = missing[platform]?.filter(Boolean) ?? [];
if (list.length) console.warn(`\nThe project in ${platform}/ still lacks:\n- ${list.join('\n- ')}\n`);

function read(file) {
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
}

function replace(text, place, by) {
  if (!place.test(text)) throw new Error(`${place} isn't found in it`);
  return text.replace(place, by);
}

function add(additions, text, place) {
  const lacking = additions.filter(([name]) => !text.includes(name)).map(([, addition]) => addition);
  return lacking.length ? replace(text, place, (found) => found + lacking.join('')) : text;
}

/** The storyboard makes a web view at each start, beside the one that the scene makes for itself. */
function withoutSecondView(text) {
  const makesItsOwn = read('ios/App/App/SceneDelegate.swift').includes('CAPBridgeViewController()');
  const storyboard = /\s*<key>UISceneStoryboardFile<\/key>\s*<string>Main<\/string>/;
  return makesItsOwn ? text.replace(storyboard, '') : text;
}

/** Whatever the project says of Capacitor's settings, it says of the privacy file, too. */
function enterPrivacyInfo(project) {
  if (project.includes('PrivacyInfo.xcprivacy')) return project;
  return replace(project, /^.*capacitor\.config\.json.*\n/gm, (line) => {
    const copy = line.replaceAll('capacitor.config.json', 'PrivacyInfo.xcprivacy');
    return (
      line + copy.replace('text.json', 'text.xml').replace(/\b[\dA-F]{24}\b/g, (id) => `C0DE${id.slice(4)}`)
    );
  });
}

function mayGetNotices() {
  const files = read(xcodeProject).matchAll(/CODE_SIGN_ENTITLEMENTS = "?([^";]+)/g);
  return [...files].some(([, file]) => read(`ios/App/${file}`).includes('aps-environment'));
}
