import * as Location from 'expo-location';

import { MAXIMUM_AGE_MS, type Position, TIME_LIMIT_MS } from './types';

export type { Coordinates } from './types';

function freshFix(): Promise<Location.LocationObject> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The position took too long.')), TIME_LIMIT_MS);
    Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High })
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

export const position: Position = {
  async current() {
    const { granted } = await Location.requestForegroundPermissionsAsync();
    if (!granted) throw new Error('The position was refused.');
    const { coords } = (await Location.getLastKnownPositionAsync({ maxAge: MAXIMUM_AGE_MS })) ?? (await freshFix());
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
  isAllowed: async () => (await Location.getForegroundPermissionsAsync()).granted,
};
