import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';

import { device } from '../device';
import type { Brightness } from './types';

let last: Promise<void> = Promise.resolve();

/** In turn, or a quick reopening would take full brightness for the one to return to. */
function change(step: () => Promise<void>): void {
  last = last.then(step).catch(() => console.info('The brightness could not be changed.'));
}

export const brightness: Brightness = {
  forceFull() {
    let before: number | undefined;
    change(async () => {
      // Under adaptive brightness many Android phones have no value to read, and Android goes back by itself.
      if (device.os === 'ios') before = await getBrightnessAsync();
      await setBrightnessAsync(1);
    });
    return () =>
      change(async () => {
        if (device.os === 'android') await restoreSystemBrightnessAsync();
        else if (before !== undefined) await setBrightnessAsync(before);
      });
  },
};
