export interface Direction {
  /** The direction of this run; it never changes while the app runs. */
  isRTL: boolean;
  /** The `textAlign` of the start and the end edge: phones mirror "left" and "right" by themselves, browsers don't. */
  textStart: 'left' | 'right';
  textEnd: 'left' | 'right';
  /** Sets the direction of the next start. */
  force(rtl: boolean): void;
}
