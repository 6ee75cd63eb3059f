export interface RunningUpdate {
  appVersion: string;
  label: string;
}

export interface Updates {
  /** The over-the-air update that is running; null while the app runs as it came from the store. */
  running(): RunningUpdate | null;
  /** Fetches an update, for the next start, whenever the app returns to the foreground. Answers its remover. */
  checkOnResume(): () => void;
}
