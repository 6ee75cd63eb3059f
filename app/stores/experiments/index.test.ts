/*
 * Checks that a start draws an experiment id when the device holds none or a damaged one, and that
 * a restart reuses it.
 */
import { restartApp, startApp } from '@test/stores';
import { autorun } from 'mobx';

import { ExpStore } from '..';

test.each([null, 'damaged'])('with %s on the device an id is drawn, and the next start keeps it', async (stored) => {
  if (stored) localStorage.setItem('@Tavo:experiment', stored);
  const seen: unknown[] = [];
  const stop = autorun(() => seen.push(ExpStore.getExperimentVersion('wallet')?.variant));
  await startApp();
  stop();
  // `autorun` runs once at once, before any id is known, hence the leading undefined.
  expect(seen).toEqual([undefined, expect.stringMatching(/_balance$/)]);

  const drawn = ExpStore.experimentID;
  await restartApp();
  expect(ExpStore.experimentID).toBe(drawn);
});
