/*
 * Answers for a ticket supplier through two interfaces that share the same listings. The older one
 * has a single address, picks the function by `apiname` and carries its token in the body; the
 * newer one has a path for each call and a Bearer header. Availability in both goes through
 * `dayOf`, which finds the option and its slots, and then `hasRoom`. Cancellations are kept in
 * `world.partners`.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';

import { supplierIdOf } from '../data/tickets';
import { freePlaces, listedAt, slotsOf } from '../partners/slots';
import { bodyOf, checked, found, Refusal } from '../support/http';
import type { World } from '../world';

const TOKEN = 'local';
const WITHOUT_TRANSFER = 41865;
const SHARED_TRANSFER = 41843;

/**
 * Takes 12 as well as "12" and gives the number 12; a text with anything but digits is refused.
 */
const id = z.union([z.number(), z.string().regex(/^\d+$/)]).transform(Number);
/**
 * Zero is accepted only as the text '0', and other counts only as positive whole numbers, so 0 and
 * "2" are both refused.
 */
const count = z.union([z.int().positive(), z.literal('0')]).transform(Number);
const transfer = z.literal(WITHOUT_TRANSFER);

/**
 * The payload stays unknown here because its shape depends on `apiname`; the chosen function
 * checks it.
 */
const olderCall = z.strictObject({
  apiname: z.enum(['gettourlist_options', 'gettourprice', 'touravalibility', 'tourcancel']),
  payload: z.unknown(),
  token: z.string(),
});
/**
 * The travel date has its month first, unlike the ISO dates of the newer calls.
 */
const olderAvailability = z.strictObject({
  TourId: id,
  travelDate: z.string().regex(/^(0\d|1[0-2])-\d\d-\d{4}$/),
  TourTimeOptionId: id,
  NoOfChild: count,
  NoOfAdult: count,
  NoOfInfant: z.literal(0),
  TransferId: transfer,
  TourTimeSlotId: id.nullable(),
});
const slotsRequest = z.strictObject({
  tourId: id,
  TravelDate: z.iso.date(),
  tourOptionId: id,
  transferId: transfer,
  contractId: z.literal(300),
});
const newerAvailability = z.strictObject({
  tourId: id,
  tourOptionId: id,
  travelDate: z.iso.date(),
  child: count,
  adult: count,
  infant: z.literal(0),
  transferId: transfer,
  timeSlotId: id,
});

function checkToken(token: string | undefined): void {
  if (token !== TOKEN) throw new Refusal(401, 'Invalid token');
}

/**
 * A missing header, or one without the Bearer prefix, gives undefined and fails just like a wrong
 * token.
 */
const checkBearer = (c: Context) => checkToken(c.req.header('Authorization')?.match(/^Bearer (.+)$/)?.[1]);

