export interface Network {
  /** Reports each change of the connection. Answers its remover. */
  onChange(listener: (isConnected: boolean) => void): () => void;
}
