import type { StyleProp, ViewStyle } from 'react-native';

/** A film without controls: taps go through to what holds it. */
export interface VideoProps {
  /** Phones keep what they have played in a cache. */
  url: string;
  /** Going from paused to playing after the end starts anew. */
  paused?: boolean;
  muted?: boolean;
  loop?: boolean;
  /** "cover" by default. */
  fit?: 'cover' | 'contain';
  /** Must give the size. */
  style?: StyleProp<ViewStyle>;
  onEnd?: () => void;
}
