/*
 * Passes requests on to booking partners and builds the estimate for a children's ride. Most calls
 * go through `orNothing`, which turns a failure into a log line and an undefined result, so
 * callers test for a value and need no catch. A ride takes three requests in a row, and a missing
 * answer to one of them means there is no ride.
 */
import { t } from '@/i18n';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { RideEstimate, TableQuery, TableRequest } from '@/types/partner';
import type { OptionId } from '@/types/ticket';

const RIDE_FOR_CHILDREN = 'Careem Kids';

type Destination = { latitude: number; longitude: number; name?: string | null };

/**
 * `void` turns whatever `log` returns into undefined, so the log's own result can't pass for data.
 */
const orNothing = <Data>(logText: string, call: Promise<Data>): Promise<Data | undefined> =>
  call.catch((error) => void log(logText, error));

async function rideEstimate(latitude: number, longitude: number, to: Destination): Promise<RideEstimate | null> {
  const offer = await Api.getCareemProducts(latitude, longitude);
  // Both the name and the availability must match. An empty list gives undefined at `.at(-1)`,
  // just as a missing product list does.
  const product = offer.data?.products
    ?.filter(({ display_name, availibility_now }) => display_name === RIDE_FOR_CHILDREN && availibility_now)
    .at(-1);
  if (!product) return null;

  const { product_id } = product;
  // Asked after the products, because waiting time and price are both for one `product_id`. An
  // empty answer here saves the price request.
  const arrival = await Api.getCareemArrivalTime(latitude, longitude, product_id);
  if (!arrival.data) return null;
  const price = await Api.getCareemPrice(latitude, longitude, to.latitude, to.longitude, product_id);
  if (!price.data) return null;
  // `product_id`, `pickup` and `dropoff` stand after the spread, so they win over fields of the
  // same name in the price reply.
  return {
    eta: arrival.data.times?.[0]?.eta,
    ...price.data,
    product_id,
    pickup: { latitude, longitude, nickname: t('search.position') },
    dropoff: { latitude: to.latitude, longitude: to.longitude, nickname: to.name ?? '' },
  };
}

/** Only `makeReservation` rejects: the others log a failure and resolve with nothing. */
export const partners = {
  checkAvailability: (query: TableQuery) => orNothing('getAvailability', Api.getAvailability(query)),
  makeReservation: (request: TableRequest) => Api.makeReservation(request),

  getRaynaPrices: (payload: object, timeOptionId: OptionId) =>
    orNothing('get rayna prices', Api.getRaynaPrices(payload, timeOptionId)),
  getRaynaGlobalPrices: (payload: { CityTourId: OptionId }) =>
    orNothing('rayna global price', Api.getRaynaGlobalPrices(payload)),
  getRaynaAvailability: (payload: object) =>
    orNothing('getRaynaPlatformAvailability', Api.getRaynaAvailability(payload)),
  getRaynaAvailabilityNew: (payload: object) =>
    orNothing('getRaynaPlatformAvailability', Api.getRaynaAvailabilityNew(payload)),
  getRaynaTimeslots: (payload: object) => orNothing('rayna time slot', Api.getRaynaTimeslots(payload)),

  // Turns the undefined of a logged failure into the null that also means no car was found, so
  // callers have one value to test for.
  getCareemData: async (latitude: number, longitude: number, destination: Destination) =>
    (await orNothing('Ride estimate error:', rideEstimate(latitude, longitude, destination))) ?? null,
};
