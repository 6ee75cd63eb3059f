import type { SupplierAvailabilityReply, SupplierSlotsReply } from '@/types/partner';
import type { SupplierSlot, TicketFields, TicketOption } from '@/types/ticket';

import { placeTime, serverDate, type Day } from './days';

/** The supplier's "without transfer", the only kind that we sell. */
export const TRANSFER_ID = 41865;
const CONTRACT_ID = 300;

const tourOf = (activity: TicketFields | null) => activity?.tour_items?.[0]?.rayna_id;
const headcount = (count: number) => (count > 0 ? count : '0');

// The three requests spell the same things differently, as the supplier's interfaces do.
export const availabilityRequest = (activity: TicketFields | null, option: TicketOption, date: Day) => ({
  TourId: tourOf(activity),
  travelDate: serverDate(date, 'MM-DD-YYYY'),
  TourTimeOptionId: option.rayna_id,
  NoOfChild: headcount(option.childs),
  NoOfAdult: headcount(option.adults),
  NoOfInfant: 0,
  TransferId: TRANSFER_ID,
  TourTimeSlotId: option.tourTimeSlotId,
});

export const slotAvailabilityRequest = (
  activity: TicketFields | null,
  option: TicketOption,
  slot: SupplierSlot,
  date: Day,
) => ({
  tourId: tourOf(activity),
  tourOptionId: option.rayna_id,
  travelDate: serverDate(date, 'YYYY-MM-DD'),
  child: headcount(option.childs),
  adult: headcount(option.adults),
  infant: 0,
  transferId: TRANSFER_ID,
  timeSlotId: slot.timeSlotId,
});

export const slotsRequest = (activity: TicketFields | null, option: TicketOption, date: Day) => ({
  tourId: tourOf(activity),
  TravelDate: serverDate(date, 'YYYY-MM-DD'),
  tourOptionId: option.rayna_id,
  transferId: TRANSFER_ID,
  contractId: CONTRACT_ID,
});

/** The slots with free places, by the older spelling; nothing when the reply has no such list. */
export const slotsWithPlaces = (reply: SupplierSlotsReply): SupplierSlot[] | undefined =>
  reply?.TimeSlot?.filter((slot) => parseInt(String(slot.Available), 10) > 0).map((slot) => ({
    timeSlotId: slot.TourTimeSlotId,
    timeSlot: serverDate(placeTime(slot.StartDateTime), 'HH:mm'),
    eventId: slot.EventID ?? null,
  }));

/** The slots by the newer spelling, in the order in which they are shown. Each is still to be confirmed. */
export const slotsToConfirm = (reply: SupplierSlotsReply): SupplierSlot[] =>
  (reply?.result ?? [])
    .map(({ timeSlotId, timeSlot }) => ({ timeSlotId, timeSlot, eventId: null }))
    .sort((a, b) => Number(a.timeSlotId) - Number(b.timeSlotId));

export const isConfirmed = (reply: SupplierAvailabilityReply) => Number(reply?.result?.status) === 1;
