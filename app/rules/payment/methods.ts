import type { PaymentMethod } from '@/types/payment';

type Setting = { os: 'android' | 'ios'; isSaudi: boolean; hasTamara: boolean };

/** The tabs of the newer checkout, in their order. */
export function newerMethods({ os, isSaudi, hasTamara }: Setting): PaymentMethod[] {
  const methods: PaymentMethod[] = ['creditCard'];
  if (os === 'ios') methods.push('applePay');
  if (isSaudi && hasTamara) methods.push('tamara');
  if (isSaudi) methods.push('stcPay');
  return methods;
}
