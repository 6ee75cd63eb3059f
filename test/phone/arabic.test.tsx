/*
 * Runs the shared main-road test with an Arabic text while the phone reports a right-to-left
 * layout.
 */
import { testMainRoad } from '@test/mainRoad';

jest.mock('react-native/Libraries/ReactNative/NativeI18nManager', () => ({
  __esModule: true,
  default: { getConstants: () => ({ isRTL: true, doLeftAndRightSwapInRTL: true }), allowRTL() {}, forceRTL() {} },
}));

testMainRoad('ضوء النجوم');
