/*
 * Checks that an alert raised in the background is held until the app is active again.
 */
import { Alert } from 'react-native';

import { alert } from '@/platform/alert';
import { moveApp } from '@test/appState';

test('an alert that comes in the background waits for the return, and is shown once', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  moveApp('background');
  alert('This order may be paid already');
  expect(show).not.toHaveBeenCalled();
  // The second trip to the background and back shows that the alert isn't kept for another return.
  for (const state of ['inactive', 'active', 'background', 'active'] as const) moveApp(state);
  expect(show.mock.calls).toEqual([['This order may be paid already']]);
});
