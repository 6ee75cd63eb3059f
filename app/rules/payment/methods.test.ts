/*
 * Pins both the choice and the order of the methods by joining them with spaces, with useTamara
 * held true while system, country and switch vary.
 */
import { newerMethods } from './methods';

test.each([
  ['ios', true, true, 'creditCard applePay tamara stcPay'],
  ['ios', true, 'true', 'creditCard applePay tamara stcPay'],
  ['android', true, false, 'creditCard stcPay'],
  ['android', true, 'false', 'creditCard stcPay'],
  ['ios', false, true, 'creditCard applePay'],
  ['android', false, true, 'creditCard'],
] as const)('on %s, Saudi %s, Tamara %s: %s', (os, isSaudi, enableTamara, methods) => {
  expect(newerMethods({ os, isSaudi, enableTamara, useTamara: true }).join(' ')).toBe(methods);
});
