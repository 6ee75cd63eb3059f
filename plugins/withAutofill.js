const { addLines } = require('./addLines');

/**
 * Android fills in, and offers to save, only what was laid out while it stood in the window. React Native Screens puts a
 * screen there after that (its issue 4612), so all that was passed over is laid out anew, where it stands.
 */
module.exports = (config) =>
  addLines(config, 'MainActivity', {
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
  });
