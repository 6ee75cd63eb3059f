import * as Location from 'expo-location';

import { position } from '@/platform/position';

jest.mock('expo-location', () => ({
  Accuracy: {},
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  getLastKnownPositionAsync: async () => null,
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
