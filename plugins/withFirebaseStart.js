const { withAppDelegate } = require('expo/config-plugins');

const insertAfter = require('./insertAfter');

/** Starts Firebase on iOS. Its own plugin finds no place for this line in Expo's template, and only warns of it. */
module.exports = function withFirebaseStart(config) {
  return withAppDelegate(config, (mod) => {
    mod.modResults.contents = insertAfter(mod.modResults.contents, ') -> Bool {', '    FirebaseApp.configure()');
    return mod;
  });
};
