import type { DeliveryAddress, TicketOption } from '@/types/ticket';

import { isChosen, needsSlot } from './options';

export const emptyAddress = (): DeliveryAddress => ({
  country: '',
  city: '',
  villa_number: '',
  villa: '',
  street: '',
  area: '',
  additional_instructions: '',
});

export const ADDRESS_LABELS = {
  villa_number: 'tickets.delivery.flat',
  villa: 'tickets.delivery.building',
  street: 'tickets.delivery.street',
  area: 'tickets.delivery.area',
  city: 'tickets.delivery.city',
  country: 'tickets.delivery.country',
  additional_instructions: 'tickets.delivery.additional',
} as const satisfies Record<keyof DeliveryAddress, string>;

const REQUIRED_IN_ADDRESS = ['villa_number', 'villa', 'area'] as const;

export function checkAddress(address: DeliveryAddress) {
  const key = REQUIRED_IN_ADDRESS.find((field) => !address[field].trim());
  return key ? ({ valid: false, key } as const) : ({ valid: true } as const);
}

export const hasTicket = (options: TicketOption[]) => options.some((option) => !option.isRequired && isChosen(option));

const offersSlots = (option: TicketOption) => option.availableTimes.length > 0;

/** The older screens' test: wherever slots are offered for chosen tickets, one is chosen and the supplier has accepted it. */
export const slotsAccepted = (options: TicketOption[]) =>
  options
    .filter(isChosen)
    .filter(offersSlots)
    .every((option) => option.time && option.eventId && option.available);

/** Until the supplier has listed an option's slots, nobody knows whether it needs one. */
export const timesValid = (options: TicketOption[]) =>
  options
    .filter(isChosen)
    .every(
      (option) =>
        (option.time || !(needsSlot(option) || option.checkingTimes)) && (option.available || !offersSlots(option)),
    );

/** The newer screen's test: each chosen option that is or may be sold by time has a slot confirmed for its present counts. */
export const slotsConfirmed = (options: TicketOption[]) =>
  options
    .filter((option) => isChosen(option) && (needsSlot(option) || option.checkingTimes))
    .every(
      ({ checkingTimes, availableTimes, tourTimeSlotId }) =>
        !checkingTimes && availableTimes.some((slot) => slot.timeSlotId === tourTimeSlotId),
    );

/** An option that the supplier hasn't answered for yet doesn't count against it. */
export const allAvailable = (options: TicketOption[]) =>
  !options.some((option) => option.time && option.available === false);
