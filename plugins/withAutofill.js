const { withMainActivity } = require('expo/config-plugins');

const insertAfter = require('./insertAfter');

const code = {
  'import android.os.Bundle': `import android.view.View
import android.view.ViewGroup
import android.widget.EditText`,
  'class MainActivity : ReactActivity() {': `  override fun onAttachedToWindow() {
    super.onAttachedToWindow()
    window.decorView.viewTreeObserver.addOnGlobalFocusChangeListener { _, focused ->
      // Not at once, or a new screen might stay blank.
      if (focused is EditText) window.decorView.post { layOut(window.decorView) }
    }
  }

  private fun layOut(view: View) {
    if (!view.isLaidOut) view.layout(view.left, view.top, view.right, view.bottom)
    if (view is ViewGroup) for (place in 0 until view.childCount) layOut(view.getChildAt(place))
  }
`,
};

/**
 * Android fills in, and offers to save, only what was laid out while it stood in the window. React Native Screens puts a
 * screen there after that (its issue 4612), so all that was passed over is laid out anew, where it stands.
 */
module.exports = function withAutofill(config) {
  return withMainActivity(config, (mod) => {
    for (const [anchor, lines] of Object.entries(code)) {
      mod.modResults.contents = insertAfter(mod.modResults.contents, anchor, lines);
    }
    return mod;
  });
};
