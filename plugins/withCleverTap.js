const { AndroidConfig, withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const { addLines, AT_START } = require('./addLines');

const MESSAGE_SERVICE = 'com.clevertap.android.sdk.pushnotification.fcm.FcmMessageListenerService';
const IDLE_MESSAGE_SERVICE = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService';

/** Android hands a push message to one service only, and Firebase's own does nothing with it. */
function takeOverMessages(application) {
  application.service = [
    ...(application.service ?? []).filter(
      ({ $ }) => ![MESSAGE_SERVICE, IDLE_MESSAGE_SERVICE].includes($['android:name']),
    ),
    { $: { 'android:name': IDLE_MESSAGE_SERVICE, 'tools:node': 'remove' } },
    {
      // Exported, as the kit's manual has it, any app could send our families messages.
      $: { 'android:name': MESSAGE_SERVICE, 'android:exported': 'false' },
      'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
    },
  ];
}

/** Starts the engagement kit natively. The vendor's own plugin would link it into builds without an account too. */
module.exports = function withCleverTap(config, { accountId, token, region, hasFirebase }) {
  config = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const add = AndroidConfig.Manifest.addMetaDataItemToMainApplication;
    add(application, 'CLEVERTAP_ACCOUNT_ID', accountId);
    add(application, 'CLEVERTAP_TOKEN', token);
    add(application, 'CLEVERTAP_REGION', region);
    add(application, 'CLEVERTAP_NOTIFICATION_ICON', 'notification_icon');
    if (hasFirebase) takeOverMessages(application);
    return mod;
  });
  config = addLines(config, 'MainApplication', {
    'override fun onCreate() {': `    com.clevertap.android.sdk.ActivityLifecycleCallback.register(this)
    com.clevertap.react.CleverTapRnAPI.initReactNativeIntegration(this)`,
  });
  config = withInfoPlist(config, (mod) => {
    Object.assign(mod.modResults, { CleverTapAccountID: accountId, CleverTapToken: token, CleverTapRegion: region });
    return mod;
  });
  return addLines(config, 'AppDelegate', {
    'import Expo': 'import CleverTapSDK',
    [AT_START]: '    CleverTap.autoIntegrate()',
  });
};
