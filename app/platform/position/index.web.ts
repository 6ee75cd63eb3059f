import { record, setup } from '../standIn';
import { MAXIMUM_AGE_MS, type Position, TIME_LIMIT_MS } from './types';

export type { Coordinates } from './types';

export const position: Position = {
  async current() {
    record('position', 'current');
    const given = setup().position;
    if (typeof given === 'object') return given;
    if (given === 'denied' || !navigator.geolocation) throw new Error('The position was refused.');
    return new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
        (error) => reject(new Error(error.message)),
        { enableHighAccuracy: true, timeout: TIME_LIMIT_MS, maximumAge: MAXIMUM_AGE_MS },
      ),
    );
  },
  async isAllowed() {
    const given = setup().position;
    if (given) return given !== 'denied';
    return (await navigator.permissions?.query({ name: 'geolocation' }))?.state === 'granted';
  },
};
