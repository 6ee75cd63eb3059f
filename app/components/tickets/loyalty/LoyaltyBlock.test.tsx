/*
 * Walks through the Qitaf dialog, from choosing the programme to handing over the code, against a
 * scripted back end. Controls are found by their accessible names: `shown` waits until one is
 * there and enabled, and `tap` and `type` build on it. The steps lean on each other, since the
 * alerts add up and the number and amount typed earlier are still there after the failed request.
 */
import { asked, backend, startApp, until } from '@test/stores';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';

import { Purchase } from '@/stores';

import { LoyaltyBlock } from './LoyaltyBlock';

jest.mock('../../kit/Glyph', () => ({ Glyph: () => null }));

let root: Root;
let block: ReactNode;

const named = (name: string) => document.querySelector<HTMLElement>(`[aria-label="${name}"]`);

async function shown(name: string) {
  await until(() => named(name) && !named(name)?.ariaDisabled);
  // A control takes its new handler in an effect, which a render brings forward.
  flushSync(() => root.render(block));
  return named(name) as HTMLInputElement;
}

const tap = async (name: string) => (await shown(name)).click();

async function type(name: string, text: string) {
  const input = await shown(name);
  // Goes through the prototype's setter, past the one React puts on the element; otherwise React
  // would take the value as already known and ignore the event.
  Reflect.set(HTMLInputElement.prototype, 'value', text, input);
  flushSync(() => input.dispatchEvent(new Event('input', { bubbles: true })));
}

const lastAlert = () => JSON.stringify(asked('alert').at(-1));

afterEach(() => root.unmount());

test('the dialog asks for the code only once it was sent, and hands over what was typed', async () => {
  await startApp({ member: true, city: 2 });
  const { points } = new Purchase({
    kind: 'tickets',
    basket: jest.fn(),
    // With this total, 100 is too much, while 40 leaves 59.3.
    total: () => 99.3,
    usesWallet: () => false,
    openPage: jest.fn(),
  });
  const enter = jest.spyOn(points, 'enter');
  root = createRoot(document.body.appendChild(document.createElement('div')));
  block = <LoyaltyBlock points={points} />;
  root.render(block);
  await tap('Qitaf by STC');
  await tap('Pay');

  await tap('Enter');
  expect(lastAlert()).toContain('Phone number is invalid or empty');
  await type('Qitaf points to redeem', '100');
  expect(lastAlert()).toContain('equal or less amount');
  await type('Qitaf points to redeem', '٤٠');
  expect(document.body.textContent).toContain('59.3 SAR');

  await type('Enter STC mobile number', '+966512345678');
  await type('Enter STC mobile number', '+971501234567');
  backend.script('/qitaf/authenticate', { status: 500, times: 1 });
  await tap('Enter');
  // The third alert is the failed request's, after those for the phone and the amount.
  await until(() => asked('alert').length === 3);
  expect(named('Enter OTP')).toBeNull();

  await tap('Enter');
  await shown('Enter OTP');
  await tap('Enter');
  expect(lastAlert()).toContain('Invalid code');
  await type('Enter OTP', '1234');
  await tap('Enter');
  // The amount typed in Arabic digits arrives as '40', and the +971 number has not replaced the
  // Saudi one.
  expect(enter.mock.calls).toEqual([[{ phone: '+966512345678', amount: '40', otp: '1234' }]]);
  expect(backend.requests('/qitaf/redeem')).toEqual([]);
});
