/*
 * Follows the map from a box without points to the region shown, and checks which seed is used
 * when no result has a position.
 */
import { mapSeedOf } from '../city';
import { boxOrSeed, regionOf, widened } from './mapRegion';

const NO_BOX = mapSeedOf(null);

test('results widen the box with a margin, but those without a position do not', () => {
  const results = [
    { id: 1, latitude: 22, longitude: 55.1 },
    { id: 2, latitude: 25, longitude: 55.4 },
    { id: 3, latitude: 0, longitude: 0 },
    { id: 4 },
  ];
  // The latitudes 22 and 25 centre on 23.5 and span 3, or 3.3 with the margin. The longitudes span
  // 0.3, which is raised to 1.
  expect(regionOf(widened(NO_BOX, results))).toEqual({
    latitude: 23.5,
    longitude: 55.25,
    latitudeDelta: expect.closeTo(3.3),
    longitudeDelta: 1,
  });
});

// City 3 is listed and found by its English name; 12 and 1 are not, so the country decides.
test.each([
  [3, 'SA', 'Jeddah'],
  [12, 'SA', 'Riyadh'],
  [1, 'AE', 'Dubai/Abu Dhabi'],
])('without any point, the map of city %i in %s starts from the seed of %s', (id, country_code, seed) => {
  const cities = [{ id: 3, name: 'جدة', names: { en: 'Jeddah' } }];
  expect(boxOrSeed(NO_BOX, { id, country_code }, cities)).toEqual(mapSeedOf(seed));
});
