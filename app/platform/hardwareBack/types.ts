export interface HardwareBack {
  /** The handler added last is asked first; by answering true it keeps the press from the others. Answers its remover. */
  listen(handler: () => boolean): () => void;
}
