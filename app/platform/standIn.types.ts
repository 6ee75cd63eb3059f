// What tests and the browser's stand-ins share. No imports, so that journeys can use it without the app.

/** One thing that the app asked of the device, such as `{ facility: 'links', action: 'open', url }`. */
export interface DeviceLogEntry {
  facility: string;
  action: string;
  [detail: string]: unknown;
}

/** How the stand-ins behave. Set before the page loads; all but `os` and `notch` may also change later. */
export interface DeviceSetup {
  /** "android" unless said here or as `?os=ios` in the address. */
  os?: 'android' | 'ios';
  notch?: boolean;
  /** The link that started the app; `?link=…` in the address does the same. */
  initialLink?: string;
  /** Schemes of other apps that count as installed, such as "whatsapp". */
  installedApps?: string[];
  /** Null: push messages are refused. */
  pushToken?: string | null;
  /** Replaces the browser's own geolocation. "unknown": it is permitted, and the phone finds none. */
  position?: { latitude: number; longitude: number } | 'denied' | 'unknown';
  /** The tracking permission on iOS before any prompt; "undetermined" by default. */
  tracking?: 'undetermined' | 'granted' | 'denied' | 'unavailable';
  /** The answer to the tracking prompt; "granted" by default. */
  trackingAnswer?: 'granted' | 'denied';
  /** The over-the-air update that is running. */
  update?: { appVersion: string; label: string };
  /** Answers a provider's sign-in without its dialog. */
  signIn?: 'first' | 'second' | 'cancel' | 'fail';
  /** Answers the Apple Pay sheet without showing it. */
  applePay?: 'approve' | 'cancel';
  /** The store has no review sheet inside the app. */
  storeReview?: 'unavailable';
  share?: 'shared' | 'dismissed';
  calendar?: 'granted' | 'denied';
}

/** What a person would do with the phone itself. */
export interface DeviceControls {
  openLink(url: string): void;
  /** Answers whether the app handled the press. */
  pressBack(): boolean;
  openNotification(): void;
  /** For tests without a page: presses a button of the newest alert that has it. */
  pressAlertButton(text: string): void;
}

declare global {
  interface Window {
    deviceLog: DeviceLogEntry[];
    deviceSetup?: DeviceSetup;
    deviceControls: DeviceControls;
  }
}
