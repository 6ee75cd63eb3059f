/*
 * Turns the window's two connection events into one boolean; removal works because both names
 * share the same `report`.
 */
import type { Network } from './types';

const EVENTS = ['online', 'offline'];

export const network: Network = {
  onChange(listener) {
    const report = (event: Event) => listener(event.type === 'online');
    EVENTS.forEach((name) => window.addEventListener(name, report));
    return () => EVENTS.forEach((name) => window.removeEventListener(name, report));
  },
};
