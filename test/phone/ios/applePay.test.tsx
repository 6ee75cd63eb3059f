/*
 * Checks when the Apple Pay sheet is asked for, how a checkout gets free of a sheet that never
 * answers, and what shows after one that has closed. The payment kit is mocked with promises that
 * settle only if a test makes them, and time is moved on by fake timers. The app's state outlives
 * a test, so those that change it leave it active for the next.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Overlay } from '@/components/modals/Overlay';
import { applePay } from '@/platform/applePay';
import { noteTouch } from '@/platform/touch';
import { moveApp } from '@test/appState';

/** Apple's kit. It says nothing of a sheet that stays open or was dropped, nor when one has closed. */
const mockKit = {
  PaymentRequest: class {
    canMakePayment = async () => true;
    /**
     * Read when a request is made, by which time mockShow below has its value.
     */
    show = mockShow;
  },
  SupportedNetworkEnum: {},
  PaymentMethodNameEnum: {},
  PaymentComplete: { SUCCESS: 'success', FAIL: 'fail' },
};
/**
 * Never settles, like a sheet that gives no sign.
 */
const silence = new Promise<never>(() => {});
const mockShow = jest.fn((): Promise<object> => silence);
jest.mock('@rnw-community/react-native-payments', () => mockKit);

const total = { label: 'Tavo', amount: 70 };
const request = () => applePay.request({ merchantId: 'tavo', countryCode: 'AE', currency: 'AED', lines: [], total });
const popUp = (text: string) => (
  <Overlay visible>
    <Text>{text}</Text>
  </Overlay>
);

/**
 * The asynchronous variant also runs promise steps between timers; without them a request that
 * awaits something would stand still.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeAll(() => void jest.useFakeTimers());
beforeEach(() => void jest.clearAllMocks());

test('the sheet is asked for once the form before it has faded out and the app is in front', async () => {
  render(popUp('Child Information'));
  screen.unmount();
  void request();
  // The form was unmounted 300 ms ago and still counts as fading, so the sheet has to wait.
  await wait(300);
  expect(mockShow).not.toHaveBeenCalled();

  // The fade is over by the end of this second, and now it is the background that holds the sheet
  // back.
  moveApp('background');
  await wait(1000);
  expect(mockShow).not.toHaveBeenCalled();
  moveApp('inactive');
  moveApp('active');
  await wait(0);
  expect(mockShow).toHaveBeenCalledTimes(1);
});

test('under another sheet of the system it is asked for at once', async () => {
  // Inactive, unlike background, means that the app is still visible beneath something of the
  // system's, so there is nothing to wait for.
  moveApp('inactive');
  void request();
  await wait(0);
  expect(mockShow).toHaveBeenCalledTimes(1);
  moveApp('active');
});

test('after a sheet that was dropped, the first touch from five seconds on frees the checkout', async () => {
  const settled = jest.fn();
  let approve = (_: object) => {};
  mockShow.mockReturnValueOnce(new Promise((resolve) => (approve = resolve)));
  moveApp('background');
  void request().then(settled);
  // Five seconds in the background don't count. After the return the touch at 4.9 seconds is
  // ignored, and the one at 5.0 frees the checkout.
  await wait(5000);
  moveApp('active');
  await wait(4900);
  noteTouch();
  await wait(100);
  expect(settled).not.toHaveBeenCalled();
  noteTouch();
  await wait(0);
  expect(settled).toHaveBeenCalledWith('cancelled');

  // It was only late: nobody takes its money, and it closes.
  const complete = jest.fn(() => silence);
  // The request was settled as cancelled long before, so the late approval has to be completed as
  // a failure.
  approve({ complete });
  await wait(1000);
  expect(complete).toHaveBeenCalledWith('fail');
});

test('nobody waits for the sheet to say that it has closed, and what opens meanwhile shows after it', async () => {
  const paymentData = { data: 'data', signature: 'signature', header: {} };
  mockShow.mockResolvedValueOnce({ details: { applePayToken: { paymentData } }, complete: () => silence });
  const approval = await request();
  // Any outcome other than an approval is a text; throwing it names the outcome and narrows the
  // type for the lines below.
  if (typeof approval !== 'object') throw new Error(approval);
  render(popUp('5 Tavo Coins'));
  // Returning no promise keeps callers from awaiting a closing that is never reported.
  expect(approval.complete('success')).toBeUndefined();
  // The pop-up is rendered already but held back: still absent after half a second, there after a
  // full one.
  await wait(500);
  expect(screen.queryByText('5 Tavo Coins')).toBeNull();
  await wait(500);
  expect(screen.getByText('5 Tavo Coins')).toBeTruthy();
});
