const { withGradleProperties } = require('expo/config-plugins');

/** Expo's 2 GB may be too little for a release, in which R8 shrinks all kits together. */
module.exports = function withGradleMemory(config) {
  return withGradleProperties(config, (mod) => {
    const setting = mod.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    setting.value = '-Xmx4g -XX:MaxMetaspaceSize=1g';
    return mod;
  });
};
