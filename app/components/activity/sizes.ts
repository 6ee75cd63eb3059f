import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { device } from '@/platform/device';
import { Constants } from '@/theme';

export const MEDIA_HEIGHT = (Constants.width / 375) * 230;

const BAR_HEIGHT = device.os === 'ios' && device.hasNotch ? 88 : 64;
const TOUCH_TARGET = 44;

/** The bar over a detail screen. It grows where a tall status bar would leave its buttons too little room. */
export function useFadingBar() {
  const { top } = useSafeAreaInsets();
  return { top, height: Math.max(BAR_HEIGHT, top + TOUCH_TARGET) };
}
