import { offerControls } from '../standIn';
import { modalHandlers } from './modalHandlers';
import type { HardwareBack } from './types';

let entries: { handler: () => boolean }[] = [];

offerControls({
  pressBack() {
    // As on Android, a system dialog or else the topmost modal takes the press before any listener.
    const dialog = document.querySelector('dialog[open]');
    const topModal = [...modalHandlers].at(-1);
    if (dialog) dialog.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    else if (topModal) topModal();
    else return entries.some(({ handler }) => handler());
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
