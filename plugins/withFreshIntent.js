const { addLines } = require('./addLines');

/**
 * React Native takes the link that starts the app from the activity's intent. Android keeps the first one: once it has
 * ended the app in the background, that old link would open again, in place of the home or of a link tapped since.
 */
module.exports = (config) =>
  addLines(config, 'MainActivity', {
    'import android.os.Bundle': 'import android.content.Intent',
    'class MainActivity : ReactActivity() {': `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    'override fun onCreate(savedInstanceState: Bundle?) {': `    val isFromRecents = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) setIntent(Intent())`,
  });
