/*
 * Tests WebPage on top of the JavaScript half of react-native-webview, with the native half played
 * by the helpers below. An address goes through follow() to the page's own handler, the library's
 * answer lands in mockAnswers, and load() then reports the outcome and updates shown. The tests
 * compare shown, the calls to Linking and the payment callbacks. Expectations differ by platform
 * where the two web views do.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Dimensions, Linking, Platform, StyleSheet, View, type ScaledSize } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { WebPage } from '@/components/html/WebPage';
import { device } from '@/platform/device';
import { PageAboveKeyboard } from '@/platform/keyboard';
import { moveApp } from '@test/appState';

const isAndroid = Platform.OS === 'android';
const PAY = 'https://pay.test/1';
const BANK = 'https://bank.test/by-text-message';

let shown: string | null = null;
let installed: string[] = [];
const mockAnswers = new Map<number, boolean>();
/**
 * Jest lets a mock's factory use outer variables only if their names begin with "mock", hence this
 * wrapper around follow().
 */
const mockFollow = (url: string) => follow(url);

// The library's own half in JavaScript runs here; this is the native one.
jest.mock('react-native-webview', () => jest.requireActual('react-native-webview'));
// The library gives its verdict on an address through this native call. It is kept under the lock
// of the request, where follow() looks it up.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (may: boolean, lock: number) => mockAnswers.set(lock, may) },
}));
// The factory is hoisted above the imports, so it has to require React and the platform by itself.
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => {
  const { Component, createElement } = jest.requireActual('react');
  const { OS } = jest.requireActual('react-native').Platform;
  return {
    __esModule: true,
    default: class NativePage extends Component {
      render() {
        return createElement('NativePage', this.props);
      }
    },
    Commands: {
      // With Apple Pay, iOS runs no scripts.
      injectJavaScript(_: unknown, script: string) {
        // The script gets a parameter named location, which hides any global one, so its
        // location.assign() ends in follow(). On iOS the script is dropped, and a page that relies
        // on one stays where it is.
        if (OS === 'android') new Function('location', script)({ assign: mockFollow });
      },
    },
  };
});
jest.mock('@/components/kit/Glyph', () => ({ Glyph: () => null }));
jest.mock('expo-constants', () => ({ expoConfig: { scheme: 'tavo' } }));

const page = () => screen.UNSAFE_getByType('NativePage' as never).props;
const report = (event: string, url: string) =>
  act(() => page()[event]({ nativeEvent: { url }, persist() {}, isDefaultPrevented: () => false }));

/**
 * Plays the native side's events for one load. After a failure shown is null, which differs from a
 * refused address: that one leaves shown as it was.
 */
function load(url: string, isReachable = true) {
  // Android reports a failed load as a finished one first.
  if (isReachable || isAndroid) report('onLoadingFinish', url);
  if (!isReachable) report('onLoadingError', url);
  shown = isReachable ? url : null;
}

/** The page goes to an address by itself. Without an answer at once, Android loads it. */
function follow(url: string) {
  // The answers aren't cleared between tests. A new random lock for every request keeps an old
  // answer from being taken for this one.
  const lockIdentifier = Math.random();
  page().onShouldStartLoadWithRequest({ nativeEvent: { url, lockIdentifier } });
  // An explicit false stops the load on both platforms. Only a missing answer falls back to the
  // platform: Android loads, iOS stays.
  if (mockAnswers.get(lockIdentifier) ?? isAndroid) load(url);
}

/**
 * Lets pending promise callbacks run, such as those after openURL has resolved or thrown, and the
 * renders that they cause.
 */
const settle = () => act(async () => {});

/**
 * PAY has loaded once when this returns. Tests about a first load that fails must render WebPage
 * themselves.
 */
function open(props: Partial<ComponentProps<typeof WebPage>> = {}) {
  render(<WebPage url={PAY} label="Page" {...props} />);
  load(PAY);
}

const payment = { onBreak: jest.fn(), onLost: jest.fn(), onUnopened: jest.fn() };

// Clearing the mocks forgets their calls but not their implementations. The list of installed apps
// is read at the time of the call, so a test may fill it after this has run.
beforeEach(() => {
  jest.clearAllMocks();
  // Of the links that the library refuses.
  jest.spyOn(console, 'warn').mockImplementation();
  [shown, installed] = [null, []];
  const takes = (url: string) => installed.some((scheme) => url.startsWith(`${scheme}:`));
  // No build can declare every bank's scheme, and the phone answers "no" for the others.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    if (!takes(url)) throw new Error(`Could not open URL '${url}'`);
  });
});

test("a payment's page opens the bank's own app and stays", async () => {
  installed = ['bank-app'];
  open({ payment });
  follow('bank-app://pay/1');
  await settle();
  expect(Linking.openURL).toHaveBeenCalledWith('bank-app://pay/1');
  // The link went to the bank's app, so the page itself must not have moved. The web address that
  // follows does load.
  expect(shown).toBe(PAY);
  follow(BANK);
  expect(shown).toBe(BANK);
  expect(payment.onUnopened).not.toHaveBeenCalled();
});

