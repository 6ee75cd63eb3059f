import type { Activity } from '@/types/activity';

export type BookingRoute = 'ReserveOut' | 'NewTickets' | 'Tickets';

export const ticketRouteFor = (gateway: string | null) => (gateway === 'checkout' ? 'NewTickets' : 'Tickets');

/** The screen on which an activity is booked. Cards name no gateway, and so never lead to the older ticket screen. */
export function bookingRouteFor(
  activity: Pick<Activity, 'reserve_out_id'>,
  gateway: string | null = 'checkout',
): BookingRoute {
  if (activity.reserve_out_id) return 'ReserveOut';
  return ticketRouteFor(gateway);
}
