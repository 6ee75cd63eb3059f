/*
 * Checks the build configuration by running the real Expo tools in a temporary copy and reading
 * what they write. `inCopy` makes the folder and hands over a function that runs Node inside it;
 * `prebuild` uses that to generate the native projects and returns their files as text. A table of
 * vendor setups then compares facts picked out by regular expressions with what each setup needs.
 * The remaining tests look into installed packages, at who reads .env, and at whether Android's
 * link filters agree with the app's own link rules.
 */
import { execFile } from 'node:child_process';
import { cp, mkdtemp, readdir, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

import { openedLinkTargets } from './app/rules/links/openedLink';

/**
 * Apart from the files that a case adds and the link to node_modules, the copy holds only these
 * paths. Whatever the config, its plugins or the step runner load by a relative path has to be
 * covered here, as `app/theme/version.js` is for the import in app.config.ts.
 */
const SOURCES = [
  'app.config.ts',
  'vendors.js',
  'react-native.config.js',
  'plugins',
  'package.json',
  'scripts/lib',
  'app/assets/app',
  'app/rules/links',
  'app/theme/version.js',
];

/**
 * Stands apart from `allKits` because one case sets up this kit alone.
 */
const cleverTap = { CLEVERTAP_ACCOUNT_ID: 'account', CLEVERTAP_TOKEN: 'token', CLEVERTAP_REGION: 'eu1' };
/**
 * Keys are file names and values their text; `inCopy` writes them to the root of the copy.
 */
const firebase = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist><dict><key>REVERSED_CLIENT_ID</key><string>a.b</string></dict></plist>',
};
/**
 * Passed as environment variables. Some values come back in the expectations: FACEBOOK_APP_ID '1'
 * turns into the link scheme 'fb1'. UPDATES_CERTIFICATE points to a file, so a case that uses
 * these settings also adds 'updates.pem'.
 */
