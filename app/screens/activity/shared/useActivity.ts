import { useEffect } from 'react';

import { useLoad, useWaitForFront } from '@/components';
import { useNav, type ScreenProps } from '@/services/navigation';
import { useEvent } from '@/platform/useEvent';
import { ticketRouteFor } from '@/rules/booking/route';
import { log } from '@/services/log';
import { ActivityStore, ConfigStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { ActivityParams } from '@/types/routes/activity';

export const idOf = (params?: ActivityParams) => params?.activity?.id ?? params?.id ?? '';

async function load(id: number | string, inFront: () => Promise<void>) {
  try {
    const activity = await ActivityStore.load(id, inFront);
    if (!activity) return null;
    const whole = await ActivityStore.withPlatformDetails(activity);
    return { activity: whole ?? activity, lacksTickets: !whole };
  } catch (error) {
    log('Load activity error:', error);
    throw error;
  }
}

/** The activity of a screen: what it was opened with, until the whole record has loaded. */
export function useActivity({ name, params }: ScreenProps<'Activity'>['route']) {
  const nav = useNav();
  const id = idOf(params);
  const inFront = useWaitForFront();
  const { data, loading, failed, reload } = useLoad(() => load(id, inFront), [id]);

  const record = data?.activity ?? { ...params.activity, id: Number(id) };
  // The server's record doesn't know the link that led here, whose sender the order credits.
  const activity: Activity = { ...record, referral_code: params.activity?.referral_code };

  const arrive = useEvent(() => {
    if (data === null) return nav.goBack();
    if (!data) return;
    ActivityStore.adopt(activity);
    // The wish stays among the parameters when the open screen is given another activity.
    const wantsTickets = name === 'Reservation' || (params.redirect_to_buy && params.id === id);
    if (data.lacksTickets || !wantsTickets) return;
    nav.push(ticketRouteFor(ConfigStore.payment_gateway), { activity });
  });
  useEffect(() => arrive(), [arrive, data]);

  return { activity, isLoaded: !!data, load: { loading: loading || data === null, failed, reload } };
}
