/*
 * Answers ride-hailing calls from a fixed product list and the list of cities. A request under the
 * base path must pass the token check before its query is parsed. The position then decides
 * whether there is service and in which currency, while the product gives the waiting time and the
 * base fare.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import { cities } from '../data/cities';
import { checked, found, Refusal } from '../support/http';

const TOKEN = 'local';
const KILOMETRES_PER_DEGREE = 105;
const SERVED_KILOMETRES = 60;

const products = [
  { product_id: 1, display_name: 'Comfort', availibility_now: true, eta: 180, baseFare: 8 },
  { product_id: 7, display_name: 'Careem Kids', availibility_now: true, eta: 420, baseFare: 15 },
];

/**
 * Query values arrive as text, so they are converted; a missing one becomes NaN and is refused.
 */
const number = z.coerce.number();
const positionQuery = z.object({ latitude: number, longitude: number });
const pickupQuery = z.object({ start_latitude: number, start_longitude: number, product_id: number });
const rideQuery = pickupQuery.extend({ end_latitude: number, end_longitude: number, booking_type: z.literal('NOW') });

/**
 * Degrees of latitude and longitude count as equally long: differences of 0.3 and 0.4 give 0.5 ×
 * 105 = 52.5 km, within the served distance.
 */
const kilometres = (latitudes: number, longitudes: number) => Math.hypot(latitudes, longitudes) * KILOMETRES_PER_DEGREE;
/**
 * The first city in list order within range wins, not the nearest.
 */
const cityAt = (latitude: number, longitude: number) =>
  cities.find((city) => kilometres(city.latitude - latitude, city.longitude - longitude) < SERVED_KILOMETRES);
const productOf = (id: number) =>
  found(
    products.find((product) => product.product_id === id),
    'Product',
  );

/** The ride-hailing service, which drives in and around our cities. */
export const rideHailingRoutes = () =>
  new Hono()
    .basePath('/partners/careem/v1')
    .use(async (c, next) => {
      if (c.req.header('Authorization') !== TOKEN) throw new Refusal(401, 'Invalid token');
      await next();
    })

    .get('/products', (c) => {
      const { latitude, longitude } = checked(c.req.query(), positionQuery);
      return c.json({ products: cityAt(latitude, longitude) ? products : [] });
    })

    .get('/estimates/time', (c) => {
      const { product_id, eta } = productOf(checked(c.req.query(), pickupQuery).product_id);
      return c.json({ times: [{ product_id, eta }] });
    })

    .get('/estimates/price', (c) => {
      const ride = checked(c.req.query(), rideQuery);
      const { currency } = found(cityAt(ride.start_latitude, ride.start_longitude), 'Service area');
      const distance = kilometres(ride.end_latitude - ride.start_latitude, ride.end_longitude - ride.start_longitude);
      // Comfort over 10 km costs 8 + 25 = 33, and the estimate then reads 33-40, since 39.6 is
      // rounded.
      const fare = Math.round(productOf(ride.product_id).baseFare + distance * 2.5);
      return c.json({ estimate: `${currency} ${fare}-${Math.round(fare * 1.2)}`, currency_code: currency });
    });
