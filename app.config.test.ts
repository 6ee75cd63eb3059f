import type { ExpoConfig } from 'expo/config';

const firebase = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const cleverTap = { accountId: 'account', token: 'token', region: 'eu1' };
const all = {
  firebase,
  cleverTap,
  oneSignal: { appId: 'app' },
  sentry: { dsn: 'dsn' },
  sentryUpload: { organization: 'team', project: 'app' },
  facebook: { appId: '1', clientToken: 'token' },
  googleSignIn: { webClientId: 'web.example', iosClientId: 'ios.example' },
  googleMaps: { androidKey: 'maps-key' },
  updates: { url: 'https://updates.example.test', certificate: './updates.pem' },
};

function configWith(vendors: object) {
  jest.resetModules();
  jest.doMock('./vendors', () => vendors);
  const { plugins = [], ios } = jest.requireActual<{ default: ExpoConfig }>('./app.config').default;
  const optionsOf = (name: string) => plugins.find((plugin) => plugin[0] === name)?.[1];
  return {
    firebase: optionsOf('@react-native-firebase/app'),
    mapsKey: optionsOf('react-native-maps').androidGoogleMapsApiKey,
    push: ios?.entitlements?.['aps-environment'],
  };
}

const withPods = { ios: { disableSPM: true } };
const anyKey = expect.stringMatching(/./);

test.each([
  ['no vendor', {}, { mapsKey: anyKey }],
  ['all vendors', all, { firebase: withPods, mapsKey: 'maps-key', push: 'development' }],
  ['Firebase alone', { firebase }, { firebase: withPods, mapsKey: anyKey, push: 'development' }],
  ['CleverTap alone', { cleverTap }, { mapsKey: anyKey, push: 'development' }],
])('a build with %s has what its native kits need', (_, vendors, needs) => {
  expect(configWith(vendors)).toEqual(needs);
});
