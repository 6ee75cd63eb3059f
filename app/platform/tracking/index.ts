/*
 * Reads and requests the tracking permission, and answers "unavailable" off iOS without calling
 * the permission functions.
 */
import { getTrackingPermissionsAsync, isAvailable, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import type { TrackingPermission, TrackingStatus } from './types';

export type { TrackingStatus } from './types';

const exists = () => Platform.OS === 'ios' && isAvailable();

const ask = async () => (exists() ? (await requestTrackingPermissionsAsync()).status : 'unavailable');
let question: Promise<TrackingStatus> | undefined;

export const tracking: TrackingPermission = {
  status: async () => (exists() ? (await getTrackingPermissionsAsync()).status : 'unavailable'),
  // Callers share the pending promise, so there is one request at a time. It is cleared on success
  // and failure alike, so a later call asks afresh.
  request: () => (question ??= ask().finally(() => (question = undefined))),
};
