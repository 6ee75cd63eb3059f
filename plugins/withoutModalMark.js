const { addLines, AT_START } = require('./addLines');

/**
 * iOS marks the content of a modal as such, and React Native uses that view again elsewhere with the mark (its issues
 * 58361 and 58081). VoiceOver then finds nothing beside it.
 */
module.exports = (config) =>
  addLines(config, 'AppDelegate', {
    [AT_START]: `    let reuse = NSSelectorFromString("prepareForRecycle")
    if let method = class_getInstanceMethod(NSClassFromString("RCTViewComponentView"), reuse) {
      let original = unsafeBitCast(method_getImplementation(method), to: (@convention(c) (UIView, Selector) -> Void).self)
      let unmark: @convention(block) (UIView) -> Void = { view in
        original(view, reuse)
        view.accessibilityViewIsModal = false
      }
      method_setImplementation(method, imp_implementationWithBlock(unsafeBitCast(unmark, to: AnyObject.self)))
    }`,
  });
