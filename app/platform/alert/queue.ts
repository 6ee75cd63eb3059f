import { offerControls, record } from '../standIn';
import type { Alert, AlertButton, AlertOptions } from './types';

export interface WaitingAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
}

const waiting: WaitingAlert[] = [];
const listeners = new Set<() => void>();
let lastId = 0;

const announce = () => listeners.forEach((listener) => listener());

export const foremost = (): WaitingAlert | undefined => waiting[0];

export function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const enqueue: Alert = (title, message, given, options = {}) => {
  const buttons = given?.length ? given : [{ text: 'OK' }];
  record('alert', 'show', { title, message, buttons: buttons.map((button) => button.text) });
  waiting.push({ id: ++lastId, title, message, buttons, options });
  announce();
};

export function close(shown: WaitingAlert, then?: () => void): void {
  if (!waiting.includes(shown)) return;
  waiting.splice(waiting.indexOf(shown), 1);
  announce();
  then?.();
}

offerControls({
  pressAlertButton(text) {
    // The newest one: tests without a page leave earlier alerts unanswered.
    const shown = waiting.findLast(({ buttons }) => buttons.some((button) => button.text === text));
    if (!shown) throw new Error(`No alert has a button "${text}".`);
    close(shown, shown.buttons.find((button) => button.text === text)?.onPress);
  },
});
