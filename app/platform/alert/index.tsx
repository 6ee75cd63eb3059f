import { AppState, Alert as SystemAlert } from 'react-native';

import { device } from '../device';
import { onceActive } from '../onceActive';
import { answer, enqueue, foremost, subscribe } from './queue';
import type { Alert } from './types';

export type { AlertButton } from './types';

let shownId: number | undefined;

/** Android knows one dialog: the next one wipes it away unanswered, and one that comes in the background is lost. */
function showForemost() {
  const next = foremost();
  shownId = next?.id;
  if (!next || AppState.currentState === 'background') return;
  const buttons = next.buttons.map((button) => ({ ...button, onPress: () => answer(next, button) }));
  SystemAlert.alert(next.title, next.message, buttons);
}

const isAndroid = device.os === 'android';
if (isAndroid) {
  subscribe(() => foremost()?.id !== shownId && showForemost());
  // Also one that was shown before: an activity that Android has made anew shows it without its buttons' answers.
  AppState.addEventListener('change', (state) => state === 'active' && showForemost());
}

export const alert: Alert = isAndroid ? enqueue : (...given) => onceActive(() => SystemAlert.alert(...given));

/** Mounted once at the root. Phones draw their alerts themselves. */
export const AlertHost = () => null;
