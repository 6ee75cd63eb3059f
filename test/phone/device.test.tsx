/*
 * Checks the window size taken at a start in landscape, and the audio mode that playing a sound
 * asks for.
 */
import { setAudioModeAsync } from 'expo-audio';
import { Dimensions } from 'react-native';

import { playSound } from '@/platform/sound';

jest.mock('expo-audio', () => ({
  setAudioModeAsync: jest.fn(async () => {}),
  createAudioPlayer: () => ({ play() {} }),
}));

test('started while the phone lies on its side, the app is as wide as an upright phone', () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 812, height: 375, scale: 3, fontScale: 1 });
  // The actual module is loaded only after the spy is in place, so even what it reads while
  // loading is 812 by 375.
  const { device } = jest.requireActual<typeof import('@/platform/device')>('@/platform/device');
  expect(device.window).toEqual({ width: 375, height: 812 });
});

test('a sound leaves the family’s own music on', () => {
  playSound(1);
  expect(setAudioModeAsync).toHaveBeenCalledWith(expect.objectContaining({ interruptionMode: 'mixWithOthers' }));
});
