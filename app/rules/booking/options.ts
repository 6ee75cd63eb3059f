import type { BookableOption, OptionChoice, TicketFields, TicketOption, TourItem } from '@/types/ticket';

/** The options of an activity's `tour_items` or `deliver_fees`, as one list. */
export const mapTimeOptions = (items: TourItem[] | null | undefined): BookableOption[] =>
  (items ?? []).flatMap(({ rayna_id, is_time_slot, price_groups }) =>
    (price_groups ?? []).flatMap((group) =>
      (group.time_options ?? []).map((option) => ({
        ...option,
        type: group.group_type,
        isRequired: false,
        tour_item: { rayna_id, is_time_slot },
      })),
    ),
  );

/** Tickets and packages, then other kinds, then what depends on another option, and last what is always added. */
export function priority({ type, rules }: BookableOption): number {
  if (type === 'ticket' || type === 'package') return rules?.length ? 3 : 1;
  return type === 'mandatory' ? 4 : 2;
}

export const noSlot = { time: null, eventId: null, tourTimeSlotId: null, available: null };

export const noAnswers = {
  ...noSlot,
  availableTimes: [],
  checkingTimes: false,
  checkingAvailability: false,
  timesLost: 0,
};

export const freshChoice = (option: BookableOption, date: OptionChoice['date']): OptionChoice => ({
  ...noAnswers,
  slotsListed: false,
  date,
  adults: option.isRequired ? 1 : 0,
  childs: 0,
});

export const quantityOf = (option: TicketOption) => option.adults + option.childs;
export const isChosen = (option: TicketOption) => quantityOf(option) > 0;

/** Our own record doesn't know of every option that the supplier sells by time. */
export const needsSlot = (option: TicketOption) => !!option.tour_item?.is_time_slot || option.slotsListed;

const showsNoSlot = (option: TicketOption) =>
  !!option.date && isChosen(option) && !option.checkingTimes && option.availableTimes.length === 0;

/** The supplier's list of slots got lost. Where nobody has ever named any, a second loss lets the order go on. */
export const hasLostTimes = (option: TicketOption) =>
  showsNoSlot(option) && (needsSlot(option) ? option.timesLost > 0 : option.timesLost === 1);

/** Slots were asked for, and none is free. */
export const lacksFreeSlot = (option: TicketOption) =>
  showsNoSlot(option) && needsSlot(option) && option.timesLost === 0;

/**
 * The supplier still owes a word about a chosen option: whether its slot has room, or which slots there are, perhaps
 * anew. Only a "no" refuses an order; an open question is waited for, and a lost one asked again.
 */
export const awaitsSupplier = (option: TicketOption) =>
  isChosen(option) && (option.checkingTimes || (option.time ? option.available === null : hasLostTimes(option)));

/** Rules name price groups; a package may have the same id as one. */
export const rulesAreMet = ({ rules = [] }: BookableOption, options: TicketOption[]) =>
  rules.every((rule) =>
    options.some(
      ({ id, type, adults }) => type !== 'package' && Number(id) === Number(rule.option) && adults >= rule.amount,
    ),
  );

export const toursNeedDate = (activity: TicketFields | null) =>
  !!activity?.tour_items?.some((item) => item.price_groups?.some((group) => group.reservation_date_required));

export const termsOf = (activity: TicketFields | null) => activity?.tour_items?.[0]?.terms_and_conditions ?? null;
