/*
 * Checks the order of a row's tiles by spelling it as text: the invitation's word for an add tile,
 * a dot for any other.
 */
import { tilesOf } from './tiles';

test.each([
  ['Parks', 8, true, '....activity....activity'],
  ['Parks', 3, true, '...'],
  ['Parks', 5, false, '.....'],
  ['New: TaVO at Home', 5, false, '....idea.'],
])('the row %p with %p entries, suggestions %p, reads %p', (name, length, takesSuggestions, row) => {
  const activities = Array.from({ length }, (_, id) => ({ id }));
  const tiles = tilesOf({ id: 1, name, activities, companies: [] }, takesSuggestions);
  expect(tiles.map((tile) => (tile.kind === 'add' ? tile.what : '.')).join('')).toBe(row);
});
