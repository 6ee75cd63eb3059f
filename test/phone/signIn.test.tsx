import { signIn } from '@/platform/signIn';

const mockKit = {
  chosen: [] as string[],
  account: undefined as string | undefined,
  configure() {},
  async signOut() {
    mockKit.account = undefined;
  },
  /** Like Google's on Android: it asks for an account only while it has none. */
  async signIn() {
    mockKit.account ??= mockKit.chosen.shift();
    return { data: { idToken: 'token', user: { email: mockKit.account } } };
  },
  /** Like Facebook's: it asks each time, and turns away any other account than the one that it has. */
  async logInWithPermissions() {
    const chosen = mockKit.chosen.shift();
    if (mockKit.account) throw new Error('Logged in as a different user');
    mockKit.account = chosen;
    return { isCancelled: false };
  },
};
jest.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: mockKit }));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK() {} },
  LoginManager: { ...mockKit, logOut: () => void mockKit.signOut() },
  AccessToken: { getCurrentAccessToken: async () => ({ userID: mockKit.account }) },
}));
jest.mock('@/platform/vendors', () => ({ vendorKit: (_: string, load: (ids: object) => unknown) => () => load({}) }));

test.each([
  ['Google', async () => (await signIn.google())?.email],
  ['Facebook', async () => (await signIn.facebook())?.userID],
])('after an account that the server refused, %s takes another one', async (_, logIn) => {
  Object.assign(mockKit, { chosen: ['refused', 'other'], account: undefined });
  expect([await logIn(), await logIn()]).toEqual(['refused', 'other']);
});
