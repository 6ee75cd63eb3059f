import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** A Lottie document. */
  source: object;
  /** It stands still and costs no frames. */
  paused?: boolean;
  /** Must give the size. */
  style?: StyleProp<ViewStyle>;
}
