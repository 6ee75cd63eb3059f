import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  /** Phones keep what they have played in a cache. */
  url: string;
  /** Going from paused to playing after the end starts anew. */
  paused?: boolean;
  muted?: boolean;
  loop?: boolean;
  /** "cover" by default. */
  fit?: 'cover' | 'contain';
  /** The system's controls. Without them taps go through to what holds the video. */
  controls?: boolean;
  /** Must give the size. */
  style?: StyleProp<ViewStyle>;
  onEnd?: () => void;
}