function twelveHours(time: string): string {
  const hour = Number(time.slice(0, 2));
  // Hour 0 and hour 12 both leave no remainder and show as 12: "00:30" becomes "12:30 AM" and
  // "13:05" becomes "01:05 PM".
  return `${String(hour % 12 || 12).padStart(2, '0')}${time.slice(2)} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** The ticket supplier, with its older and its newer interface. */
export function ticketSupplierRoutes(world: World) {
  function dayOf(tourId: number, optionId: number, day: string) {
    const { activity, offer } = listedAt(world, 'rayna', tourId);
    const option = found(
      offer.options.find((entry) => supplierIdOf(entry) === optionId),
      'Tour option',
    );
    return { option, slots: slotsOf(world, activity, day, option) };
  }

  /** Without a slot, the question is whether the option has room at any time. */
  function hasRoom({ option, slots }: ReturnType<typeof dayOf>, slotId: number | null, persons: number) {
    // An option without times ignores the slot and the number of persons; only its sold-out flag
    // counts.
    if (!option.timed) return !option.soldOut;
    // With a null slot id each slot is compared with itself, so any may qualify. The whole party
    // must fit into one slot, and a party of zero still needs one free place.
    return slots.some((slot) => slot.id === (slotId ?? slot.id) && freePlaces(slot) >= Math.max(1, persons));
  }

  function prices(payload: unknown) {
    const { CityTourId } = checked(payload, z.object({ CityTourId: id }));
    return listedAt(world, 'rayna', CityTourId).offer.options.flatMap((option) =>
      [SHARED_TRANSFER, WITHOUT_TRANSFER].map((TransferId) => {
        // Each option yields two rows, the shared transfer first: an adult price of 100 becomes
        // 135 with it and stays 100 without. A missing child price counts as 0 before the ride is
        // added.
        const ride = TransferId === SHARED_TRANSFER ? 35 : 0;
        const [AdultPrice, ChildPrice] = [option.adult + ride, (option.child ?? 0) + ride];
        return { CityTourId, TourTimeOptionId: supplierIdOf(option), TransferId, AdultPrice, ChildPrice };
      }),
    );
  }

  // The keys must match the `apiname` values in `olderCall`, since the route calls the function by
  // that name.
  const older = {
    gettourlist_options: (payload: unknown) => ({ TourOptionPrice: prices(payload) }),
    gettourprice: (payload: unknown) => ({ TourPrice: prices(payload) }),

    touravalibility(payload: unknown) {
      const asked = checked(payload, olderAvailability);
      // Turns "05-31-2025" into "2025-05-31", the form that `dayOf` also gets from the newer
      // calls.
      const day = `${asked.travelDate.slice(6)}-${asked.travelDate.slice(0, 5)}`;
      const persons = asked.NoOfAdult + asked.NoOfChild;
      const room = hasRoom(dayOf(asked.TourId, asked.TourTimeOptionId, day), asked.TourTimeSlotId, persons);
      return room ? 'success' : 'Not enough places';
    },

    tourcancel(payload: unknown) {
      // Numbers become text, so 17 and "17" name the same booking in the cancelled list.
      const booking = checked(payload, z.object({ BookingMasterId: z.coerce.string().nullish() })).BookingMasterId;
      const { cancelled } = world.partners;
      // A second cancellation gets the same error as a missing id, in an ordinary reply, so no
      // booking is listed twice.
      if (!booking || cancelled.includes(booking)) return { error: 'No such booking' };
      cancelled.push(booking);
      return { status: 'Cancelled' };
    },
  };

  return new Hono()
    .post('/partners/rayna/api/TourData/GetTourData', async (c) => {
      const { apiname, payload, token } = await bodyOf(c, olderCall);
      checkToken(token);
      return c.json(older[apiname](payload));
    })

    .post('/partners/rayna-new/api/Tour/timeslot', async (c) => {
      // Comes before the body is parsed, so a bad token gives 401 even with a malformed body. The
      // older interface must parse first, as its token is inside.
      checkBearer(c);
      const { tourId, tourOptionId, TravelDate } = await bodyOf(c, slotsRequest);
      const { slots } = dayOf(tourId, tourOptionId, TravelDate);
      // The same slots go out in two shapes, joined by the slot id; the free places are sent as
      // text.
      return c.json({
        result: slots.map((slot) => ({ timeSlotId: slot.id, timeSlot: twelveHours(slot.time) })),
        TimeSlot: slots.map((slot) => ({
          StartDateTime: `${TravelDate}T${slot.time}:00`,
          TourTimeSlotId: slot.id,
          EventID: `E${slot.id}`,
          Available: String(freePlaces(slot)),
        })),
      });
    })

    .post('/partners/rayna-new/api/Tour/availability', async (c) => {
      checkBearer(c);
      const { tourId, tourOptionId, travelDate, timeSlotId, adult, child } = await bodyOf(c, newerAvailability);
      const room = hasRoom(dayOf(tourId, tourOptionId, travelDate), timeSlotId, adult + child);
      return c.json({ result: room ? { status: 1, message: 'Success' } : { status: 0, message: 'Not enough places' } });
    });
}
