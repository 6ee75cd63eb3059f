/*
 * Holds a count of openings, a flag for the permission prompt and the status of the notification
 * permission. All start from defaults; restore takes only the flag from storage, and
 * askForNotifications sets the status from the answer to the push request.
 */
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { log } from '@/services/log';

import { createState, createStore } from '../support/state';

const opening = createState(() => ({ openCount: 0, showPermissionPrompt: true, permissionStatus: 'undetermined' }));

export const CountStore = createStore(opening, {
  incrementOpenCount: () => opening.set({ openCount: opening.openCount + 1 }),
  setShowPermissionPrompt: (showPermissionPrompt: boolean) => opening.set({ showPermissionPrompt }),
  setPermissionStatus: (permissionStatus: string) => opening.set({ permissionStatus }),

  async askForNotifications() {
    // A rejection is logged here, so the caller doesn't see it and a status is still set.
    const isGranted = await push.requestPermission().catch((error) => log('Notification permission error:', error));
    opening.set({ permissionStatus: isGranted ? 'granted' : 'denied' });
  },

  async restore() {
    try {
      // With nothing stored, the text "null" is parsed; it is no boolean, so the default stays.
      const stored: unknown = JSON.parse((await storage.get('showPermissionPrompt')) ?? 'null');
      if (typeof stored === 'boolean') opening.set({ showPermissionPrompt: stored });
    } catch (error) {
      log('Error loading showPermissionPrompt', error);
    }
  },
});
