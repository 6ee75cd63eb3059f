const { registerHooks } = require('node:module');

/** The kit's own plugin asks for a module by a name that Expo no longer has. */
const renamed = { 'expo/config-plugins.js': 'expo/config-plugins' };
const hooks = registerHooks({ resolve: (name, context, next) => next(renamed[name] ?? name, context) });
module.exports = require('onesignal-expo-plugin');
hooks.deregister();
