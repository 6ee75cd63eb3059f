// Which outside services this build has settings for. Read by app.config.ts (plugins, `extra`) and by
// react-native.config.js (native linking), so that both always agree. With nothing set, the app builds without any.
const fs = require('node:fs');
const path = require('node:path');

const inRoot = (name) => path.join(path.dirname(module.filename), name);

const env = process.env;
const present = (name) => (fs.existsSync(inRoot(name)) ? `./${name}` : undefined);

/**
 * @template {string} Key
 * @param {Record<Key, string | undefined>} settings
 * @returns {Record<Key, string> | undefined}
 */
const complete = (settings) => (Object.values(settings).every(Boolean) ? settings : undefined);

module.exports = {
  firebase: complete({ android: present('google-services.json'), ios: present('GoogleService-Info.plist') }),
  oneSignal: complete({ appId: env.ONESIGNAL_APP_ID }),
  sentry: complete({ dsn: env.SENTRY_DSN }),
  sentryUpload: complete({ organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT }),
  cleverTap: complete({
    accountId: env.CLEVERTAP_ACCOUNT_ID,
    token: env.CLEVERTAP_TOKEN,
    region: env.CLEVERTAP_REGION,
  }),
  facebook: complete({ appId: env.FACEBOOK_APP_ID, clientToken: env.FACEBOOK_CLIENT_TOKEN }),
  googleSignIn: complete({ webClientId: env.GOOGLE_WEB_CLIENT_ID, iosClientId: env.GOOGLE_IOS_CLIENT_ID }),
  googleMaps: complete({ androidKey: env.GOOGLE_MAPS_ANDROID_KEY }),
  updates: complete({ url: env.UPDATES_URL, certificate: env.UPDATES_CERTIFICATE }),
};
