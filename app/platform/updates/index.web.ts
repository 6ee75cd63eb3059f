/*
 * Reports the update named in the setup, and logs a check whenever the browser tab becomes visible
 * again.
 */
import { record, setup } from '../standIn';
import type { Updates } from './types';

export const updates: Updates = {
  running: () => setup().update ?? null,
  checkOnResume() {
    const check = () => document.visibilityState === 'visible' && record('updates', 'check');
    document.addEventListener('visibilitychange', check);
    // Removal needs the very same function that was added.
    return () => document.removeEventListener('visibilitychange', check);
  },
};
