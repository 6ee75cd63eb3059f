export interface Push {
  /** Starts the push service; `onOpened` runs whenever a notification is opened. Answers its remover. */
  start(onOpened: () => void): () => void;
  /** Asks for the permission alone; false too in a build without messaging. */
  requestPermission(): Promise<boolean>;
  /** Asks for the permission and answers the messaging token; null when refused, or in a build without messaging. */
  requestToken(): Promise<string | null>;
}
