// Leaves the native part of a vendor's kit out of builds that have no settings for it.
const vendors = require('./vendors');

const kits = {
  firebase: ['app', 'analytics', 'crashlytics', 'messaging'].map((name) => `@react-native-firebase/${name}`),
  oneSignal: ['react-native-onesignal'],
  cleverTap: ['clevertap-react-native'],
  facebook: ['react-native-fbsdk-next'],
  googleSignIn: ['@react-native-google-signin/google-signin'],
};

const dependencies = { '@rnw-community/react-native-payments': { platforms: { android: null } } };
for (const [kit, names] of Object.entries(kits)) {
  if (!vendors[kit]) for (const name of names) dependencies[name] = { platforms: { android: null, ios: null } };
}

module.exports = { dependencies };
