import { seasonOf } from './season';

// The theme 'constructor' must find no animation: a plain property lookup would reach the one
// every object inherits. toEqual ignores undefined, so cases without an animation needn't name it.
test.each([
  ['ramadan', 1, undefined, { band: true }],
  ['ramadan', 1, 'collection', {}],
  ['ramadan', 1, 'blogs', {}],
  ['ramadan2', 1, undefined, { animation: 'ramadan' }],
  ['newyear', 9, undefined, { hat: true }],
  ['newyear', 3, undefined, {}],
  ['pink', null, undefined, { ribbon: true }],
  ['constructor', 1, undefined, {}],
])('theme %s in city %s on screen %s', (theme, city, screen, shown) => {
  expect(seasonOf(theme, city, screen)).toEqual({ hat: false, ribbon: false, band: false, ...shown });
});
