/** The key-value store on the device. Requests are applied in the order given. Not for secrets: see `secureStore`. */
export interface Storage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
}
