/*
 * Checks when the phone is asked for its position and for notifications, and that a caller is
 * never left waiting for an answer that won't come. Location and Firebase are mocked, timers are
 * fake, and moveApp plays the phone's changes of state. A test sets the permission first, then
 * asks, then moves time or the app, since the code under test reads the permission again after a
 * return.
 */
import * as Location from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';

import { position } from '@/platform/position';
import { push } from '@/platform/push';
import { moveApp } from '@test/appState';

jest.mock('expo-location', () => ({
  Accuracy: {},
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  getLastKnownPositionAsync: jest.fn(async () => null),
  // This never settles, as when no fix can be had, so whatever waits for it must have a time limit
  // of its own.
  getCurrentPositionAsync: () => new Promise(() => {}),
  hasServicesEnabledAsync: jest.fn(async () => true),
}));

const mockAskIOS = jest.fn(async () => 1);
const mockFirebase = { getMessaging() {}, requestPermission: mockAskIOS, AuthorizationStatus: { AUTHORIZED: 1 } };
jest.mock('@/platform/vendors', () => ({
  vendorKit: (name: string) => async () => (name === 'firebase' ? mockFirebase : null),
}));

/**
 * The value stays until it is set again. clearAllMocks forgets calls but not answers, so a test
 * that relies on a permission sets it itself.
 */
const permission = (status: string) =>
  (Location.getForegroundPermissionsAsync as jest.Mock).mockResolvedValue({ status, granted: status === 'granted' });

beforeEach(() => void jest.useFakeTimers().clearAllMocks());
afterEach(async () => {
  // The next question waits for a moment.
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
});

test.each([
  ['granted', 0],
  ['denied', 0],
  ['undetermined', 1],
])(
  'indoors, with the permission %s, a home waits two seconds at most and prompts %i times',
  async (status, prompts) => {
    permission(status);
    const settled = jest.fn();
    void position.rough().then(settled);
    await jest.advanceTimersByTimeAsync(2000);
    // With no last known position and no current one, the wait ends with undefined instead of an
    // error, so a home can go on without a place.
    expect(settled).toHaveBeenCalledWith(undefined);
    expect(Location.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(prompts);
  },
);

test.each([true, false])(
  'a question that the phone drops as it is locked ends at the return, with the permission of then: %p',
  async (granted) => {
    permission('undetermined');
    // It answers nobody, or only the last who asked.
    (Location.requestForegroundPermissionsAsync as jest.Mock).mockReturnValueOnce(new Promise(() => {}));
    const settled = jest.fn();
    void position.rough().then(settled);
    // Two callers share one question: the prompt is counted once, but both must be settled at the
    // end.
    void position.rough().then(settled);
    await jest.advanceTimersByTimeAsync(0);
    expect(Location.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);

    // As under the question about tracking.
    moveApp('inactive');
    moveApp('active');
    await jest.advanceTimersByTimeAsync(5000);
    // Going from inactive to active without the background between them isn't a return, so the
    // question still counts as open.
    expect(settled).not.toHaveBeenCalled();

    if (granted) permission('granted');
    // This time the app passes through the background. The permission is then read again, and that
    // alone decides the outcome, as the prompt itself never answers.
    for (const state of ['inactive', 'background', 'inactive', 'active'] as const) moveApp(state);
    await jest.advanceTimersByTimeAsync(2000);
    expect(settled).toHaveBeenCalledTimes(2);
    // If the permission was granted meanwhile, both callers go on to the last known position,
    // hence 2; otherwise neither does.
    expect(Location.getLastKnownPositionAsync).toHaveBeenCalledTimes(granted ? 2 : 0);
  },
);

test('the question waits for the return from another one, since Android then answers neither', async () => {
  permission('undetermined');
  moveApp('background');
  void position.rough();
  await jest.advanceTimersByTimeAsync(5000);
  expect(Location.requestForegroundPermissionsAsync).not.toHaveBeenCalled();
  moveApp('active');
  // Advancing by 0 ms passes no time, but lets the promises that the return has set off run up to
  // the prompt.
  await jest.advanceTimersByTimeAsync(0);
  expect(Location.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

test('Android asks about notifications once the one about the position is answered, and iOS at once', async () => {
  // From API level 33 on, Android has a runtime permission for notifications; below it there would
  // be nothing to ask.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(33);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  const askAndroid = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  const isAndroid = Platform.OS === 'android';
  const notifications = isAndroid ? askAndroid : mockAskIOS;
  permission('undetermined');
  let answer = (_: object) => {};
  // The resolver is kept outside the promise, so the test decides when the question about the
  // position is answered.
  const question = new Promise<object>((resolve) => (answer = resolve));
  (Location.requestForegroundPermissionsAsync as jest.Mock).mockReturnValueOnce(question);
  void position.rough();
  await jest.advanceTimersByTimeAsync(0);
  const allowed = Promise.all([push.requestPermission(), push.requestPermission()]);
  await jest.advanceTimersByTimeAsync(5000);
  // On iOS both requests have already gone through to Firebase. On Android both wait, and after
  // the answer they share one prompt, so the counts are 0 and then 1, against 2 and 2.
  expect(notifications).toHaveBeenCalledTimes(isAndroid ? 0 : 2);

  answer({ granted: true });
  await jest.advanceTimersByTimeAsync(1000);
  expect(notifications).toHaveBeenCalledTimes(isAndroid ? 1 : 2);
  expect(await allowed).toEqual([true, true]);
});

test('a permission that iOS denies to every app, while its location services are off, is not missing', async () => {
  permission('denied');
  expect(await position.isAllowed()).toBe(false);
  // The services are off for this one check only. The same denied permission then counts as
  // allowed on iOS, while Android still reports it as missing.
  (Location.hasServicesEnabledAsync as jest.Mock).mockResolvedValueOnce(false);
  expect(await position.isAllowed()).toBe(Platform.OS === 'ios');
});

test('"Near me" asks only while the position isn’t allowed', async () => {
  permission('granted');
  // No position ever arrives here, so the request may fail at some point; the empty catch keeps
  // that from ending the test as an unhandled rejection.
  void position.current().catch(() => {});
  await jest.advanceTimersByTimeAsync(20_000);
  expect(Location.requestForegroundPermissionsAsync).not.toHaveBeenCalled();
});
