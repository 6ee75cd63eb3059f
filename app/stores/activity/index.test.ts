/*
 * Traces the needsReload flag through two listeners: of five posts the first and the last reach
 * nobody, two reach "lower" and one "upper".
 */
import { ActivityStore, DataStore } from '..';

test('a posted review reloads the page that was opened first, also after one that nobody saw', () => {
  const post = () => DataStore.set({ needsReload: true });
  const reloaded: string[] = [];
  post();
  const closeLower = ActivityStore.onReloadRequest(() => reloaded.push('lower'));
  const closeUpper = ActivityStore.onReloadRequest(() => reloaded.push('upper'));

  // The lower listener clears the flag before the upper one's reaction looks at it, so the upper
  // one sees no change.
  post();
  post();
  closeLower();
  post();
  closeUpper();
  post();
  expect(reloaded).toEqual(['lower', 'lower', 'upper']);
});
