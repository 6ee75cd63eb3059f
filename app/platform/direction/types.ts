import type { ViewProps } from 'react-native';

export type DirectedProps = ViewProps & { isRTL: boolean };

export interface Direction {
  /** The direction of this run; it never changes while the app runs. */
  isRTL: boolean;
  /** The `textAlign` of the start and the end edge: phones mirror "left" and "right" by the layout around a text. */
  textStart: 'left' | 'right';
  textEnd: 'left' | 'right';
  /** Sets the direction of the next start. */
  force(rtl: boolean): void;
}
