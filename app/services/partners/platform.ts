/*
 * Asks the booking platform for an activity or its availabilities on a date, and leaves the
 * shaping of the reply to the booking rules. Both calls build on `activityUrl`.
 */
import { path, withQuery } from '@/rules/address';
import { freePlatformSlots, platformDetails, type PlatformAvailability } from '@/rules/booking/platform';
import { Constants } from '@/theme/constants';
import type { OptionId } from '@/types/ticket';

import { callExternalApi } from '../api/client';

const activityUrl = (id: OptionId) => Constants.booking_platform.url + path`/activities/${id}`;

export async function getBookingPlatformActivity(id: OptionId) {
  const { data } = await callExternalApi(activityUrl(id));
  return platformDetails(data);
}

export async function getBookingPlatformAvailability(id: OptionId, date: string) {
  const url = withQuery(`${activityUrl(id)}/availabilities`, { date });
  // The type argument is a promise to the compiler; nothing here checks the reply against it.
  const { data } = await callExternalApi<PlatformAvailability[]>(url);
  return freePlatformSlots(data);
}
