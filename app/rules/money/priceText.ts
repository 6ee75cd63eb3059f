import type { Amount } from '@/types/ticket';

import { hasArabic } from '../text/list';
import { formatMoney, toNumber, twoDecimals, withDecimal } from './amounts';

type Sum = Amount | null | undefined;

function short(value: Amount) {
  const amount = parseFloat(String(value));
  return Number.isFinite(amount) ? toNumber(amount, { strip_insignificant_zeros: amount % 1 <= 0 }) : '';
}

const FIGURES = {
  /** 1250.5 */
  asSent: (value: Amount) => String(value),
  /** 1,250.5 */
  grouped: (value: Amount) => String(withDecimal(value)),
  /** 1,250.50, but a whole amount without decimals */
  short,
  /** 1250.50 */
  fixed: twoDecimals,
  /** 1,250.50 */
  full: formatMoney,
};

type Figure = keyof typeof FIGURES;

type Layout = { figure: Figure; codeFirst?: true; tight?: true; named?: true };

/** Every way in which the app writes a price: the figure, a blank and the currency's code, unless the form says more. */
const FORMS = {
  asSent: { figure: 'asSent' },
  asSentTight: { figure: 'asSent', tight: true },
  asSentCodeFirst: { figure: 'asSent', codeFirst: true },
  grouped: { figure: 'grouped' },
  short: { figure: 'short' },
  shortCodeFirst: { figure: 'short', codeFirst: true },
  fixed: { figure: 'fixed' },
  fixedNamed: { figure: 'fixed', named: true },
  full: { figure: 'full' },
  fullNamed: { figure: 'full', named: true },
} satisfies Record<string, Layout>;

export type PriceForm = keyof typeof FORMS;

/** What belongs to the price and must not drift from it in Arabic: a "-" before it, a ",-" behind it. */
export type PriceExtras = { sign?: string; suffix?: string };

export type PriceSetting = { code: string; name?: string; isRTL: boolean };

/** An amount without its currency; empty when there is none. */
export const figureText = (amount: Sum, figure: Figure): string =>
  amount == null || amount === '' ? '' : FIGURES[figure](amount);

const LEFT_TO_RIGHT = '\u2066';
const RIGHT_TO_LEFT = '\u2067';
const END = '\u2069';

/**
 * For showing only: in the Arabic layout the text is fenced by direction marks, so that its neighbours can't reorder
 * it. Empty when there is no amount.
 */
export function priceText(amount: Sum, form: PriceForm, setting: PriceSetting, extras: PriceExtras = {}): string {
  const { figure, codeFirst, tight, named }: Layout = FORMS[form];
  const digits = figureText(amount, figure);
  if (!digits) return '';
  const currency = (named && setting.name) || setting.code;
  const parts = (codeFirst ? [currency, digits] : [digits, currency]).filter(Boolean);
  const text = `${extras.sign ?? ''}${parts.join(tight ? '' : ' ')}${extras.suffix ?? ''}`;
  if (!setting.isRTL) return text;
  return `${hasArabic(currency) ? RIGHT_TO_LEFT : LEFT_TO_RIGHT}${text}${END}`;
}
