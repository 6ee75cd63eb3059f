import { mayBook, openBooking } from '@/components';
import type { Nav } from '@/services/navigation';
import { linkAddress } from '@/rules/links/webAddress';
import { openOutside } from '@/services/openOutside';
import { ConfigStore, DataStore } from '@/stores';
import type { Activity } from '@/types/activity';

export function openTicketLink({ ticket_url }: Activity): void {
  const address = linkAddress(ticket_url);
  if (address) openOutside(address);
}

/** The activity's own, once its whole record has come. */
export const gatewayOf = ({ payment_gateway }: Activity) => payment_gateway ?? ConfigStore.payment_gateway;

/** Opens the booking with one of the activity's ticket options chosen; without a gateway, never on the older screen. */
export function buyOption(nav: Nav, activity: Activity, timeOption: string, gateway?: string | null): void {
  if (activity.ticket_url && mayBook()) return openTicketLink(activity);
  openBooking(nav, activity, {
    gateway,
    timeOption,
    onBook: () => DataStore.searchParams.set({ reservationPersons: 1 }),
  });
}
