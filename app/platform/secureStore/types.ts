/**
 * The keychain or keystore. Keys hold letters, digits, ".", "-" and "_" only. Requests are applied in the order given.
 * On iOS the values outlive the app.
 */
export interface SecureStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}
