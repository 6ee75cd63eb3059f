import type { ExpoConfig } from 'expo/config';

import linkWords from './app/rules/links/linkWords';
import version from './app/theme/version';
import vendors from './vendors';

type Plugin = NonNullable<ExpoConfig['plugins']>[number];

const { env } = process;
const name = 'Tavo';
const appId = env.APP_ID || 'test.example.tavo';
const isProduction = env.EXPO_PUBLIC_ENV === 'production';
const buildNumber = env.BUILD_NUMBER || '1';
const oldestIOS = '16.4';

const secureHosts = (...urls: (string | undefined)[]) => [
  ...new Set(urls.flatMap((url) => (url?.startsWith('https://') ? [new URL(url).hostname] : []))),
];
const appHosts = secureHosts(env.EXPO_PUBLIC_API_URL, env.EXPO_PUBLIC_DASHBOARD_URL);
const siteHosts = secureHosts(env.EXPO_PUBLIC_SITE_URL).filter((host) => !appHosts.includes(host));

/** What the app has a screen for. All else, such as a shared ticket or a new password, is left to the browser. */
const appPaths = [
  // A language or "tabs" may stand in front, but only a language before "activities".
  ...linkWords.beforeId.flatMap((word) => [
    { pathPattern: `/${word}/..*` },
    { pathPattern: `/${word === 'activities' ? '..' : '.*'}/${word}/..*` },
  ]),
  ...linkWords.alone.flatMap((word) => [{ path: `/${word}` }, { pathPrefix: `/${word}/` }]),
];
/** Any page of the web site may be a post; its first one is none. */
const sitePaths = [{ pathPattern: '/..*' }];

const opensApp = (host: string, paths: object[]) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host }, ...paths],
});

const merchantId = isProduction
  ? env.EXPO_PUBLIC_APPLE_PAY_PRODUCTION_MERCHANT_ID
  : env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID;
const pushMode = isProduction ? 'production' : 'development';
const getsPushMessages = vendors.oneSignal || vendors.firebase || vendors.cleverTap;

/** White, because Android keeps only its outline. */
const notificationIcon = './app/assets/app/notification.png';

const facebookScheme = vendors.facebook && `fb${vendors.facebook.appId}`;
/** Facebook's would start its kit at every launch, also for families that refused tracking. */
const unwantedHooks = [
  'react-native-fbsdk-next',
  ...(vendors.googleSignIn ? [] : ['@react-native-google-signin/google-signin']),
];

