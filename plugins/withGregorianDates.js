const { addLines, AT_START } = require('./addLines');

/**
 * On an iPhone with the Islamic calendar, the date picker would ask in it, while all else in the app is Gregorian. Its kit
 * hands on the language alone, so the calendar is set along with that.
 */
module.exports = (config) =>
  addLines(config, 'AppDelegate', {
    [AT_START]: `    if let wheels = NSClassFromString("RNDateTimePicker") {
      typealias Setter = @convention(c) (UIDatePicker, Selector, NSLocale?) -> Void
      let setLocale = #selector(setter: UIDatePicker.locale)
      let inherited = unsafeBitCast(class_getMethodImplementation(UIDatePicker.self, setLocale), to: Setter.self)
      let setter: @convention(block) (UIDatePicker, NSLocale?) -> Void = { picker, locale in
        if picker.calendar?.identifier != .gregorian { picker.calendar = Calendar(identifier: .gregorian) }
        inherited(picker, setLocale, locale)
      }
      class_addMethod(wheels, setLocale, imp_implementationWithBlock(unsafeBitCast(setter, to: AnyObject.self)), "v@:@")
    }`,
  });
