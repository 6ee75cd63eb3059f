const { addLines, AT_START } = require('./addLines');

/** Starts Firebase on iOS. Its own plugin finds no place for this line in Expo's template, and only warns of it. */
module.exports = (config) => addLines(config, 'AppDelegate', { [AT_START]: '    FirebaseApp.configure()' });
