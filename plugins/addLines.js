const { withAppDelegate, withMainActivity, withMainApplication } = require('expo/config-plugins');

const files = { AppDelegate: withAppDelegate, MainActivity: withMainActivity, MainApplication: withMainApplication };

function insertAfter(source, anchor, code) {
  if (source.includes(code)) return source;
  const at = source.indexOf(anchor);
  if (at < 0) throw new Error(`Expo's native template has no "${anchor}" to stand after.`);
  const end = at + anchor.length;
  return `${source.slice(0, end)}\n${code}${source.slice(end)}`;
}

/**
 * Writes into a file of the native projects: `lines` has the code under the text that it stands after, wherever that comes
 * first. What is there already isn't written again.
 */
exports.addLines = (config, file, lines) =>
  files[file](config, (mod) => {
    for (const [anchor, code] of Object.entries(lines)) {
      mod.modResults.contents = insertAfter(mod.modResults.contents, anchor, code);
    }
    return mod;
  });

/** In `AppDelegate`: as the app starts, before React Native does. */
exports.AT_START = ') -> Bool {';
