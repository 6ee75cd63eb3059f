/*
 * Makes ticket carts for tests and looks up their options and slots. Every cart made here is
 * remembered in one list and destroyed after the test.
 */
import dayjs from 'dayjs';

import { DataStore, TicketsStore } from '@/stores';

const carts: TicketsStore[] = [];

/** A cart as a ticket screen makes it, before its activity has loaded. */
export function newCart(type: string, confirmsSlots = true): TicketsStore {
  const cart = new TicketsStore(type, { confirmsSlots });
  carts.push(cart);
  return cart;
}

export async function cartOf(id: number, type: string, confirmsSlots = true): Promise<TicketsStore> {
  const cart = newCart(type, confirmsSlots);
  await cart.setActivity({ id });
  return cart;
}

/**
 * Fails at the lookup with the name that was sought, rather than later on an undefined value.
 */
function one<Thing>(thing: Thing | undefined, name: string): Thing {
  if (!thing) throw new Error(`The cart offers no ${name}`);
  return thing;
}

/**
 * Compares the beginning of the name and takes the first match, so a short name may hit a longer
 * one.
 */
export const optionOf = (cart: TicketsStore, name: string) =>
  one(
    cart.ticketOptions.find((option) => option.name?.startsWith(name)),
    name,
  );

export const platformSlot = (cart: TicketsStore, time: string) =>
  one(
    cart.activity?.timeslots?.find((slot) => slot.time === time),
    time,
  );

export const supplierSlot = (cart: TicketsStore, name: string, time: string) =>
  one(
    optionOf(cart, name).availableTimes.find((slot) => slot.timeSlot === time),
    time,
  );

export const chooseDay = (day: string | null) =>
  DataStore.searchParams.set({ reservationDate: day ? dayjs(day) : null });

// splice(0) empties the list as it hands the carts over, so none is destroyed twice.
afterEach(() => carts.splice(0).forEach((cart) => cart.destroy()));
