/*
 * Holds the alerts that wait for an answer, oldest first, in one list shared by the whole module.
 * `enqueue` adds at the end, `answer` removes, and both tell the listeners, who then ask
 * `foremost` what to show.
 */
import type { Alert, AlertButton } from './types';

export interface WaitingAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
}

const waiting: WaitingAlert[] = [];
const listeners = new Set<() => void>();
let lastId = 0;

const announce = () => listeners.forEach((listener) => listener());

/**
 * Gives the same object until that alert is answered, so a listener can compare by identity.
 */
export const foremost = (): WaitingAlert | undefined => waiting[0];

export const newestWith = (text: string) =>
  waiting.findLast(({ buttons }) => buttons.some((button) => button.text === text));

/** The listener also hears of alerts that come behind the foremost one. */
export function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function enqueue(...[title, message, given]: Parameters<Alert>): WaitingAlert {
  const alert = { id: ++lastId, title, message, buttons: given?.length ? given : [{ text: 'OK' }] };
  waiting.push(alert);
  announce();
  return alert;
}

/** Only the first answer counts. */
export function answer(alert: WaitingAlert, button?: AlertButton): void {
  if (!waiting.includes(alert)) return;
  // The alert leaves the queue before its button's handler runs, so a handler may raise another
  // alert, and one that throws can't hold up the queue.
  waiting.splice(waiting.indexOf(alert), 1);
  announce();
  button?.onPress?.();
}
