import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { brand, osVersion } from 'expo-device';
import { Dimensions, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import type { Device } from './types';

const os = Platform.OS === 'ios' ? 'ios' : 'android';
const PLAIN_STATUS_BAR_HEIGHT = os === 'ios' ? 20 : 24;
const statusBarHeight = StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? PLAIN_STATUS_BAR_HEIGHT;
const { width, height } = Dimensions.get('window');

export const device: Device = {
  os,
  osVersion: Number.parseInt(osVersion ?? '0', 10),
  brand: brand ?? 'unknown',
  // Only a cut-out makes the status bar taller than a plain one.
  hasNotch: Math.floor(statusBarHeight) > PLAIN_STATUS_BAR_HEIGHT,
  statusBarHeight,
  // A push message may start the app while the phone lies on its side.
  window: { width: Math.min(width, height), height: Math.max(width, height) },
  id: async () => (os === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? 'unknown')),
};
