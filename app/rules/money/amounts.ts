import type { Amount } from '@/types/ticket';

/** A price as a number; whatever is missing or unreadable counts as 0. */
export function amountOf(value: Amount | null | undefined): number {
  const amount = Number(value);
  return Number.isFinite(amount) ? amount : 0;
}

/** What a card shows of a price: 0 is none, while "1,250" is one, though no number. */
export const priceIfAny = <Price extends Amount | null | undefined>(price: Price) =>
  Number(price) === 0 ? null : price;

/** The floating tail is cut first, or some exact halves would go down. */
const halvesUp = (value: number) => Math.round(Number(value.toFixed(6)));

/** To two decimals, halves upwards. */
export const roundMoney = (value: Amount | null | undefined): number => halvesUp(amountOf(value) * 100) / 100 || 0;

/** In whole per cent, halves upwards. */
export const percentOf = (part: number, whole: number): number => halvesUp((part * 100) / whole);

/** "25.00": the form for request bodies. */
export const twoDecimals = (value: Amount | null | undefined): string => roundMoney(value).toFixed(2);

/** Commas between the thousands of the whole part. Zero, an empty text and nothing come back as they are. */
export function withDecimal<Value extends Amount | null | undefined>(value: Value): Value | string {
  if (!value) return value;
  const text = String(typeof value === 'number' ? roundMoney(value) : value);
  return text.replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));
}

export interface NumberOptions {
  precision?: number;
  strip_insignificant_zeros?: boolean;
}

/** 1234.5 reads "1,234.50" in both languages. For showing only: the comma makes it unfit for a request. */
export function toNumber(value: number, { precision = 2, strip_insignificant_zeros }: NumberOptions = {}): string {
  const scale = 10 ** precision;
  // Without toPrecision, 1.005 * 100 is 100.49999999999999 and would round down.
  const rounded = Math.round(Number((Math.abs(value) * scale).toPrecision(15))) / scale;
  const [whole = '', decimals = ''] = rounded.toFixed(precision).split('.');
  const fraction = strip_insignificant_zeros ? decimals.replace(/0+$/, '') : decimals;
  const sign = value < 0 && rounded > 0 ? '-' : '';
  return sign + whole.replace(/\B(?=(\d{3})+$)/g, ',') + (fraction && `.${fraction}`);
}

/** "1,234.50": the form for showing a total. */
export const formatMoney = (value: Amount | null | undefined): string => toNumber(roundMoney(value));
