// For tests that use the whole app with the phone's own platform files, against a local server.
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import type { AxiosAdapter } from 'axios';
import { createElement } from 'react';
import { Alert, I18nManager } from 'react-native';

import { App } from '@/App';
import { ar } from '@/i18n/ar';
import { en } from '@/i18n/en';
import { navigationRef } from '@/services/navigation';
import { isRecord } from '@/rules/records';
import { forgetEverything } from '@/stores/support/state';
import { settings } from '@/theme/settings';

import type { Backend } from '../../server';
import { deviceKeys, type Family } from './family';
import { nativeFaults } from './nativeFaults';

const { machine } = globalThis as unknown as { machine: { fetch: typeof fetch; startBackend(): Promise<Backend> } };

/** Generous, because a screen's first opening compiles it. What goes wrong ends the wait at once. */
const PATIENCE_MS = 120_000;

let backend: Backend;
let faults: string[] = [];
let openRequests = 0;

// The server's port is known only after the app has read its settings, so addresses are translated both ways.
const onServer = (address: string) => address.replace(settings.apiUrl, backend.url);
const inApp = (text: string) => text.replaceAll(backend.url, settings.apiUrl);

function ask(address: string, method: string, headers: Record<string, string>, body?: string) {
  // A kept connection would time out unnoticed while a long render holds up this process, and break the next request.
  const reply = machine.fetch(onServer(address), { method, headers: { ...headers, connection: 'close' }, body });
  reply.catch((error: Error) => faults.push(`${method} ${address}: ${error.cause}`));
  return reply;
}

const mockNetwork: AxiosAdapter = async (config) => {
  const { url = '', method = 'get', data: body } = config;
  const headers = config.headers.toJSON(true) as Record<string, string>;
  openRequests += 1;
  try {
    const reply = await ask(url, method.toUpperCase(), headers, body);
    return { config, status: reply.status, statusText: '', headers: {}, data: inApp(await reply.text()) };
  } finally {
    openRequests -= 1;
  }
};

jest.mock('axios', () => {
  const axios = jest.requireActual<typeof import('axios')>('axios');
  const adapter: AxiosAdapter = (config) => mockNetwork(config);
  return { ...axios, create: (defaults: object) => axios.create({ ...defaults, adapter }) };
});

jest.mock('@/services/log', () => ({
  ...jest.requireActual('@/services/log'),
  log: (text: string, error: unknown) => /^Screen load/.test(text) && console.error(text, error),
}));

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

function expectNoFaults() {
  const drawn = [screen.toJSON() ?? []].flat().flatMap((node) => nativeFaults(node));
  expect([...faults, ...backend.faults, ...drawn]).toEqual([]);
}

/** What `find` returns, as soon as it doesn't throw. */
export async function eventually<Found>(find: () => Found): Promise<Found> {
  for (const end = Date.now() + PATIENCE_MS; ; await pause(50)) {
    expectNoFaults();
    try {
      return find();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
  }
}

function translations(english: string, from: unknown = en, to: unknown = ar): string[] {
  if (typeof from === 'string') return from.trim() === english && typeof to === 'string' ? [to] : [];
  if (!isRecord(from) || !isRecord(to)) return [];
  return Object.keys(from).flatMap((key) => translations(english, from[key] ?? null, to[key] ?? null));
}

/** An English text of the app, or what stands in its place in Arabic. */
function named(name: string | RegExp): RegExp {
  if (typeof name !== 'string') return name;
  const texts = [name, ...(I18nManager.isRTL ? translations(name) : [])];
  return new RegExp(`^(${texts.map((text) => text.trim().replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')).join('|')})$`);
}

const last = <Item>(items: Item[]) => items[items.length - 1] as Item;
const control = (name: string | RegExp, role: string) =>
  eventually(() => last(screen.getAllByRole(role, { name: named(name), disabled: false, busy: false })));
const field = (name: string | RegExp) =>
  eventually(() => {
    const inputs = screen.getAllByLabelText(named(name)).filter(({ type }) => String(type) === 'TextInput');
    expect(inputs).not.toHaveLength(0);
    return last(inputs);
  });

export const phone = {
  async start(family: Family, prepare?: (backend: Backend) => void) {
    prepare?.(backend);
    const keys = deviceKeys(backend, { locale: I18nManager.isRTL ? 'ar' : 'en', ...family });
    await AsyncStorage.multiSet(Object.entries(keys));
    render(createElement(App));
    await eventually(() => expect(navigationRef.isReady()).toBe(true));
    await eventually(() => expect(screen.queryByTestId('start-animation')).toBeNull());
    return backend;
  },
  askServer: async (path: string): Promise<unknown> =>
    JSON.parse(inApp(await (await ask(settings.apiUrl + path, 'GET', {})).text())),
  awaitsReply: () => openRequests > 0,
  reaches: (route: string) => eventually(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route)),
  sees: (text: string | RegExp) => eventually(() => screen.getAllByText(named(text))),
  tap: async (name: string | RegExp, role = 'button') => fireEvent.press(await control(name, role)),
  type: async (name: string | RegExp, text: string) => fireEvent.changeText(await field(name), text),
  submit: async (name: string | RegExp) => fireEvent(await field(name), 'submitEditing', { nativeEvent: {} }),

  async answerAlert(answer: string) {
    const button = await eventually(() => {
      const found = jest.mocked(Alert.alert).mock.lastCall?.[2]?.find(({ text = '' }) => named(answer).test(text));
      expect(found).toBeDefined();
      return found;
    });
    jest.mocked(Alert.alert).mockClear();
    act(() => void button?.onPress?.());
  },

  /** Sends the form of the page in the web view, which reports where that leads as it starts and as it ends. */
  async sendPage(form: string) {
    const page = await eventually(() => screen.getByTestId('web-view'));
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    const { url } = await ask(page.props.source.uri, 'POST', headers, form);
    const report = page.props.onNavigationStateChange;
    for (const loading of [true, false]) act(() => report({ url: inApp(url), loading }));
  },
};

beforeAll(async () => {
  backend = await machine.startBackend();
}, PATIENCE_MS);

beforeEach(async () => {
  // Replies and timers come when they come, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  faults = [];
  backend.reset();
  await AsyncStorage.clear();
  jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  jest.spyOn(console, 'info').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation((...parts) => {
    faults.push(parts.map((part) => (part instanceof Error ? part.stack : String(part))).join(' '));
  });
});

afterEach(async () => {
  cleanup();
  // A delayed save or search must not land in the next test.
  await pause(1000);
  forgetEverything();
}, PATIENCE_MS);

afterAll(() => backend.close());
