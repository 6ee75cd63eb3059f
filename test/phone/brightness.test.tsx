/*
 * Follows the screen's level while a ticket opens, closes and opens again, against a mocked
 * brightness module that keeps the level in one shared object.
 */
import { brightness } from '@/platform/brightness';
import { device as mockDevice } from '@/platform/device';

const mockSystem = 0.4;
const mockScreen = { level: mockSystem };

// On Android as under adaptive brightness, where most phones lack the setting that is read.
jest.mock('expo-brightness', () => ({
  getBrightnessAsync: async () => {
    if (mockDevice.os === 'android') throw new Error('screen_auto_brightness_adj');
    return mockScreen.level;
  },
  setBrightnessAsync: async (level: number) => void (mockScreen.level = level),
  restoreSystemBrightnessAsync: async () => void (mockScreen.level = mockSystem),
}));

test('an open ticket is at full brightness, and a closed one leaves the screen as it was', async () => {
  // A timer of no delay fires after the promise steps already queued, so the asynchronous
  // brightness calls have finished by then.
  const rest = () => new Promise((resolve) => setTimeout(resolve));
  const close = brightness.forceFull();
  await rest();
  expect(mockScreen.level).toBe(1);

  close();
  // Reopened before the first closing has run its course: the late restore must not win over the
  // new ticket's full brightness.
  const closeAgain = brightness.forceFull();
  await rest();
  expect(mockScreen.level).toBe(1);
  closeAgain();
  await rest();
  expect(mockScreen.level).toBe(mockSystem);
});
