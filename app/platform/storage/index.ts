import AsyncStorage from '@react-native-async-storage/async-storage';

import type { Storage } from './types';

export const storage: Storage = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
  // On iOS, clearing a store that was never written fails; nothing is left either way.
  clear: () =>
    AsyncStorage.clear().catch(async (error: unknown) => {
      if ((await AsyncStorage.getAllKeys()).length > 0) throw error;
    }),
};
