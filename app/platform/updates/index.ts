/*
 * Tells which over-the-air update is running, and looks for a newer one each time the app becomes
 * active. A fetched update is not applied here.
 */
import * as ExpoUpdates from 'expo-updates';
import { AppState } from 'react-native';

import type { Updates } from './types';

const LABEL_LENGTH = 8;

async function fetchUpdate(): Promise<void> {
  if ((await ExpoUpdates.checkForUpdateAsync()).isAvailable) await ExpoUpdates.fetchUpdateAsync();
}

export const updates: Updates = {
  running() {
    const { isEnabled, isEmbeddedLaunch, runtimeVersion, updateId } = ExpoUpdates;
    // All four must hold for an update to be running; a launch from the embedded bundle gives
    // null.
    if (!isEnabled || isEmbeddedLaunch || !runtimeVersion || !updateId) return null;
    // An id that starts "0a1b2c3d-4e5f" gets the label "0a1b2c3d".
    return { appVersion: runtimeVersion, label: updateId.slice(0, LABEL_LENGTH) };
  },
  checkOnResume() {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && ExpoUpdates.isEnabled) fetchUpdate().catch(() => console.info('Update check failed.'));
    });
    return () => subscription.remove();
  },
};
