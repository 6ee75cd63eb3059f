import type { DeliveryAddress, TicketOption } from '@/types/ticket';

import { awaitsSupplier, isChosen, needsSlot } from './options';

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

/** The older screens' test: wherever slots are offered for chosen tickets, one is chosen that the supplier can book. */
export const slotsBookable = (options: TicketOption[]) =>
  options
    .filter((option) => isChosen(option) && option.availableTimes.length > 0)
    .every((option) => option.time && option.eventId);

/** What the supplier hasn't answered yet counts against no option: a press waits for it. */
export const allAvailable = (options: TicketOption[]) =>
  !options.some((option) => isChosen(option) && option.time && option.available === false);

/** The older screens' other test: no option lacks a slot, and none has one without room. */
export const timesValid = (options: TicketOption[]) =>
  allAvailable(options) &&
  options.every((option) => !isChosen(option) || option.time || !needsSlot(option) || awaitsSupplier(option));

/** The newer screen's test: each chosen option that is or may be sold by time has a slot confirmed for its present counts. */
export const slotsConfirmed = (options: TicketOption[]) =>
  options
    .filter((option) => isChosen(option) && (needsSlot(option) || awaitsSupplier(option)))
    .every(
      ({ checkingTimes, availableTimes, tourTimeSlotId }) =>
        !checkingTimes && availableTimes.some((slot) => slot.timeSlotId === tourTimeSlotId),
    );
