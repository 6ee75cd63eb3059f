// Leaves the native part of a vendor's kit out of builds that have no settings for it.
const fs = require('node:fs');
const path = require('node:path');

// Expo reads .env by itself; Gradle and CocoaPods, which ask for this file, don't.
const settings = path.join(__dirname, '.env');
if (fs.existsSync(settings)) process.loadEnvFile(settings);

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
