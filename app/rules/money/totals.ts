import type { ServiceFees } from '@/types/config';
import type { Amount, Discount } from '@/types/ticket';

import { amountOf, roundMoney } from './amounts';

/** What a discount takes off a sum: never more than the sum. */
export function discountPart(sum: number, discount: Discount | null | undefined): number {
  const size = amountOf(discount?.discount);
  return roundMoney(Math.max(0, Math.min(sum, discount?.absolute ? size : (sum * size) / 100)));
}

/** A share of what the wallet doesn't pay, before any discount, up to the configured cap. */
export function serviceFee(base: number, walletPart: number, fees: ServiceFees): number {
  if (!fees.apply) return 0;
  return roundMoney(Math.min((Math.max(0, base - walletPart) * fees.percentage) / 100, fees.amount));
}

type Order = {
  tickets: number;
  delivery?: Amount | null;
  fees: ServiceFees;
  promo?: Discount | null;
  /** The reward game's discount in per cent; a promo code takes its place. */
  gameDiscount?: Amount | null;
};

/** The lines of an order's summary. Each is rounded, so they add up to the total exactly as they are shown. */
export function orderTotals({ tickets, delivery, fees, promo, gameDiscount }: Order) {
  const ticketsPrice = roundMoney(tickets + amountOf(delivery));
  const hasPromo = amountOf(promo?.discount) > 0;
  const promoPart = hasPromo ? discountPart(ticketsPrice, promo) : 0;
  const gamePart = hasPromo ? 0 : discountPart(ticketsPrice, { discount: gameDiscount ?? 0 });
  const fee = serviceFee(ticketsPrice, 0, fees);
  const beforeFee = roundMoney(ticketsPrice - promoPart - gamePart);
  return { ticketsPrice, fee, promoPart, gamePart, beforeFee, total: roundMoney(beforeFee + fee) };
}

export type OrderTotals = ReturnType<typeof orderTotals>;
