export interface Device {
  os: 'android' | 'ios';
  /** The major version of the system. */
  osVersion: number;
  brand: string;
  /** A notch or a dynamic island. */
  hasNotch: boolean;
  statusBarHeight: number;
  /** The window in layout points, measured once at the start. */
  window: { width: number; height: number };
  /** The id under which the server knows this phone. */
  id(): Promise<string>;
}
