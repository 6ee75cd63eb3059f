import type { GamePromoCode } from '../../app/types/game';
import { activityById } from '../catalogue/summary';
import type { PackageSeed } from '../data/catalogue/curated';
import { offerOf } from '../data/offers';
import { priceOfLine } from '../data/tickets';
import { freePlaces, slotsOf } from '../partners/slots';
import { Malformed } from '../support/http';
import type { World } from '../world';
import type { TicketOrder } from './orderBody';
import { promoOf } from './promoCodes';
import { rounded } from './state';

/** Only orders from a checkout name a gateway. */
const isFromOlderScreen = (order: TicketOrder) => order.payment_gateway === undefined;

/** The booking platform adds one of each mandatory option, whether or not the order has its line. */
function linesOf(activity: ReturnType<typeof activityById>, order: TicketOrder) {
  const lines = order[`${order.partner}_details_attributes`] ?? [];
  const missing = (offerOf(activity)?.options ?? []).filter(
    ({ id, kind }) => kind === 'mandatory' && !lines.some((line) => Number(line.tickable_id) === id),
  );
  const added: typeof lines = missing.map(({ id }) => ({ tickable_id: id, total_adults: 1, total_childs: 0 }));
  return [...lines, ...added];
}

/** An order's lines at the activity's own prices; those that the app sends count for nothing. */
export function itemsOf(world: World, order: TicketOrder) {
  const activity = activityById(world, order.activity_id);
  const { id, booking } = activity;
  if (booking !== order.partner) throw new Malformed(`Activity ${id} is not sold by ${order.partner}`);
  if (offerOf(activity)?.needsDate && !order.reservation_date) throw new Malformed(`Activity ${id} needs a date`);

  return linesOf(activity, order).map((line) => {
    const option = priceOfLine(activity, line);
    if (!option) throw new Malformed(`Activity ${id} doesn't sell ${JSON.stringify(line)}`);
    return { line, option, price: line.total_adults * option.adult + line.total_childs * option.child };
  });
}

export type Item = ReturnType<typeof itemsOf>[number];

const sumOf = (items: Item[]) => rounded(items.reduce((sum, { price }) => sum + price, 0));
export const ticketsAmong = (items: Item[]) => items.filter(({ option }) => !option.isDelivery);

export const dayOf = (order: TicketOrder) => order.reservation_date?.split('-').reverse().join('-') ?? null;

/** The supplier's lines each name a slot; the booking platform's share the order's. */
export function placesOf(order: TicketOrder, items: Item[]) {
  if (order.slot_id) return [{ slotId: Number(order.slot_id), persons: peopleAmong(items), option: undefined }];
  return items
    .filter(({ line }) => line.rayna_time_slot_id)
    .map((item) => ({
      slotId: Number(item.line.rayna_time_slot_id),
      persons: peopleAmong([item]),
      option: item.option,
    }));
}

function peopleAmong(items: Item[]): number {
  const admitted = ({ kind = 'ticket', holds = [] }: Item['option']) =>
    kind === 'ticket' ? 1 : holds.reduce((sum, { amount }) => sum + amount, 0);
  return items.reduce((sum, { line, option }) => sum + (line.total_adults + line.total_childs) * admitted(option), 0);
}

export function hasRoom(world: World, order: TicketOrder, items: Item[]): boolean {
  const activity = activityById(world, order.activity_id);
  const fits = ({ slotId, persons, option }: ReturnType<typeof placesOf>[number]) =>
    slotsOf(world, activity, dayOf(order) ?? '', option).some(
      (slot) => slot.id === slotId && freePlaces(slot) >= persons,
    );
  return !items.some(({ option }) => option.soldOut) && placesOf(order, items).every(fits);
}

function reduction(base: number, promo: ReturnType<typeof promoOf>): number {
  if (!promo) return 0;
  return rounded(Math.min(base, promo.absolute ? promo.discount : (base * promo.discount) / 100));
}

function serviceFee(world: World, base: number): number {
  const { apply = false, percentage = 0, amount = 0 } = world.config.service_fees ?? {};
  return apply ? rounded(Math.min((base * percentage) / 100, amount)) : 0;
}

/**
 * Without a promo code, an order from a checkout uses the reward game's prize. One of the older ticket screen pays no
 * service fee, only a plain code lowers its tickets' price, and the wallet pays for nothing but those tickets.
 */
export function priceOf(world: World, order: TicketOrder, items: Item[], prize: GamePromoCode) {
  if (ticketsAmong(items).length === 0) throw new Malformed('An order without tickets');
  const all = sumOf(items);
  const promo = promoOf(order.comment);
  if (isFromOlderScreen(order)) {
    const tickets = sumOf(ticketsAmong(items));
    const lowered = promo?.partner ? 0 : reduction(tickets, promo);
    return { price: rounded(all - lowered), walletLimit: rounded(tickets - lowered) };
  }
  const off = reduction(all, promo ?? { discount: Number(prize.discount) });
  return { price: rounded(all + serviceFee(world, all) - off), prizeId: promo ? undefined : (prize.id ?? undefined) };
}

/** What a package costs for the given activities' items. It knows neither fee nor promo code; only mode 2 charges delivery. */
export function packagePriceOf({ mode, price, discount }: PackageSeed, orders: Item[][], quantity: number): number {
  const lacksTickets = mode === 1 ? quantity === 0 : orders.some((items) => ticketsAmong(items).length === 0);
  if (lacksTickets) throw new Malformed('An order without tickets');
  if (mode === 1) return rounded(price * quantity * orders.length);
  const items = orders.flat();
  return mode === 2 ? sumOf(items) : rounded((sumOf(ticketsAmong(items)) * (100 - discount)) / 100);
}
