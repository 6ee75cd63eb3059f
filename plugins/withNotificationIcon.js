const { copyFile, mkdir } = require('node:fs/promises');
const { join } = require('node:path');

const { withDangerousMod } = require('expo/config-plugins');

/** Makes the drawable that Firebase and CleverTap are told of. Android itself shrinks it for coarser screens. */
module.exports = function withNotificationIcon(config, picture) {
  const write = async (mod) => {
    const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi');
    await mkdir(folder, { recursive: true });
    await copyFile(join(mod.modRequest.projectRoot, picture), join(folder, 'notification_icon.png'));
    return mod;
  };
  return withDangerousMod(config, ['android', write]);
};
