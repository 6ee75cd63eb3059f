/*
 * Puts the alert queue through overlapping alerts, a stay in the background and a recreated
 * activity, with a mock that stands for Android's single dialog. The app's state comes from React
 * Native's AppState, moved by moveApp, and the mock reads it whenever an alert is to be shown.
 * Each press closes the dialog and reports the button, and that report brings up the next alert in
 * line.
 */
import { moveApp } from '@test/appState';
import { AppState } from 'react-native';

import { alert } from '@/platform/alert';

interface Config {
  title: string;
  buttonPositive?: string;
  buttonNegative?: string;
}
type Report = (action: string, button?: number) => void;

/** Android with React Native's dialog module: one dialog, and none in the background. */
const mockAndroid = {
  dialog: undefined as { config: Config; report?: Report } | undefined,

  // press reports with these same values, 'clicked' and -1 or -2, so the two must change together.
  getConstants: () => ({ buttonClicked: 'clicked', dismissed: 'dismissed', buttonPositive: -1, buttonNegative: -2 }),
  showAlert(config: Config, _onError: unknown, report: Report) {
    if (AppState.currentState !== 'active') return;
    const wiped = mockAndroid.dialog;
    mockAndroid.dialog = { config, report };
    // The old dialog's owner is told last, so anything it does in response already meets the new
    // dialog.
    wiped?.report?.('dismissed');
  },
  /** The new activity draws the old one's dialog, whose buttons nobody hears. */
  recreateActivity() {
    const { dialog } = mockAndroid;
    mockAndroid.dialog = dialog && { config: dialog.config };
    dialog?.report?.('dismissed');
  },
  press(text: string) {
    const { config, report } = mockAndroid.dialog ?? {};
    expect([config?.buttonPositive, config?.buttonNegative]).toContain(text);
    mockAndroid.dialog = undefined;
    report?.('clicked', text === config?.buttonPositive ? -1 : -2);
  },
};
const shown = () => mockAndroid.dialog?.config.title;

jest.mock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  __esModule: true,
  // Jest lifts the mock above the imports, where mockAndroid does not exist yet. The getter puts
  // off reading it until the module's default is used.
  get default() {
    return mockAndroid;
  },
}));

test('a second alert waits until the first is answered', () => {
  const retry = jest.fn(() => alert('Still no network'));
  alert('Redeemed');
  alert('Network error', '', [{ text: 'OK' }, { text: 'Retry', onPress: retry }]);
  alert('Rate us');

  expect(shown()).toBe('Redeemed');
  mockAndroid.press('OK');
  // The second and third alerts were raised while the first was open, and they come up in the
  // order they were raised.
  expect(shown()).toBe('Network error');
  mockAndroid.press('Retry');
  expect(retry).toHaveBeenCalledTimes(1);
  expect(shown()).toBe('Rate us');
  mockAndroid.press('OK');
  expect(shown()).toBe('Still no network');
  mockAndroid.press('OK');
  expect(shown()).toBeUndefined();
});

test.each([
  ['comes while the app is in the background', ['leave', 'alert']],
  ['is left open', ['alert', 'leave']],
  ['outlives its activity', ['alert', 'leave', 'recreate']],
])('an alert that %s is there at the return, and bars no later one', (_, steps) => {
  const book = jest.fn();
  const act: Record<string, () => void> = {
    alert: () => alert('Book again?', '', [{ text: 'No' }, { text: 'Yes', onPress: book }]),
    leave: () => moveApp('background'),
    recreate: mockAndroid.recreateActivity,
  };
  // Only the last case recreates the activity; in the first, the alert is raised when nothing can
  // be shown.
  steps.forEach((step) => act[step]?.());
  alert('Network error');
  moveApp('active');

  expect(book).not.toHaveBeenCalled();
  // Getting through to book shows that the dialog on screen is one whose buttons are heard, even
  // after the activity was recreated.
  mockAndroid.press('Yes');
  expect(book).toHaveBeenCalledTimes(1);
  mockAndroid.press('OK');
  expect(shown()).toBeUndefined();
});
