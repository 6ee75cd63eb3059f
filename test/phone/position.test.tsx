import * as Location from 'expo-location';

import { position } from '@/platform/position';
import { moveApp } from '@test/appState';

jest.mock('expo-location', () => ({
  Accuracy: {},
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  getLastKnownPositionAsync: jest.fn(async () => null),
  getCurrentPositionAsync: () => new Promise(() => {}),
}));

const permission = (status: string) =>
  (Location.getForegroundPermissionsAsync as jest.Mock).mockResolvedValue({ status, granted: status === 'granted' });

beforeEach(() => void jest.useFakeTimers().clearAllMocks());
afterEach(() => void jest.useRealTimers());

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
    expect(settled).toHaveBeenCalledWith(undefined);
    expect(Location.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(prompts);
  },
);

test.each([true, false])(
  'a question that the phone drops as it is locked ends at the return, with the permission of then: %p',
  async (granted) => {
    permission('undetermined');
    // It answers nobody, or only the last who asked.
    (Location.requestForegroundPermissionsAsync as jest.Mock).mockReturnValue(new Promise(() => {}));
    const settled = jest.fn();
    void position.rough().then(settled);
    void position.rough().then(settled);
    await jest.advanceTimersByTimeAsync(0);
    expect(Location.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);

    // As under the question about tracking.
    moveApp('inactive');
    moveApp('active');
    await jest.advanceTimersByTimeAsync(5000);
    expect(settled).not.toHaveBeenCalled();

    if (granted) permission('granted');
    for (const state of ['inactive', 'background', 'inactive', 'active'] as const) moveApp(state);
    await jest.advanceTimersByTimeAsync(2000);
    expect(settled).toHaveBeenCalledTimes(2);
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
  await jest.advanceTimersByTimeAsync(0);
  expect(Location.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

test('"Near me" asks only while the position isn’t allowed', async () => {
  permission('granted');
  void position.current().catch(() => {});
  await jest.advanceTimersByTimeAsync(20_000);
  expect(Location.requestForegroundPermissionsAsync).not.toHaveBeenCalled();
});
