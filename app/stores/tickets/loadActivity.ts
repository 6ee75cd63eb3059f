import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Activity } from '@/types/activity';
import type { OptionId, PlatformDetails } from '@/types/ticket';

const logged = (text: string) => (failure: unknown) => void log(text, failure);

const askPlatform = (id: OptionId) => Api.getBookingPlatformActivity(id).catch(logged('getBookingPlatformActiity'));

/** The activity's full record with, if it is sold there, the booking platform's options. Nothing after a failure. */
export async function loadActivity(
  known: Activity,
): Promise<{ activity: Activity; platform?: PlatformDetails } | undefined> {
  // Where the platform's id is known already, both are asked at once.
  const early = known.bookingplatform_id ? askPlatform(known.bookingplatform_id) : undefined;
  const activity = await Api.getActivity(known.id).then((reply) => reply.data, logged('get activity'));
  if (!activity?.id) return undefined;
  if (!activity.bookingplatform_id) return { activity };

  const platform = await (early ?? askPlatform(activity.bookingplatform_id));
  return platform && { activity, platform };
}
