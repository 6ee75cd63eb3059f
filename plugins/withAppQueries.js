/**
 * Declares the given link schemes in the iOS property list and the Android manifest while the
 * native projects are generated, adding to what is declared there and skipping repeats.
 */
const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/** Both systems say whether another app is installed only for link schemes that were declared. */
module.exports = function withAppQueries(config, schemes) {
  config = withInfoPlist(config, (mod) => {
    const declared = mod.modResults.LSApplicationQueriesSchemes ?? [];
    mod.modResults.LSApplicationQueriesSchemes = [...new Set([...declared, ...schemes])];
    return mod;
  });
  return withAndroidManifest(config, (mod) => {
    // Creates the missing parts inside the manifest itself, so that pushing to `intents` changes
    // what gets written.
    const [queries] = (mod.modResults.manifest.queries ??= [{}]);
    const intents = (queries.intent ??= []);
    for (const scheme of schemes) {
      if (intents.some((intent) => intent.data?.[0]?.$['android:scheme'] === scheme)) continue;
      intents.push({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      });
    }
    return mod;
  });
};
