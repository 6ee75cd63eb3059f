import { offerControls } from '../standIn';
import type { HardwareBack } from './types';

let entries: { handler: () => boolean }[] = [];

offerControls({
  pressBack() {
    // On Android a dialog or Modal takes the press before any listener; here both listen for Escape.
    // A Modal gets its role, and hears keys, only once it has faded in; until then its own listener takes the press.
    const cover =
      document.querySelector('dialog[open]') ?? document.querySelector('[aria-modal="true"][role="dialog"]');
    if (!cover) return entries.some(({ handler }) => handler());
    cover.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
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
