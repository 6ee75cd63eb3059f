/*
 * Turns the prices of a ticket option into what is displayed: `shownPrice` picks the price, the
 * list price and the flags, and `savingOf` works out the saving from one pair of adult prices.
 * Both read amounts through `amountOf`, so a missing or unreadable price becomes 0 and is treated
 * as no price.
 */
import type { Amount } from '@/types/ticket';

import { amountOf, percentOf, roundMoney } from '.';

export type OptionPrices = Record<
  'price_adult' | 'price_child' | 'original_price_adult' | 'original_price_child',
  readonly Amount[]
> & { percentage?: boolean };

/** What the price block of a ticket option shows. Only an option's first time counts. */
export function shownPrice(option: OptionPrices, hasSaleText: boolean) {
  const adult = amountOf(option.price_adult[0]);
  const child = amountOf(option.price_child[0]);
  const adultBefore = amountOf(option.original_price_adult[0]);
  const isSale = !!option.percentage && hasSaleText;
  // Decides on the price and the list price together, so both belong to the same visitor. Adult 60
  // and child 40 show 40, but a child at 0 or a sale leaves 60.
  const forChild = !isSale && child !== 0 && child < adult;
  // The adult prices decide even when the child's are shown: if the adult price hasn't changed,
  // the child's list price stays hidden.
  const isDiscounted = adultBefore !== 0 && adultBefore !== adult;
  const listPrice = forChild ? amountOf(option.original_price_child[0]) : adultBefore;
  return {
    price: forChild ? child : adult,
    listPrice: isDiscounted && listPrice !== 0 ? listPrice : undefined,
    isStruck: isSale || !option.percentage,
    isSale,
    isDeal: adultBefore !== 0,
  };
}

type Saving = { price_adult?: Amount | null; original_price_adult?: Amount | null; percentage?: boolean };

/** In whole per cent or whole money; nothing unless both prices are known. */
export function savingOf(option: Saving): number | undefined {
  const before = amountOf(option.original_price_adult);
  const now = amountOf(option.price_adult);
  // This also keeps a zero `before` out of the division in `percentOf`.
  if (!before || !now) return undefined;
  const saved = roundMoney(before - now);
  return option.percentage ? percentOf(saved, before) : Math.round(saved);
}
