import { newerMethods } from './methods';

test.each([
  ['ios', true, true, 'creditCard applePay tamara stcPay'],
  ['android', true, false, 'creditCard stcPay'],
  ['ios', false, true, 'creditCard applePay'],
  ['android', false, true, 'creditCard'],
] as const)('on %s, Saudi %s, Tamara %s: %s', (os, isSaudi, hasTamara, methods) => {
  expect(newerMethods({ os, isSaudi, hasTamara }).join(' ')).toBe(methods);
});
