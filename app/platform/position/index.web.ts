import { record, setup } from '../standIn';
import { type Coordinates, type Demand, EXACT, type Position, ROUGH } from './types';

export type { Coordinates } from './types';

async function locate({ exact, timeLimitMs, maximumAgeMs }: Demand): Promise<Coordinates> {
  record('position', exact ? 'current' : 'rough');
  const given = setup().position;
  if (typeof given === 'object') return given;
  if (given === 'unknown') throw new Error('The position is unknown.');
  if (given === 'denied' || !navigator.geolocation) throw new Error('The position was refused.');
  // For a rough request the 2 seconds include the prompt, so a load never waits for the person.
  // When a fix came first, the later rejection has no effect.
  return new Promise((resolve, reject) => {
    // The browser's own limit leaves out the time that its prompt stays unanswered.
    if (!exact) setTimeout(() => reject(new Error('The position took too long.')), timeLimitMs);
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      (error) => reject(new Error(error.message)),
      { enableHighAccuracy: exact, timeout: timeLimitMs, maximumAge: maximumAgeMs },
    );
  });
}

export const position: Position = {
  current: () => locate(EXACT),
  rough: () => locate(ROUGH).catch(() => undefined),
  async isAllowed() {
    const given = setup().position;
    // Even "unknown" counts as allowed: the permission is there, only the fix is missing.
    if (given) return given !== 'denied';
    // A state of "prompt" counts as not allowed, and so does a browser that can't be queried.
    return (await navigator.permissions?.query({ name: 'geolocation' }))?.state === 'granted';
  },
};
