export interface Brightness {
  /** Full brightness, so that a ticket's code can be scanned. Answers what puts it back: fit for an effect. */
  forceFull(): () => void;
}