const plugins: (Plugin | false | undefined)[] = [
  // The push kit asks to stand first.
  vendors.oneSignal && [
    './plugins/withOneSignal',
    {
      mode: pushMode,
      iPhoneDeploymentTarget: oldestIOS,
      smallIcons: [notificationIcon],
      // The app never tells it where a family is.
      disableLocation: true,
    },
  ],
  // For the list of languages alone: `package.json` leaves its native part out, which would reset the app's direction.
  ['expo-localization', { supportedLocales: ['en', 'ar'] }],
  'expo-font',
  'expo-asset',
  ['expo-splash-screen', { image: './app/assets/app/splash.png', imageWidth: 200, backgroundColor: '#ffffff' }],
  [
    'expo-location',
    {
      locationWhenInUsePermission: 'Your position shows you activities nearby.',
      locationAlwaysPermission: false,
      locationAlwaysAndWhenInUsePermission: false,
      locationFullAccuracyPermission: false,
      motionUsagePermission: false,
    },
  ],
  [
    'expo-image-picker',
    {
      photosPermission: 'Choose photos for your reviews and your profile.',
      cameraPermission: 'Take photos for your reviews and your profile.',
      microphonePermission: false,
    },
  ],
  // Its reminders keep the reason that Expo gives: nobody is asked for them, but the kit links them.
  ['expo-calendar', { calendarPermission: 'Add activities to your calendar.' }],
  ['expo-tracking-transparency', { userTrackingPermission: 'This lets us show offers that fit your family.' }],
  ['expo-audio', { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false }],
  ['expo-secure-store', { faceIDPermission: false }],
  'expo-video',
  'expo-apple-authentication',
  // With a wrong key the map stays empty; with none at all the Maps SDK throws.
  ['react-native-maps', { androidGoogleMapsApiKey: vendors.googleMaps?.androidKey ?? 'no-key' }],
  [
    './plugins/withAppQueries',
    ['http', 'tel', 'telprompt', 'mailto', 'geo', 'whatsapp', 'comgooglemaps', 'waze', 'careem'],
  ],
  './plugins/withFreshIntent',
  './plugins/withAutofill',
  './plugins/withSentOnce',
  './plugins/withGradleMemory',
  './plugins/withStatusBar',
  './plugins/withoutModalMark',
  './plugins/withGregorianDates',
  vendors.sentryUpload && ['@sentry/react-native/expo', vendors.sentryUpload],
  vendors.cleverTap && ['./plugins/withCleverTap', { ...vendors.cleverTap, hasFirebase: !!vendors.firebase }],
  vendors.facebook && [
    'react-native-fbsdk-next',
    {
      appID: vendors.facebook.appId,
      clientToken: vendors.facebook.clientToken,
      displayName: name,
      scheme: facebookScheme,
    },
  ],
  facebookScheme && ['./plugins/withFacebookLinks', facebookScheme],
  vendors.googleSignIn && [
    '@react-native-google-signin/google-signin',
    { iosUrlScheme: vendors.googleSignIn.iosClientId.split('.').reverse().join('.') },
  ],
  // As Swift packages, Firebase refuses the static frameworks below.
  vendors.firebase && ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  vendors.firebase && './plugins/withFirebaseStart',
  vendors.firebase && '@react-native-firebase/crashlytics',
  vendors.firebase && ['@react-native-firebase/messaging', { android: { notificationIcon } }],
  (vendors.firebase || vendors.cleverTap) && ['./plugins/withNotificationIcon', notificationIcon],
  [
    'expo-build-properties',
    {
      ios: {
        ...(vendors.firebase && { useFrameworks: 'static' }),
        // Else Swift can't import it.
        ...(vendors.cleverTap && { extraPods: [{ name: 'CleverTap-iOS-SDK', modular_headers: true }] }),
        // Expo empties this pod, and among static frameworks the linker would take the emptied one.
        forceStaticLinking: ['SDWebImage'],
      },
    },
  ],
  ['./plugins/withoutExpoModules', unwantedHooks],
];

const config: ExpoConfig = {
  name,
  slug: 'tavo',
  scheme: env.APP_LINK_SCHEME || 'tavo',
  version,
  orientation: 'portrait',
  icon: './app/assets/app/icon.png',
  locales: { ar: './plugins/permissions.ar.json' },
  runtimeVersion: { policy: 'appVersion' },
  // An update is code: it runs only when it is signed with our key.
  updates: vendors.updates
    ? {
        url: vendors.updates.url,
        codeSigningCertificate: vendors.updates.certificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false },
  ios: {
    bundleIdentifier: appId,
    buildNumber,
    appleTeamId: env.APPLE_TEAM_ID,
    deploymentTarget: oldestIOS,
    supportsTablet: false,
    usesAppleSignIn: true,
    googleServicesFile: vendors.firebase?.ios,
    // A long press on a web page's picture offers to save it.
    infoPlist: { NSPhotoLibraryAddUsageDescription: 'Save pictures that you like.' },
    associatedDomains: [...appHosts, ...siteHosts].map((host) => `applinks:${host}`),
    entitlements: {
      ...(merchantId && { 'com.apple.developer.in-app-payments': [merchantId] }),
      ...(getsPushMessages && { 'aps-environment': pushMode }),
    },
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    googleServicesFile: vendors.firebase?.android,
    adaptiveIcon: { foregroundImage: './app/assets/app/adaptive-icon.png', backgroundColor: '#4BBFBA' },
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.WRITE_SETTINGS'],
    intentFilters: [
      ...appHosts.map((host) => opensApp(host, appPaths)),
      ...siteHosts.map((host) => opensApp(host, sitePaths)),
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/app/favicon.png' },
  plugins: plugins.filter((plugin): plugin is Plugin => !!plugin),
  extra: {
    vendors: {
      firebase: vendors.firebase && true,
      oneSignal: vendors.oneSignal,
      sentry: vendors.sentry,
      cleverTap: vendors.cleverTap && true,
      facebook: vendors.facebook && true,
      googleSignIn: vendors.googleSignIn,
    },
  },
};

export default config;