const allKits = {
  ...cleverTap,
  APPLE_TEAM_ID: 'TEAM',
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

/** Runs Node in a copy of what describes the phone projects, with these files added, and hands the copy on. */
async function inCopy<Result>(
  files: Record<string, string>,
  work: (folder: string, node: (args: string[], env?: Record<string, string>) => Promise<string>) => Promise<Result>,
) {
  // A folder of its own for each call lets the concurrent cases run without writing over each
  // other's native projects.
  const folder = await mkdtemp(join(tmpdir(), 'prebuild-'));
  try {
    // These steps may run side by side, since no two of them write the same path. node_modules is
    // linked, which spares copying it for each case.
    await Promise.all([
      ...SOURCES.map((path) => cp(path, join(folder, path), { recursive: true })),
      ...Object.entries(files).map(([name, text]) => writeFile(join(folder, name), text)),
      symlink(resolve('node_modules'), join(folder, 'node_modules')),
    ]);
    // The `await` matters: with a bare `return`, the `finally` block would delete the folder while
    // the work in it was still going on.
    return await work(folder, async (args, settings) => {
      // A tool that exits with an error rejects here and so fails the test. `settings` is spread
      // last, so a case's values win over both the inherited environment and the fixed ones.
      const { stdout } = await promisify(execFile)(process.execPath, args, {
        cwd: folder,
        env: { ...process.env, EXPO_NO_DOTENV: '0', CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
      });
      return stdout;
    });
  } finally {
    // Runs after a failure too. It removes the link to node_modules, not the folder that the link
    // leads to.
    await rm(folder, { recursive: true });
  }
}

/**
 * Both paths are relative to the copy, where they lead through the link into the installed
 * packages.
 */
const EXPO = 'node_modules/expo/bin/cli';
const AUTOLINKING = 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js';

/** The native projects that `expo prebuild` writes for a build with these settings, and their files as text. */
const prebuild = (settings: Record<string, string>, files: Record<string, string>) =>
  inCopy(files, async (folder, node) => {
    // Only the text of the projects is examined, so nothing has to be installed for them, and the
    // iOS files can be checked without Xcode.
    await node([EXPO, 'prebuild', '--no-install'], settings);
    const read = (path: string) => readFile(join(folder, path), 'utf8');
    // The folders follow from app.config.ts: its default app id 'test.example.tavo' gives the
    // Android path and its name 'Tavo' the iOS one, so changing either moves these files. `gradle`
    // and `podfile` each join two files, and a pattern may match in either.
    return {
      manifest: await read('android/app/src/main/AndroidManifest.xml'),
      activity: await read('android/app/src/main/java/test/example/tavo/MainActivity.kt'),
      application: await read('android/app/src/main/java/test/example/tavo/MainApplication.kt'),
      gradle: (await read('android/app/build.gradle')) + (await read('android/gradle.properties')),
      resources: (await readdir(join(folder, 'android/app/src/main/res'), { recursive: true })).join('\n'),
      infoPlist: await read('ios/Tavo/Info.plist'),
      entitlements: await read('ios/Tavo/Tavo.entitlements'),
      appDelegate: await read('ios/Tavo/AppDelegate.swift'),
      podfile: (await read('ios/Podfile')) + (await read('ios/Podfile.properties.json')),
      xcode: await read('ios/Tavo.xcodeproj/project.pbxproj'),
    };
  });

/**
 * The distinct first groups of all matches, in order of appearance, or an empty list. Three
 * targets that all say 16.4 give ['16.4'], so a single entry also shows that the matches agree.
 * The pattern needs the `g` flag, or `matchAll` throws.
 */
const found = (text: string, pattern: RegExp) => [...new Set([...text.matchAll(pattern)].map((match) => match[1]))];

/**
 * Can be shared by cases that run together, because `matchAll` works on a copy of the pattern and
 * leaves no position behind in this one.
 */
const MENDED_CLASSES = /(ExpoRootViewController|RCTViewComponentView|RNDateTimePicker)/g;

/**
 * What a build without any vendor gives. A case names only the keys that differ, and its list
 * replaces the one here as a whole, so 'all vendors' has to repeat the one hook that stays left
 * out. `numbers` has '42' twice: once from Android and once from iOS.
 */
const everyBuild = {
  // For all that a linked kit or a web page may ask for: iOS ends an app that gives none, and Apple may refuse it.
  reasons: [
    'Calendars',
    'CalendarsFullAccess',
    'Camera',
    'LocationWhenInUse',
    'PhotoLibrary',
    'PhotoLibraryAdd',
    'Reminders',
    'RemindersFullAccess',
    'UserTracking',
  ],
  hasScenes: true,
  takesNewLinks: true,
  laysOutFields: true,
  sendsOrdersOnce: true,
  memory: ['-Xmx4g -XX:MaxMetaspaceSize=1g'],
  mendedClasses: ['ExpoRootViewController', 'RCTViewComponentView', 'RNDateTimePicker'],
  numbers: ['42', '42'],
  oldestIOS: ['16.4'],
  teams: [],
  mapsKey: [expect.stringMatching(/./)],
  push: [],
  messageServices: [],
  icons: [],
  namedIcons: [],
  pushKitsWithoutLocation: [],
  startsFirebase: false,
  podsForFirebase: false,
  podsOutsideFrameworks: ['SDWebImage'],
  cleverTapAsModule: false,
  hooksLeftOut: ['react-native-fbsdk-next', '@react-native-google-signin/google-signin'],
  linksForFacebook: [],
};

// Each row holds a title, the environment, the files to add and the differences from `everyBuild`.
// Push is in 'development' mode because the config uses 'production' only when EXPO_PUBLIC_ENV
// says so.
test.concurrent.each([
  ['no vendor', {}, {}, {}],
  [
    'all vendors',
    allKits,
    { ...firebase, 'updates.pem': 'certificate' },
    {
      teams: ['TEAM'],
      mapsKey: ['maps-key'],
      push: ['development'],
      messageServices: ['com.clevertap.android.sdk.pushnotification.fcm.FcmMessageListenerService'],
      icons: ['ic_stat_onesignal_default', 'notification_icon'],
      namedIcons: ['notification_icon'],
      pushKitsWithoutLocation: ['android', 'ios'],
      startsFirebase: true,
      podsForFirebase: true,
      cleverTapAsModule: true,
      hooksLeftOut: ['react-native-fbsdk-next'],
      linksForFacebook: ['fb1'],
    },
  ],
  [
    'Firebase alone',
    {},
    firebase,
    {
      push: ['development'],
      icons: ['notification_icon'],
      namedIcons: ['notification_icon'],
      startsFirebase: true,
      podsForFirebase: true,
    },
  ],
  [
    'CleverTap alone',
    cleverTap,
    {},
    { push: ['development'], icons: ['notification_icon'], namedIcons: ['notification_icon'], cleverTapAsModule: true },
  ],
])('a build with %s has what the stores, the systems and its kits need', async (_, settings, files, needs) => {
  // 42 differs from the config's fallback of '1', so finding it in both projects shows that the
  // setting got through.
  const built = await prebuild({ BUILD_NUMBER: '42', ...settings }, files);
  // All facts go into one object, so a failed comparison shows every difference at once.
  // `reasons`, `mendedClasses` and `icons` are sorted, so their expected lists must be in
  // alphabetical order.
  expect({
    reasons: found(built.infoPlist, /<key>NS(.*)UsageDescription<\/key>\s*<string>./g).sort(),
    hasScenes: built.infoPlist.includes('.SceneDelegate') && !built.appDelegate.includes('UIWindow('),
    // The old one must go before React Native reads it, and the new one come before.
    takesNewLinks:
      /onNewIntent\(.*\s+setIntent\(intent\)\s+super/.test(built.activity) &&
      /onCreate\(.*\s.*\s+if .*setIntent\(Intent\(\)\)[^]*super\.onCreate/.test(built.activity),
    laysOutFields: /^import android.widget.EditText$[^]*onAttachedToWindow[^]*layOut\(/m.test(built.activity),
    // Kotlin takes no import after a class, and the first request must find the client set.
    sendsOrdersOnce:
      /^private class SentOnce\(.*\s[^}]*isOneShot\(\) = true(?![^]*^import )/m.test(built.application) &&
      /onCreate\(\) {[^]*setCustomClientBuilder[^]*pingInterval[^]*::SentOnce[^]*evictAll[^]*super\.onCreate/.test(
        built.application,
      ),
    memory: found(built.gradle, /^org.gradle.jvmargs=(.*)$/gm),
    // Before React Native starts.
    mendedClasses: found(built.appDelegate.split('ExpoReactNativeFactory(')[0] ?? '', MENDED_CLASSES).sort(),
    numbers: [
      ...found(built.gradle, /versionCode (.*)/g),
      ...found(built.infoPlist, /CFBundleVersion<\/key>\s*<string>(.*?)</g),
    ],
    oldestIOS: found(built.xcode, /IPHONEOS_DEPLOYMENT_TARGET = (.*?);/g),
    teams: found(built.xcode, /DEVELOPMENT_TEAM = (.*?);/g),
    mapsKey: found(built.manifest, /geo\.API_KEY" android:value="(.*?)"/g),
    push: found(built.entitlements, /aps-environment<\/key>\s*<string>(.*?)</g),
    // Only what other apps can't reach counts.
    messageServices: found(
      built.manifest,
      /<service android:name="([^"]*)" android:exported="false">\s*<intent-filter>\s*<action android:name="com.google.firebase.MESSAGING_EVENT"/g,
    ),
    icons: found(built.resources, /drawable-xxxhdpi\/(.*(?:notification|onesignal).*)\.png/g).sort(),
    namedIcons: found(built.manifest, /notification_icon" android:(?:resource="@drawable\/|value=")(.*?)"/gi),
    pushKitsWithoutLocation: [
      ...(built.gradle.includes('onesignal.disableLocation=true') ? ['android'] : []),
      ...(built.podfile.includes("ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'") ? ['ios'] : []),
    ],
    startsFirebase: /^import FirebaseCore$[^]*FirebaseApp\.configure\(\)/m.test(built.appDelegate),
    podsForFirebase: /DisableSPM = true[^]*"ios.useFrameworks": "static"/.test(built.podfile),
    podsOutsideFrameworks: found(built.podfile, /"ios.forceStaticLinking": "\[\\"(.*?)\\"/g),
    cleverTapAsModule: built.podfile.includes('CleverTap-iOS-SDK'),
    hooksLeftOut: found(/use_expo_modules!.*/.exec(built.podfile)?.[0] ?? '', /'(.*?)'/g),
    linksForFacebook: found(built.appDelegate, /url\.scheme == "(.*?)"/g),
  }).toEqual({ ...everyBuild, ...needs });
});

// Each row pairs a file of an installed package with the text that declares or names the class. If
// a row fails after an upgrade, the plugin that looks for this name has to be changed along with
// it.
test.each([
  ['@react-native-community/datetimepicker/ios/RNDateTimePicker.h', '@interface RNDateTimePicker : UIDatePicker'],
  [
    'react-native/React/Fabric/Mounting/ComponentViews/View/RCTViewComponentView.h',
    '@interface RCTViewComponentView :',
  ],
  ['@react-native-firebase/messaging/android/src/main/AndroidManifest.xml', '".ReactNativeFirebaseMessagingService"'],
])('%s has the class that a plugin looks up by name, and would silently miss', async (file, name) => {
  expect(await readFile(join('node_modules', file), 'utf8')).toContain(name);
});

// Asks autolinking which native modules it would link, going by the copied package.json. Finding
// expo-linking first proves that the list was filled; without that, an empty answer would pass as
// well.
test.each(['android', 'ios'])('on %s, no kit sets the direction before the app does', async (platform) => {
  const linked = await inCopy({}, (_, node) => node([AUTOLINKING, 'resolve', '--platform', platform, '--json']));
  expect(linked).toContain('"expo-linking"');
  expect(linked).not.toContain('"expo-localization"');
});

/**
 * Source text for `node -e`. JSON.stringify turns the arguments into an array literal, so ['a',
 * 'b'] ends up as run(["a","b"]). The relative import is resolved from the working directory,
 * which is the copy.
 */
const started = (args: string[]) => `import { run } from './scripts/lib/steps.mjs'; run(${JSON.stringify(args)});`;

test('phone builds read .env, and nothing else does: its servers and keys are the real ones', async () => {
  const config = [EXPO, 'config', '--json'];
  // The keys are the names that the final expectation uses, and the values are the arguments for
  // Node.
  const readers = {
    'a phone build': config,
    'Gradle and CocoaPods': ['-p', "require('./react-native.config'); process.env.ONESIGNAL_APP_ID"],
    'the local page': ['--input-type=module', '-e', started(config)],
    'a test': ['-p', "require('./vendors'); process.env.ONESIGNAL_APP_ID"],
  };
  // A reader counts when 'real-id' turns up in its output. Promise.all keeps the order of
  // `readers`, so the answers can be matched to the names by index: [true, true, false, false]
  // leaves the first two.
  const reads = await inCopy({ '.env': 'ONESIGNAL_APP_ID=real-id' }, (_, node) =>
    Promise.all(Object.values(readers).map(async (args) => (await node(args)).includes('real-id'))),
  );
  expect(Object.keys(readers).filter((_, index) => reads[index])).toEqual(['a phone build', 'Gradle and CocoaPods']);
});

/**
 * Two different hosts, because app.config.ts gives the site a filter of its own only if its host
 * isn't already one of the app's.
 */
const APP = 'https://app.tavo.test';
const SITE = 'https://tavo.test';

/** In a pattern of Android's, ".*" ends at the first place where the next character stands. */
const matches = (path: string, { path: whole, pathPrefix: start, pathPattern: pattern }: Record<string, string>) =>
  whole === path ||
  (!!start && path.startsWith(start)) ||
  (!!pattern && new RegExp(`^${pattern.replace('/.*/', '/[^/]*/')}$`).test(path));

// '/en/activities/7' fits the pattern '/../activities/..*' because 'en' has two characters;
// 'category' has more, so that link stays in the browser. '/packages/' fails for want of a
// character after the slash, and so does the site's bare '/', as '/..*' asks for at least one.
test.each([
  [`${APP}/activities/7?locale=en`, true],
  [`${APP}/en/activities/7`, true],
  [`${APP}/tabs/activity/7`, true],
  [`${APP}/category/activities/indoor`, false],
  [`${APP}/sub_buckets/4`, true],
  [`${APP}/bookings`, true],
  [`${APP}/profile/invitefriends`, true],
  [`${APP}/shared_tickets/x7`, false],
  [`${APP}/users/password/edit?reset_password_token=x7`, false],
  [`${APP}/packages/`, false],
  [`${APP}/bookings-help`, false],
  [`${SITE}/a-game-for-rainy-days/`, true],
  [`${SITE}/activities/`, true],
  [`${SITE}/`, false],
])('Android opens %s in the app, and the app has a screen for it: %p', (link, isOpened) => {
  // The config reads these variables while it loads, so they must be set before it is required. An
  // import at the top of the file would run too early.
  process.env.EXPO_PUBLIC_API_URL = APP;
  process.env.EXPO_PUBLIC_SITE_URL = SITE;
  const { default: config } = jest.requireActual<typeof import('./app.config')>('./app.config');
  const { hostname, pathname } = new URL(link);

  // `data` may be one object or a list, hence the flattening. In the filters that the config
  // writes, the first entry holds scheme and host and the rest are paths.
  const claims = (config.android?.intentFilters ?? []).map(({ data }) => [data].flat() as Record<string, string>[]);
  const [, ...paths] = claims.find(([origin]) => origin?.host === hostname) ?? [];
  // For Android, a filter that names a host but no path takes every page of it, so an empty list
  // counts as a match.
  expect(paths.length === 0 || paths.some((path) => matches(pathname, path))).toBe(isOpened);
  // The app's own rules must give the same answer, or Android would hand over a link that the app
  // has no screen for.
  expect(openedLinkTargets(link, { site: SITE, app: [APP] }).length > 0).toBe(isOpened);
});