test('without that app, the family hears it once, or the page goes on as the link says', async () => {
  open({ payment });
  // The three links come in one go, before any refusal is known, and still may lead to just one
  // onUnopened. The last has the app's own scheme, as the mocked configuration names it, and must
  // not reach openURL.
  for (const link of ['bank-app://pay/1', 'bank-app://pay/2', 'tavo://tavo/activity/1']) follow(link);
  await settle();
  expect(payment.onUnopened).toHaveBeenCalledTimes(1);
  expect(Linking.openURL).not.toHaveBeenCalledWith(expect.stringMatching('^tavo'));
  expect(shown).toBe(PAY);

  // The bank's app isn't installed here, so what counts is the address inside the link. Android
  // gets there by the injected script, while iOS runs none and keeps PAY.
  follow(`intent://pay/1#Intent;scheme=bank-app;S.browser_fallback_url=${encodeURIComponent(BANK)};end`);
  await settle();
  expect(shown).toBe(isAndroid ? BANK : PAY);
});

test('any other page opens no app', async () => {
  // The app is installed on purpose: what keeps it closed is the missing payment, not a failed
  // attempt.
  installed = ['bank-app'];
  open();
  follow('bank-app://pay/1');
  await settle();
  expect(Linking.openURL).not.toHaveBeenCalled();
  expect(shown).toBe(PAY);
});

test('a page opens from an address that is only half encoded, on iOS 16 too', () => {
  const address = 'https://partner.test/عرض%20صيف#a';
  render(<WebPage url={address} label="Page" />);
  // Only the Arabic letters get encoded. The %20 must not turn into %2520, and the # must still
  // begin the fragment.
  const encoded = 'https://partner.test/%D8%B9%D8%B1%D8%B6%20%D8%B5%D9%8A%D9%81#a';
  expect(page().newSource.uri).toBe(isAndroid ? address : encoded);
});

test("a payment's page is tried again only until one has loaded", () => {
  render(<WebPage url={PAY} label="Page" payment={payment} />);
  // Two rounds show that a failed retry can itself be retried as long as nothing has loaded.
  for (let attempt = 0; attempt < 2; attempt += 1) {
    load(PAY, false);
    fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
    expect(screen.queryByRole('alert')).toBeNull();
  }
  // From this load on, a failure offers Close instead of Retry. Close reports the payment's page
  // as lost, and a later load that succeeds still takes the break back.
  load(PAY);
  load(BANK, false);
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  expect(payment.onBreak).toHaveBeenLastCalledWith(true);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(payment.onLost).toHaveBeenCalledTimes(1);
  load(BANK);
  expect(payment.onBreak).toHaveBeenLastCalledWith(false);
});

test('any other page can always be tried again', () => {
  open();
  load(BANK, false);
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  load(PAY);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a page that the system has dropped is given up when the app is back', () => {
  // The two platforms report a lost page process by different events.
  const drop = () => report(isAndroid ? 'onRenderProcessGone' : 'onContentProcessDidTerminate', PAY);
  open({ payment });
  moveApp('background');
  drop();
  // Nothing is told while the app is in the background; the loss is reported on the return. The
  // second round trip below shows that it isn't reported again.
  expect(payment.onLost).not.toHaveBeenCalled();
  moveApp('inactive');
  moveApp('active');
  moveApp('background');
  moveApp('active');
  expect(payment.onLost).toHaveBeenCalledTimes(1);

  screen.unmount();
  // Without a payment, and with the app in front, the same loss offers Retry.
  open();
  drop();
  expect(screen.getByRole('button', { name: 'Retry' })).toBeTruthy();
});

test('a bank’s page is drawn on an unfolded phone, too', () => {
  const { width, height } = device.window;
  // Draws the page in a window of the given size and unmounts it, so that page() finds a single
  // one next time. The phone's own size, also turned on its side, gives "software"; a window twice
  // as wide at the same height gives "none".
  const layer = (window: Partial<ScaledSize>) => {
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1, ...window });
    const view = render(<WebPage url={PAY} label="Page" withoutAcceleration />);
    const { androidLayerType } = page();
    view.unmount();
    return androidLayerType;
  };
  expect([layer({}), layer({ width: height, height: width }), layer({ width: 2 * width })]).toEqual([
    'software',
    'software',
    'none',
  ]);
});

test("a page ends above the phone's buttons, and at the keyboard without a gap", () => {
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 24, bottom: 48, left: 0, right: 0 });
  render(
    <PageAboveKeyboard>
      <WebPage url={PAY} label="Page" />
    </PageAboveKeyboard>,
  );
  // Styles and props are merged into one record per view, because marginBottom is a style and
  // keyboardVerticalOffset a prop.
  const views = screen.UNSAFE_getAllByType(View).map(({ props }) => ({ ...StyleSheet.flatten(props.style), ...props }));
  const given = (name: string) => views.flatMap((view) => view[name] ?? []);
  // One entry means that a single view keeps the 48 free. A second one would leave a gap.
  expect(given('marginBottom')).toEqual([48]);
  // Of the keyboard's height, what the page keeps free by itself is taken off.
  expect(given('keyboardVerticalOffset')).toEqual(isAndroid ? [-48] : []);
});
