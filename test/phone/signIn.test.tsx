import { signIn } from '@/platform/signIn';

/** Like Google's on Android: it asks for an account only while it has none. */
const mockKit = {
  chosen: ['refused@example.test', 'other@example.test'],
  account: undefined as string | undefined,
  configure() {},
  async signOut() {
    mockKit.account = undefined;
  },
  async signIn() {
    mockKit.account ??= mockKit.chosen.shift();
    return { data: { idToken: 'token', user: { email: mockKit.account } } };
  },
};
jest.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: mockKit }));
jest.mock('@/platform/vendors', () => ({ vendorKit: (_: string, load: (ids: object) => unknown) => () => load({}) }));

test('after an account that the server refused, Google asks again', async () => {
  expect((await signIn.google())?.email).toBe('refused@example.test');
  expect((await signIn.google())?.email).toBe('other@example.test');
});
