/*
 * Passes on the connection changes of `expo-network`; a state that isn't known counts as
 * disconnected.
 */
import { addNetworkStateListener } from 'expo-network';

import type { Network } from './types';

export const network: Network = {
  onChange(listener) {
    const subscription = addNetworkStateListener(({ isConnected }) => listener(isConnected ?? false));
    return () => subscription.remove();
  },
};
