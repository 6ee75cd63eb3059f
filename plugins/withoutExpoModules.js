const { withPodfile } = require('expo/config-plugins');

/** Leaves the named packages' iOS app-delegate hooks out; react-native.config.js cannot do that. */
module.exports = function withoutExpoModules(config, names) {
  return withPodfile(config, (mod) => {
    const list = names.map((name) => `'${name}'`).join(', ');
    const line = /use_expo_modules!(\(.*\))?/;
    if (!line.test(mod.modResults.contents)) throw new Error('withoutExpoModules: no "use_expo_modules!" line');
    mod.modResults.contents = mod.modResults.contents.replace(line, `use_expo_modules!(exclude: [${list}])`);
    return mod;
  });
};
