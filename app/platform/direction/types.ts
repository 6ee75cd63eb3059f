export interface Direction {
  /** The direction of this run; it never changes while the app runs. */
  isRTL: boolean;
  /** Sets the direction of the next start. */
  force(rtl: boolean): void;
}
