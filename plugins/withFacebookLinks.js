const { withAppDelegate } = require('expo/config-plugins');

const insertAfter = require('./insertAfter');

const OPENED_LINK = `    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {`;

/**
 * Hands the returns of a Facebook log-in to its kit on iOS, in place of the kit's own hook. The kit is asked through the
 * system's protocol, because its releases differ in what they offer to Swift.
 */
module.exports = function withFacebookLinks(config, scheme) {
  return withAppDelegate(config, (mod) => {
    const source = insertAfter(mod.modResults.contents, 'import Expo', 'import FBSDKCoreKit');
    mod.modResults.contents = insertAfter(
      source,
      OPENED_LINK,
      `    if url.scheme == "${scheme}" {
      let kit = unsafeBitCast(ApplicationDelegate.shared, to: (any UIApplicationDelegate).self)
      return kit.application?(app, open: url, options: options) ?? false
    }`,
    );
    return mod;
  });
};
