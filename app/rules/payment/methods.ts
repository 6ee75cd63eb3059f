/*
 * Builds the list by pushing each method behind its own condition, so the order of the pushes is
 * the order of the tabs.
 */
import type { Switch } from '@/types/config';
import type { PaymentMethod } from '@/types/payment';

import { isSwitchedOn } from '../config';

type Setting = { os: 'android' | 'ios'; isSaudi: boolean; enableTamara: Switch; useTamara: boolean };

/** The tabs of the newer checkout, in their order. */
export function newerMethods({ os, isSaudi, enableTamara, useTamara }: Setting): PaymentMethod[] {
  const methods: PaymentMethod[] = ['creditCard'];
  if (os === 'ios') methods.push('applePay');
  // Outside Saudi the switch isn't even read.
  if (isSaudi && useTamara && isSwitchedOn(enableTamara)) methods.push('tamara');
  if (isSaudi) methods.push('stcPay');
  return methods;
}
