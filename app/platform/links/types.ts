export interface Links {
  /** Hands any address to the system, so check one that comes from outside first. Rejects when no app takes it. */
  open(url: string): Promise<void>;
  /** For an address that the app itself claims, which `open` would bring straight back on Android. */
  openInBrowser(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /**
   * Reports the link that started the app, and every later one. Answers its remover. The listener answers whether it has
   * opened the link: one that still waits at a `restart` is reported again after it.
   */
  onOpened(listener: (url: string) => Promise<boolean>): () => void;
}
