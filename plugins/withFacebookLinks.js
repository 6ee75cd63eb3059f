const { addLines } = require('./addLines');

const LAUNCHED = `    return super.application(application, didFinishLaunchingWithOptions: launchOptions)
  }`;

/**
 * Hands the returns of a Facebook log-in to its kit on iOS, in place of the kit's own hook.
 *
 * The kit's releases differ in what they offer to Swift, so it is asked through the system's protocol: whether it has the
 * method is seen at run time, and no release breaks the build. It doesn't declare that protocol, so `as?` would always
 * fail. The bit cast is sound, because a value of an Objective-C protocol's type is the plain pointer to its object.
 */
module.exports = (config, scheme) =>
  addLines(config, 'AppDelegate', {
    'import Expo': 'import FBSDKCoreKit',
    [LAUNCHED]: `
  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    if url.scheme == "${scheme}" {
      let kit = unsafeBitCast(ApplicationDelegate.shared, to: (any UIApplicationDelegate).self)
      return kit.application?(app, open: url, options: options) ?? false
    }
    return super.application(app, open: url, options: options)
  }`,
  });
