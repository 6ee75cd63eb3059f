import { offerOf, type Option, type Sold } from '../data/offers';
import { partnerIdOf } from '../data/tickets';
import { found } from '../support/http';
import type { World } from '../world';

export type Slot = { id: number; time: string; capacity: number; taken: number };

// Each day has a full slot and a nearly full one.
const SUPPLIER_DAY: Slot[] = [
  { id: 9001, time: '10:00', capacity: 30, taken: 4 },
  { id: 9002, time: '13:00', capacity: 30, taken: 30 },
  { id: 9003, time: '16:00', capacity: 30, taken: 10 },
  { id: 9004, time: '18:30', capacity: 30, taken: 28 },
];

const PLATFORM_DAY: Slot[] = [
  { id: 31, time: '10:00', capacity: 20, taken: 8 },
  { id: 32, time: '12:00', capacity: 20, taken: 20 },
  { id: 33, time: '14:00', capacity: 20, taken: 16 },
  { id: 34, time: '16:00', capacity: 20, taken: 0 },
];

const keyOf = (activity: Sold, day: string, slotId: number) => `${activity.id} ${day} ${slotId}`;

export const freePlaces = (slot: Slot) => slot.capacity - slot.taken;

/** The slots of a day ("2027-03-05"). At the supplier they belong to an option, and only to one sold by time. */
export function slotsOf(world: World, activity: Sold, day: string, option?: Option): Slot[] {
  const slots = activity.booking === 'rayna' ? (option?.timed ? SUPPLIER_DAY : []) : PLATFORM_DAY;
  return slots.map((slot) => ({
    ...slot,
    taken: option?.soldOut ? slot.capacity : slot.taken + (world.partners.taken[keyOf(activity, day, slot.id)] ?? 0),
  }));
}

export function takePlaces(world: World, activity: Sold, day: string, slotId: number, persons: number): void {
  const key = keyOf(activity, day, slotId);
  world.partners.taken[key] = (world.partners.taken[key] ?? 0) + persons;
}

/** The activity that a partner knows under its own id, with what it sells. */
export function listedAt(world: World, partner: Sold['booking'], id: unknown) {
  const activity = found(
    world.catalogue.activities.find((entry) => entry.booking === partner && partnerIdOf(entry) === Number(id)),
    'Activity',
  );
  return { activity, offer: found(offerOf(activity), 'Offer') };
}
