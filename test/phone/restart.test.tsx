/**
 * Checks which opened links are reported to the app over restarts, cold starts and new windows.
 * Each run loads the modules afresh, while mockStored and mockLastLink stay outside them and play
 * the phone's memory. What one run leaves there decides what the next one reports, so the runs
 * within a test depend on their order.
 */
const mockStored = new Map<string, string>();
jest.mock('@/platform/storage', () => ({
  storage: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, value: string) => void mockStored.set(key, value),
    remove: async (key: string) => void mockStored.delete(key),
  },
}));
/** What the phone was asked to open last, heard or not. */
let mockLastLink: string | null = null;
jest.mock('expo-linking', () => ({
  getLinkingURL: () => mockLastLink,
  clearInitialURL: () => (mockLastLink = null),
}));
jest.mock('expo', () => ({ reloadAppAsync: async () => {}, requireNativeModule: () => ({}) }));

const rest = () => new Promise((resolve) => setTimeout(resolve));

/** One run of the app's JavaScript. The system names the same first link in each. Answers what is reported. */
async function run({ opens, restarts, meanwhile }: { opens: boolean; restarts?: boolean; meanwhile?: string }) {
  // Forgets all module state, as a reload of the JavaScript does. Modules have to be loaded after
  // this, or they would belong to the run before.
  jest.resetModules();
  const load = <Module extends object>(name: string) => jest.requireActual<Module>(name);
  const { Linking } = load<typeof import('react-native')>('react-native');
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('first');
  const follow = jest.fn(async (_url: string) => opens);
  load<typeof import('@/platform/links')>('@/platform/links').links.onOpened(follow);
  await rest();
  if (meanwhile) {
    mockLastLink = meanwhile;
    // Calls the handler that was registered last, as the system does when a link arrives while the
    // app runs. The link is also the phone's last one, so mockLastLink is set first.
    jest.mocked(Linking.addEventListener).mock.lastCall?.[1]({ url: meanwhile });
  }
  await rest();
  if (restarts) load<typeof import('@/platform/restart')>('@/platform/restart').restart();
  await rest();
  return follow.mock.calls.flat();
}

test('a link is reported again after each restart until it was opened, and at the next cold start', async () => {
  // 'first' isn't opened, so the restart brings it back; once opened, the next restart reports
  // nothing. 'second' arrives in that run and isn't opened, so it returns after the restart. The
  // fifth run ends without a restart, which makes the sixth a cold start, where the system's first
  // link counts again.
  expect(await run({ opens: false, restarts: true })).toEqual(['first']);
  expect(await run({ opens: true, restarts: true })).toEqual(['first']);
  expect(await run({ opens: true, restarts: true })).toEqual([]);
  expect(await run({ opens: false, restarts: true, meanwhile: 'second' })).toEqual(['second']);
  expect(await run({ opens: true })).toEqual(['second']);
  expect(await run({ opens: true })).toEqual(['first']);
});

test('a link that nobody heard is the first one; one that was heard is never the first again', async () => {
  mockStored.clear();
  mockLastLink = 'pushed';
  // The system still names 'first', but a link that the phone was asked for and nobody heard goes
  // before it.
  expect(await run({ opens: true })).toEqual(['pushed']);
  mockLastLink = null;
  expect(await run({ opens: true, meanwhile: 'second' })).toEqual(['first', 'second']);
  // Hearing 'second' has also cleared it from the phone's memory, so a later run can't take it for
  // an unheard link.
  expect(mockLastLink).toBeNull();
});

test('a window that is made anew opens the link that it was made for, once', async () => {
  mockStored.clear();
  mockLastLink = 'pushed';
  await run({ opens: true });
  // Nothing has reset the modules since that run, so this is the same links module with what it
  // remembers. Only the window is new.
  const { links } = jest.requireActual<typeof import('@/platform/links')>('@/platform/links');
  const follow = jest.fn(async () => true);
  const makeWindow = () => (links.onOpened(follow), rest());
  await makeWindow();
  expect(follow).not.toHaveBeenCalled();
  mockLastLink = 'next';
  // Of two windows made after 'next', only the first may report it.
  await makeWindow();
  await makeWindow();
  expect(follow.mock.calls).toEqual([['next']]);
});
