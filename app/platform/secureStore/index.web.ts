// Not secure at all: the browser build is for development and tests.
import { deviceMemory } from '../standIn';
import type { SecureStore } from './types';

function place(key: string): string {
  // Phones refuse other keys; better to learn that here.
  if (!/^[\w.-]+$/.test(key)) throw new Error(`"${key}" is no key for the secure store.`);
  return `secure:${key}`;
}

export const secureStore: SecureStore = {
  get: async (key) => deviceMemory.get(place(key)),
  set: async (key, value) => deviceMemory.set(place(key), value),
  remove: async (key) => deviceMemory.remove(place(key)),
};
