import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** A Lottie document. */
  source: object;
  loop?: boolean;
  /** Without it the first frame stands still; it may be switched on later. */
  autoPlay?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** Must give the size. */
  style?: StyleProp<ViewStyle>;
  onFinish?: () => void;
}
