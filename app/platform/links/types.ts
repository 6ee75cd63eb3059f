export interface Links {
  /** Hands the address to the system as it is, so check one that comes from outside first. Rejects when no app takes it. */
  open(url: string): Promise<void>;
  /** For an address that the app itself claims, which `open` would bring straight back on Android. */
  openInBrowser(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /**
   * Reports the link that started the app, and every later one. Answers its remover. The first is reported again after
   * a `restart` unless the listener has answered true: it has been opened for good.
   */
  onOpened(listener: (url: string) => Promise<boolean>): () => void;
}
