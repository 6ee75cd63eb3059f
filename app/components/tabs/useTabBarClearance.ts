import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';

import { ConfigStore } from '@/stores';

import { useFloatingBarClearance } from '../kit/floatingBar';

/** For an observer: the room to keep free at the bottom. None above the older bar, and none outside the tabs. */
export function useTabBarClearance(): number {
  const clearance = useFloatingBarClearance();
  return use(BottomTabBarHeightContext) === undefined || ConfigStore.isClassic ? 0 : clearance;
}
