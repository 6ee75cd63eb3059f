import { device } from '@/platform/device';

interface Config {
  title: string;
  buttonPositive?: string;
  buttonNegative?: string;
}
type Report = (action: string, button?: number) => void;

const POSITIVE = -1;
const NEGATIVE = -2;

/** Android with React Native's dialog module: one dialog, and none in the background. */
const mockAndroid = {
  state: 'active',
  listeners: [] as ((state: string) => void)[],
  dialog: undefined as { config: Config; report?: Report } | undefined,

  // Outside the active state the call is lost without any report, so the caller gets no sign of
  // it. A dialog that is already open is replaced, and its owner hears 'dismissed' after the new
  // one is in place.
  showAlert(config: Config, _onError: unknown, report: Report) {
    if (mockAndroid.state !== 'active') return;
    const wiped = mockAndroid.dialog;
    mockAndroid.dialog = { config, report };
    wiped?.report?.('dismissed');
  },
  turn(state: string) {
    mockAndroid.state = state;
    mockAndroid.listeners.forEach((listener) => listener(state));
  },
  /** The new activity draws the old one's dialog, whose buttons nobody hears. */
  recreateActivity() {
    const { dialog } = mockAndroid;
    // The copy has no report, so a later press on it closes the dialog and reaches no handler.
    mockAndroid.dialog = dialog && { config: dialog.config };
    dialog?.report?.('dismissed');
  },
  press(text: string) {
    const { config, report } = mockAndroid.dialog ?? {};
    expect([config?.buttonPositive, config?.buttonNegative]).toContain(text);
    // Cleared before the report, because the report may show the next alert at once. Otherwise
    // that alert would find the answered dialog still open and send it a 'dismissed' too.
    mockAndroid.dialog = undefined;
    report?.('buttonClicked', text === config?.buttonPositive ? POSITIVE : NEGATIVE);
  },
};
const shown = () => mockAndroid.dialog?.config.title;

jest.mock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  __esModule: true,
  default: {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: POSITIVE,
      buttonNegative: NEGATIVE,
    }),
    // The wrapper looks up mockAndroid when an alert is shown, not when the mock is set up.
    showAlert: (...given: Parameters<typeof mockAndroid.showAlert>) => mockAndroid.showAlert(...given),
  },
}));
jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: {
    get currentState() {
      return mockAndroid.state;
    },
    addEventListener: (_: string, listener: (state: string) => void) => mockAndroid.listeners.push(listener),
  },
}));

// Only now, since it listens to the app's state from the first.
const { alert } = jest.requireActual<typeof import('@/platform/alert')>('@/platform/alert');

// iOS lays its alerts over each other by itself.
const onAndroid = device.os === 'android' ? test : test.skip;

onAndroid('a second alert waits until the first is answered', () => {
  // This alert is raised from within a button's handler while 'Rate us' is already waiting, so it
  // must come after that one.
  const retry = jest.fn(() => alert('Still no network'));
  alert('Redeemed');
  alert('Network error', '', [{ text: 'OK' }, { text: 'Retry', onPress: retry }]);
  alert('Rate us');

  expect(shown()).toBe('Redeemed');
  mockAndroid.press('OK');
  expect(shown()).toBe('Network error');
  mockAndroid.press('Retry');
  expect(retry).toHaveBeenCalledTimes(1);
  expect(shown()).toBe('Rate us');
  mockAndroid.press('OK');
  expect(shown()).toBe('Still no network');
  mockAndroid.press('OK');
  expect(shown()).toBeUndefined();
});

onAndroid.each([
  ['comes while the app is in the background', ['leave', 'alert']],
  ['is left open', ['alert', 'leave']],
  ['outlives its activity', ['alert', 'leave', 'recreate']],
])('an alert that %s is there at the return, and bars no later one', (_, steps) => {
  const book = jest.fn();
  const act: Record<string, () => void> = {
    alert: () => alert('Book again?', '', [{ text: 'No' }, { text: 'Yes', onPress: book }]),
    leave: () => mockAndroid.turn('background'),
    recreate: mockAndroid.recreateActivity,
  };
  steps.forEach((step) => act[step]?.());
  // By now each case has left the app in the background, so this alert cannot be shown yet and has
  // to wait behind the first.
  alert('Network error');
  mockAndroid.turn('active');

  // A dialog that was wiped or lost with its activity reports 'dismissed', which must not count as
  // a Yes.
  expect(book).not.toHaveBeenCalled();
  // After a recreated activity the dialog left over has no report, so book can run only if the
  // alert was shown afresh on the return.
  mockAndroid.press('Yes');
  expect(book).toHaveBeenCalledTimes(1);
  mockAndroid.press('OK');
  expect(shown()).toBeUndefined();
});
