/*
 * Checks that a restaurant's id outranks the gateway, and that an undefined gateway counts as
 * checkout but null doesn't.
 */
import { bookingRouteFor } from './route';

test.each([
  [7001, 'tellr', 'ReserveOut'],
  [null, 'checkout', 'NewTickets'],
  [null, undefined, 'NewTickets'],
  [null, null, 'Tickets'],
  [null, 'tellr', 'Tickets'],
])('the restaurant %p with the gateway %p is booked on %p', (reserve_out_id, gateway, route) => {
  expect(bookingRouteFor({ reserve_out_id }, gateway)).toBe(route);
});
