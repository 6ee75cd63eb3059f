const LINK = 'tavo://tavo/activity/501';

const mockStored = new Map<string, string>();
jest.mock('@/platform/storage', () => ({
  storage: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, value: string) => void mockStored.set(key, value),
    remove: async (key: string) => void mockStored.delete(key),
  },
}));
jest.mock('expo', () => ({ reloadAppAsync: async () => {} }));

const rest = () => new Promise((resolve) => setTimeout(resolve));

/** One run of the app's JavaScript; the system names the same link in each. Answers whether that was reported. */
async function run({ opens, restarts }: { opens: boolean; restarts: boolean }): Promise<boolean> {
  jest.resetModules();
  const load = <Module extends object>(name: string) => jest.requireActual<Module>(name);
  const { Linking } = load<typeof import('react-native')>('react-native');
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(LINK);
  const follow = jest.fn(async () => opens);
  load<typeof import('@/platform/links')>('@/platform/links').links.onOpened(follow);
  await rest();
  if (restarts) load<typeof import('@/platform/restart')>('@/platform/restart').restart();
  await rest();
  return follow.mock.calls.length > 0;
}

test('the link that started the app is reported until it was opened, and again at the next cold start', async () => {
  expect(await run({ opens: false, restarts: true })).toBe(true);
  expect(await run({ opens: true, restarts: true })).toBe(true);
  expect(await run({ opens: true, restarts: true })).toBe(false);
  expect(await run({ opens: true, restarts: false })).toBe(false);
  expect(await run({ opens: true, restarts: false })).toBe(true);
});
