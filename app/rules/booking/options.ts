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

export const freshChoice = (option: BookableOption, date: OptionChoice['date']): OptionChoice => ({
  date,
  adults: option.isRequired ? 1 : 0,
  childs: 0,
  availableTimes: [],
  slotsListed: false,
  checkingTimes: false,
  ...noSlot,
});

export const quantityOf = (option: TicketOption) => option.adults + option.childs;
export const isChosen = (option: TicketOption) => quantityOf(option) > 0;

/** Our own record doesn't know of every option that the supplier sells by time. */
export const needsSlot = (option: TicketOption) => !!option.tour_item?.is_time_slot || option.slotsListed;

/** Slots were asked for, and none is free. */
export const lacksFreeSlot = (option: TicketOption) =>
  needsSlot(option) && !!option.date && isChosen(option) && !option.checkingTimes && option.availableTimes.length === 0;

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
