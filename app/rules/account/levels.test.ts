/*
 * Covers the way from an account's points to its level, badge and remaining distance, and what is
 * taken over from a server record. The edges matter most: the last level, unknown levels and a
 * missing maximum.
 */
import { badgeOf, levelIcon, nextLevel, pointsIn, pointsLeft, tillNextLevel } from './levels';

const level = (max?: number) => ({ name: `up to ${max}`, max });

test.each([
  [100, 300],
  [300, undefined],
  [600, undefined],
  [42, 100],
  [undefined, 100],
])('after the level that ends at %p comes the one that ends at %p', (current, next) => {
  // 42 isn't listed, so its position is -1 + 1 = 0 and the first level follows.
  expect(nextLevel([100, 300, 600].map(level), level(current))?.max).toBe(next);
});

test.each([
  [30, 100, 70],
  [150, 100, -50],
  [135, 1000, 87],
  [30, 0, 0],
  [30, undefined, 0],
])('%i points of %p leave %i per cent', (points, max, left) => {
  // Points above the maximum give a negative share; 865 of 1000 is 86.5 and rounds to 87.
  expect(tillNextLevel({ points, points_level: level(max) })).toBe(left);
});

test('a position outside the levels gets the nearest badge', () => {
  expect([-1, 2, 9].map(levelIcon)).toEqual(['fun_explorer', 'fun_champion', 'fun_master']);
});

test('a level wears the badge of its place in the list, an unknown one the first', () => {
  const levels = [100, 300, 600].map(level);
  expect([600, 42].map((max) => badgeOf(levels, level(max)))).toEqual(['fun_champion', 'fun_explorer']);
});

test('at the maximum of a level one point is still missing', () => {
  expect([160, 499].map((points) => pointsLeft({ points, points_level: level(499) }))).toEqual([340, 1]);
});

test.each([
  ['keeps its words when it is known', 300, { points_level: level(300) }],
  ['comes with the list of levels when it is new', 600, { points_level: { name: 'بطل', max: 600 }, point_details: {} }],
  ['that names no maximum is not taken for another', undefined, { points_level: { name: 'بطل' }, point_details: {} }],
])("a rank in another phone's language %s", (_, max, news) => {
  // A known level drops `point_details` from the result. `toEqual` ignores keys that are
  // undefined, such as `all_points` here.
  const record = { points: 170, points_level: { name: 'بطل', max }, point_details: {} as never };
  // The list holds a level without a maximum, which a plain comparison would match in the third
  // row.
  expect(pointsIn(record, [100, 300, undefined].map(level))).toEqual({ points: 170, ...news });
});
