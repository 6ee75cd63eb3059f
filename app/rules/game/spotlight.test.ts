import { cardTop } from './spotlight';

// The card keeps 40 + 14 = 54 from the spot's centre: 500 - 54 - 200 = 246 above it. Clamping
// gives 20 + 14 = 34 and 568 - 14 - 200 = 354.
test.each([
  ['below its spot', 100, 'below', 154],
  ['above its spot', 500, 'above', 246],
  ['under the status bar at the most', 100, 'above', 34],
  ['with its buttons inside the window', 500, 'below', 354],
] as const)('a card stands %s', (_, y, side, top) => {
  expect(cardTop({ x: 0, y, radius: 40 }, side, 200, { top: 20, bottom: 568 })).toBe(top);
});
