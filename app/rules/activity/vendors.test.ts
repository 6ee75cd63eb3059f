/*
 * Checks the length of a vendor's excerpt and the title of a location.
 */
import { branchTitleOf, excerptLines } from './vendors';

// A rating of 0 takes no line, just like false. An unknown count of locations adds none: 3 + 0.
test.each([
  [4, 3, 2],
  [4, 1, 3],
  [0, 1, 4],
  [false, null, 3],
] as const)('with %p stars and %p locations an excerpt has %p lines', (rating, locations, lines) => {
  expect(excerptLines(rating, locations)).toBe(lines);
});

// In a group the name wins even where a branch is given.
test.each([
  [{ branch: 'Mall', area_name: 'Marina' }, false, 'Mall, Marina'],
  [{ branch: '', area_name: 'Marina' }, false, 'Marina'],
  [{}, null, ''],
  [{ branch: 'Mall' }, true, 'Aquarium'],
])('the location %j, in a group %p, is titled %p', (place, isCluster, title) => {
  expect(branchTitleOf({ id: 1, name: 'Aquarium', ...place }, isCluster)).toBe(title);
});
