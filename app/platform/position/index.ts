/*
 * Finds the phone's position in three steps: the permission, then a last known fix that is young
 * enough, then a fresh one. `current` lets each failure through to its caller, while `rough` turns
 * them all into undefined.
 */
import * as Location from 'expo-location';

import { device } from '../device';
import { questionInTurn } from '../questionInTurn';
import { type Coordinates, type Demand, EXACT, type Position, ROUGH } from './types';

export type { Coordinates } from './types';

/**
 * The timer and the fix race, and the promise keeps whichever settles first. A fix that comes
 * after the limit is dropped.
 */
function freshFix({ exact, timeLimitMs }: Demand): Promise<Location.LocationObject> {
  const accuracy = exact ? Location.Accuracy.High : Location.Accuracy.Balanced;
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The position took too long.')), timeLimitMs);
    Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: exact })
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

const ask = questionInTurn(Location.requestForegroundPermissionsAsync, Location.getForegroundPermissionsAsync);

async function locate(demand: Demand): Promise<Coordinates> {
  // A rough request after a refusal finds the status no longer undetermined, skips the question
  // and fails at once.
  const known = await Location.getForegroundPermissionsAsync();
  // Android prompts again after a refusal, which only somebody who asked for their position should see.
  const mayPrompt = !known.granted && (demand.exact || known.status === Location.PermissionStatus.UNDETERMINED);
  const { granted } = mayPrompt ? await ask() : known;
  if (!granted) throw new Error('The position was refused.');
  // Null when the last fix is older than a second for `EXACT` or 15 minutes for `ROUGH`. The time
  // limit starts only in `freshFix`, so time spent on the permission question doesn't count.
  const recent = await Location.getLastKnownPositionAsync({ maxAge: demand.maximumAgeMs });
  const { latitude, longitude } = (recent ?? (await freshFix(demand))).coords;
  return { latitude, longitude };
}

export const position: Position = {
  current: () => locate(EXACT),
  rough: () => locate(ROUGH).catch(() => undefined),
  async isAllowed() {
    const { granted } = await Location.getForegroundPermissionsAsync();
    // iOS refuses every app while its location services are off.
    return granted || (device.os === 'ios' && !(await Location.hasServicesEnabledAsync()));
  },
};
