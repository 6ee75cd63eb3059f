import * as Location from 'expo-location';
import { AppState } from 'react-native';

import { onceActive } from '../onceActive';
import { type Coordinates, type Demand, EXACT, type Position, ROUGH } from './types';

export type { Coordinates } from './types';

function freshFix({ exact, timeLimitMs }: Demand): Promise<Location.LocationObject> {
  const accuracy = exact ? Location.Accuracy.High : Location.Accuracy.Balanced;
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The position took too long.')), timeLimitMs);
    Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: exact })
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

/** The next return from the background. */
function comeBack(): Promise<void> {
  let isAway = false;
  return new Promise((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      isAway ||= state === 'background';
      if (!isAway || state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
}

async function ask() {
  // Android shows one question at a time, and under it the app is in the background. A second one loses both answers.
  await new Promise<void>(onceActive);
  // iOS answers only the last who asks, and nobody when the phone is locked over its question.
  return Promise.race([
    Location.requestForegroundPermissionsAsync(),
    comeBack().then(() => Location.getForegroundPermissionsAsync()),
  ]);
}
let question: ReturnType<typeof ask> | undefined;

async function locate(demand: Demand): Promise<Coordinates> {
  const known = await Location.getForegroundPermissionsAsync();
  // Android prompts again after a refusal, which only somebody who asked for their position should see.
  const mayPrompt = !known.granted && (demand.exact || known.status === Location.PermissionStatus.UNDETERMINED);
  const { granted } = mayPrompt ? await (question ??= ask().finally(() => (question = undefined))) : known;
  if (!granted) throw new Error('The position was refused.');
  const recent = await Location.getLastKnownPositionAsync({ maxAge: demand.maximumAgeMs });
  const { latitude, longitude } = (recent ?? (await freshFix(demand))).coords;
  return { latitude, longitude };
}

export const position: Position = {
  current: () => locate(EXACT),
  rough: () => locate(ROUGH).catch(() => undefined),
  isAllowed: async () => (await Location.getForegroundPermissionsAsync()).granted,
};
