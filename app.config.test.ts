import { execFile } from 'node:child_process';
import { cp, mkdtemp, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

const SOURCES = ['app.config.ts', 'vendors.js', 'react-native.config.js', 'plugins', 'package.json', 'app/assets/app'];

const cleverTap = { CLEVERTAP_ACCOUNT_ID: 'account', CLEVERTAP_TOKEN: 'token', CLEVERTAP_REGION: 'eu1' };
const firebase = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist><dict><key>REVERSED_CLIENT_ID</key><string>a.b</string></dict></plist>',
};
const allKits = {
  ...cleverTap,
  ONESIGNAL_APP_ID: 'app',
  SENTRY_DSN: 'dsn',
  SENTRY_ORG: 'team',
  SENTRY_PROJECT: 'app',
  FACEBOOK_APP_ID: '1',
  FACEBOOK_CLIENT_TOKEN: 'token',
  GOOGLE_WEB_CLIENT_ID: 'web.apps.googleusercontent.com',
  GOOGLE_IOS_CLIENT_ID: 'ios.apps.googleusercontent.com',
  GOOGLE_MAPS_ANDROID_KEY: 'maps-key',
  UPDATES_URL: 'https://updates.example.test',
  UPDATES_CERTIFICATE: './updates.pem',
};

/** The native projects that `expo prebuild` writes for a build with these settings, and their files as text. */
async function prebuild(settings: Record<string, string>, files: Record<string, string>) {
  const folder = await mkdtemp(join(tmpdir(), 'prebuild-'));
  try {
    await Promise.all([
      ...SOURCES.map((path) => cp(path, join(folder, path), { recursive: true })),
      ...Object.entries(files).map(([name, text]) => writeFile(join(folder, name), text)),
      symlink(resolve('node_modules'), join(folder, 'node_modules')),
    ]);
    await promisify(execFile)(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
      cwd: folder,
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    });
    const read = (path: string) => readFile(join(folder, path), 'utf8');
    return {
      manifest: await read('android/app/src/main/AndroidManifest.xml'),
      gradle: await read('android/app/build.gradle'),
      infoPlist: await read('ios/Tavo/Info.plist'),
      entitlements: await read('ios/Tavo/Tavo.entitlements'),
      appDelegate: await read('ios/Tavo/AppDelegate.swift'),
      podfile: (await read('ios/Podfile')) + (await read('ios/Podfile.properties.json')),
      xcode: await read('ios/Tavo.xcodeproj/project.pbxproj'),
    };
  } finally {
    await rm(folder, { recursive: true });
  }
}

const found = (text: string, pattern: RegExp) => [...new Set([...text.matchAll(pattern)].map((match) => match[1]))];

const everyBuild = {
  hasScenes: true,
  numbers: ['42', '42'],
  oldestIOS: ['16.4'],
  mapsKey: [expect.stringMatching(/./)],
  push: [],
  messageServices: [],
  podsForFirebase: false,
  cleverTapAsModule: false,
  hooksLeftOut: ['react-native-fbsdk-next', '@react-native-google-signin/google-signin'],
  linksForFacebook: [],
};

test.concurrent.each([
  ['no vendor', {}, {}, {}],
  [
    'all vendors',
    allKits,
    { ...firebase, 'updates.pem': 'certificate' },
    {
      mapsKey: ['maps-key'],
      push: ['development'],
      messageServices: ['com.clevertap.android.sdk.pushnotification.fcm.FcmMessageListenerService'],
      podsForFirebase: true,
      cleverTapAsModule: true,
      hooksLeftOut: ['react-native-fbsdk-next'],
      linksForFacebook: ['fb1'],
    },
  ],
  ['Firebase alone', {}, firebase, { push: ['development'], podsForFirebase: true }],
  ['CleverTap alone', cleverTap, {}, { push: ['development'], cleverTapAsModule: true }],
])('a build with %s has what the stores, the systems and its kits need', async (_, settings, files, needs) => {
  const built = await prebuild({ BUILD_NUMBER: '42', ...settings }, files);
  expect({
    hasScenes: built.infoPlist.includes('EXExpoAppSceneDelegate') && !built.appDelegate.includes('UIWindow('),
    numbers: [
      ...found(built.gradle, /versionCode (.*)/g),
      ...found(built.infoPlist, /CFBundleVersion<\/key>\s*<string>(.*?)</g),
    ],
    oldestIOS: found(built.xcode, /IPHONEOS_DEPLOYMENT_TARGET = (.*?);/g),
    mapsKey: found(built.manifest, /geo\.API_KEY" android:value="(.*?)"/g),
    push: found(built.entitlements, /aps-environment<\/key>\s*<string>(.*?)</g),
    // Only what other apps can't reach counts.
    messageServices: found(
      built.manifest,
      /<service android:name="([^"]*)" android:exported="false">\s*<intent-filter>\s*<action android:name="com.google.firebase.MESSAGING_EVENT"/g,
    ),
    podsForFirebase: /DisableSPM = true[^]*"ios.useFrameworks": "static"/.test(built.podfile),
    cleverTapAsModule: built.podfile.includes('CleverTap-iOS-SDK'),
    hooksLeftOut: found(/use_expo_modules!.*/.exec(built.podfile)?.[0] ?? '', /'(.*?)'/g),
    linksForFacebook: found(built.appDelegate, /url\.scheme == "(.*?)"/g),
  }).toEqual({ ...everyBuild, ...needs });
});
