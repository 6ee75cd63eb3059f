const { addLines, AT_START } = require('./addLines');

/**
 * On iOS, the root's controller knows what `StatusBar` was told, but React Native Screens makes it pass the question on to
 * the controllers of the screens, which don't. This gives it an answer of its own: it asks nobody. It holds for the whole
 * class, since Expo makes a new root when an update has been loaded.
 */
module.exports = (config) =>
  addLines(config, 'AppDelegate', {
    [AT_START]: `    for question in ["childViewControllerForStatusBarStyle", "childViewControllerForStatusBarHidden"] {
      let nobody: @convention(block) (UIViewController) -> UIViewController? = { _ in nil }
      let answer = imp_implementationWithBlock(unsafeBitCast(nobody, to: AnyObject.self))
      class_addMethod(ExpoRootViewController.self, NSSelectorFromString(question), answer, "@@:")
    }`,
  });
