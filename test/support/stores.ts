// For tests of stores and services: each test gets fresh stores, an empty device and a fresh local server.
import { i18n } from '@/i18n';
import { ConfigStore, DataStore, UserStore } from '@/stores';
import { startStores } from '@/stores/start';
import { forgetEverything } from '@/stores/support/state';
import { deviceRecord } from '@/stores/user/deviceRecord';

import type { Backend } from '../../server';
import { deviceKeys, type Family } from './family';

export const { backend } = globalThis as unknown as { backend: Backend };

export const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

export async function until(condition: () => unknown, limitMs = 10_000): Promise<void> {
  for (const end = Date.now() + limitMs; !condition(); await pause(5)) {
    if (Date.now() > end) throw new Error(`Waited in vain for ${condition}`);
  }
}

/** A reply that stays out until the test lets it go: `backend.script(route, { delay: gate.closed })`. */
export function gate() {
  let open = () => {};
  const closed = new Promise<void>((resolve) => (open = resolve));
  return { closed, open };
}

/** What the app asked of a device facility, such as "alert". */
export const asked = (facility: string) => window.deviceLog.filter((entry) => entry.facility === facility);

let stopStores = () => {};
let opening: jest.SpyInstance;

/** A start may ask more than once, and the store's loader ends with the first reply. */
const awaitsConfiguration = () =>
  opening.mock.calls.some(([, address], index) => {
    const { readyState, DONE, UNSENT } = opening.mock.contexts[index] as XMLHttpRequest;
    return String(address).includes('/app_configurations') && readyState !== DONE && readyState !== UNSENT;
  });

/** Starts the stores as the app does, on the device as it is, and waits until they are at rest. */
export async function restartApp(): Promise<void> {
  stopStores();
  forgetEverything();
  stopStores = startStores();
  await until(() => UserStore.initialized);
  await DataStore.getTenants();
  await until(() => !ConfigStore.loadingConfigurations && !awaitsConfiguration());
}

export function startApp(family: Family = {}): Promise<void> {
  for (const [key, value] of Object.entries(deviceKeys(backend, family))) localStorage.setItem(key, value);
  return restartApp();
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  opening = jest.spyOn(XMLHttpRequest.prototype, 'open').mockClear();
  // An aborted request may have left already, and would change this test's world.
  await backend.drain();
  backend.reset();
  await deviceRecord.clearAll();
  localStorage.clear();
  window.deviceLog = [];
  window.deviceSetup = {};
  i18n.locale = 'en';
});

afterEach(async () => {
  stopStores();
  forgetEverything();
  // A request still open would end in the next test, or be logged after the last, which fails the run.
  for (const request of opening.mock.contexts) (request as XMLHttpRequest).abort();
  jest.useRealTimers();
  await pause(0);
  expect(backend.faults).toEqual([]);
});
