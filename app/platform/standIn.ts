// The common ground of the browser's stand-ins: what they were asked, how they answer, and how tests drive them.
import type { DeviceControls, DeviceSetup } from './standIn.types';

/** Marks the keys of local storage that belong to the stand-in phone rather than to the app. */
export const DEVICE_KEY_PREFIX = 'device:';

/** What the stand-in phone remembers across restarts and sign-outs. */
export const deviceMemory = {
  get: (key: string) => localStorage.getItem(DEVICE_KEY_PREFIX + key),
  set: (key: string, value: string) => localStorage.setItem(DEVICE_KEY_PREFIX + key, value),
  remove: (key: string) => localStorage.removeItem(DEVICE_KEY_PREFIX + key),
};

window.deviceLog ??= [];

export function record(facility: string, action: string, details: object = {}): void {
  window.deviceLog.push({ ...details, facility, action });
}

export const setup = (): DeviceSetup => window.deviceSetup ?? {};

export const addressParameter = (name: string) => new URLSearchParams(window.location.search).get(name);

export function offerControls(controls: Partial<DeviceControls>): void {
  window.deviceControls = { ...window.deviceControls, ...controls };
}

/** The stores' tests run in jsdom, which can't load a page. */
export const isWithoutPage = navigator.userAgent.includes('jsdom');

/** Tests only read the record: nothing is opened or shown for them that they'd have to close again. */
export const isUnderTest = isWithoutPage || navigator.webdriver;

/** A test's traffic never leaves the machine. */
export const mayLoad = (url: string) => !isUnderTest || /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?(\/|$)/.test(url);
