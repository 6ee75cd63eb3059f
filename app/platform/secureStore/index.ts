import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import { oneAtATime } from '@/rules/oneAtATime';

import type { SecureStore } from './types';

// Readable when a push message starts the app on a locked phone, and never restored to another phone.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

// The system promises no order, and a save that overtook a sign-out would bring the token back.
const inTurn = oneAtATime();

export const secureStore: SecureStore = {
  get: (key) => inTurn(() => getItemAsync(key, options)),
  set: (key, value) => inTurn(() => setItemAsync(key, value, options)),
  remove: (key) => inTurn(() => deleteItemAsync(key, options)),
};
