import { getTrackingPermissionsAsync, isAvailable, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import type { TrackingPermission } from './types';

export type { TrackingStatus } from './types';

const exists = () => Platform.OS === 'ios' && isAvailable();

export const tracking: TrackingPermission = {
  status: async () => (exists() ? (await getTrackingPermissionsAsync()).status : 'unavailable'),
  request: async () => (exists() ? (await requestTrackingPermissionsAsync()).status : 'unavailable'),
};
