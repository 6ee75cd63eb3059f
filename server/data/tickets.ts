/*
 * Turns an activity's offer into the ticket fields of its reply, and matches an ordered line back
 * to the option it names. Both directions go through the same id helpers, so an id sent out by
 * tourItem is one that isOrdered recognises when it comes back. Unit prices are read from the
 * offer both times; a line carries ids, not prices.
 */
import type { OptionId, TicketFields, TimeOption, TourItem } from '../../app/types/ticket';
import type { Locale } from '../support/http';
import { offerOf, type Offer, type Option, type Sold } from './offers';

// Every system has ids of its own, so a request that mixes them up finds nothing.
export const partnerIdOf = (activity: Sold) => 90_000 + activity.id;
/**
 * Option 7 is 500007 to the supplier and, through the next helper, 100007 as a time option.
 */
export const supplierIdOf = (option: Option) => 500_000 + option.id;
const timeOptionIdOf = (option: Option) => 100_000 + option.id;

/**
 * A null original price means the option is no deal; tourItem sorts options into groups by it.
 */
const prices = (option: Option, locale: Locale) => ({
  name: option.name[locale],
  price_adult: option.adult,
  original_price_adult: option.formerAdult ?? null,
});

function tourItem(activity: Sold, offer: Offer, locale: Locale): TourItem {
  const fromSupplier = activity.booking === 'rayna';
  // The sequence is given before the options are split into groups, so it stays unique across
  // both.
  const time_options = offer.options.map((option, sequence): TimeOption => ({
    sequence,
    id: timeOptionIdOf(option),
    description: option.about?.[locale] ?? null,
    ...prices(option, locale),
    ...(fromSupplier
      ? { rayna_id: supplierIdOf(option), price_child: option.child }
      : { price_group_row_id: option.id, price_child: 0 }),
  }));
  // Deals come first, and an empty group is dropped: if all the options have a former price, one
  // group is left.
  return {
    belongable_type: fromSupplier ? 'Rayna::TourItem' : 'Tavo::TourItem',
    tavo_tour_item_id: fromSupplier ? null : activity.id,
    rayna_id: fromSupplier ? partnerIdOf(activity) : null,
    is_time_slot: offer.options.some((option) => option.timed),
    terms_and_conditions: offer.terms?.[locale] ?? null,
    // Only deals show their saving in per cent: any other option would read "0% off".
    price_groups: [true, false]
      .map((isDeal) => ({
        group_type: 'ticket',
        show_as_percentage: isDeal,
        reservation_date_required: !!offer.needsDate,
        time_options: time_options.filter((option) => !!option.original_price_adult === isDeal),
      }))
      .filter((group) => group.time_options.length > 0),
  };
}

/** The ticket fields of an activity's reply. The booking platform lists its options itself. */
export function ticketFieldsOf(activity: Sold, locale: Locale): Omit<TicketFields, 'book_now'> {
  // An activity without an offer still gets a full reply, with empty lists and false flags.
  const offer = offerOf(activity);
  const onPlatform = activity.booking === 'booking_platform';
  // Deliveries keep their plain option id, without an offset.
  const time_options = offer?.deliveries?.map((option) => ({ id: option.id, ...prices(option, locale) }));
  return {
    bookingplatform_id: onPlatform ? partnerIdOf(activity) : null,
    tour_items: offer && !onPlatform ? [tourItem(activity, offer, locale)] : [],
    deliver_fees: time_options ? [{ price_groups: [{ group_type: 'delivery', time_options }] }] : [],
    ask_for_child_details: !!offer?.asksForChildren,
    ask_for_delivery_details: !!offer?.asksForAddress,
  };
}

type Line = {
  price_group_row_id?: OptionId | null;
  rayna_id?: OptionId | null;
  tickable_id?: OptionId | null;
  tickable_type?: string | null;
};

/**
 * Number() makes an id match whether it comes as text or as a number. What price_group_row_id
 * holds depends on the seller: the option's own id for 'tavo', the time option's id for 'rayna'.
 */
function isOrdered(activity: Sold, line: Line, option: Option): boolean {
  if (activity.booking === 'tavo') return Number(line.price_group_row_id) === option.id;
  if (activity.booking === 'rayna') {
    // Both ids must name the same option: option 7 needs 500007 together with 100007.
    return Number(line.rayna_id) === supplierIdOf(option) && Number(line.price_group_row_id) === timeOptionIdOf(option);
  }
  // The type must agree both ways, so a package isn't found by a line of another type, nor another
  // option by a package line.
  return Number(line.tickable_id) === option.id && (line.tickable_type === 'package') === (option.kind === 'package');
}

/** The true name and unit prices of an order's line; nothing when the activity doesn't sell it. */
export function priceOfLine(activity: Sold, line: Line) {
  const { options = [], deliveries = [] } = offerOf(activity) ?? {};
  // Options are searched before deliveries, and the first match wins.
  const option = [...options, ...deliveries].find((entry) => isOrdered(activity, line, entry));
  // `includes` compares by identity, so it needs the found entry itself and not the copy made
  // here.
  return option && { ...option, child: option.child ?? 0, isDelivery: deliveries.includes(option) };
}
