const { withMainActivity } = require('expo/config-plugins');

const insertAfter = require('./insertAfter');

const code = {
  'import android.os.Bundle': 'import android.content.Intent',
  'class MainActivity : ReactActivity() {': `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  'override fun onCreate(savedInstanceState: Bundle?) {': `    val isFromRecents = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) setIntent(Intent())`,
};

/**
 * React Native takes the link that starts the app from the activity's intent. Android keeps the first one: once it has
 * ended the app in the background, that old link would open again, in place of the home or of a link tapped since.
 */
module.exports = function withFreshIntent(config) {
  return withMainActivity(config, (mod) => {
    for (const [anchor, lines] of Object.entries(code)) {
      mod.modResults.contents = insertAfter(mod.modResults.contents, anchor, lines);
    }
    return mod;
  });
};
