import { offerControls } from '../standIn';
import type { HardwareBack } from './types';

let entries: { handler: () => boolean }[] = [];

offerControls({
  pressBack() {
    // On Android an open Modal takes the press before any listener; react-native-web's Modal listens for Escape.
    if (!document.querySelector('[aria-modal="true"]')) return entries.some(({ handler }) => handler());
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    return true;
  },
});

export const hardwareBack: HardwareBack = {
  listen(handler) {
    const entry = { handler };
    entries = [entry, ...entries];
    return () => {
      entries = entries.filter((other) => other !== entry);
    };
  },
};
