import { useEffect, useRef } from 'react';

import { useIsInFront, useLoad, useWaitForFront } from '@/components';
import { useNav, type ScreenProps } from '@/services/navigation';
import { useEvent } from '@/platform/useEvent';
import { ticketRouteFor } from '@/rules/booking/route';
import { nothingIfGone } from '@/rules/failure';
import { log } from '@/services/log';
import { ActivityStore } from '@/stores';
import type { Activity } from '@/types/activity';
import type { ActivityParams } from '@/types/routes/activity';

import { gatewayOf } from './booking';

/** A link may name the activity by a text that isn't its number. */
export const idOf = (params?: ActivityParams) => params?.activity?.id ?? params?.id ?? '';

/** A screen's key: opened again for another activity, it gets new parameters and has to start anew. */
export const visitOf = (params: ActivityParams) => `${idOf(params)} ${!!params.redirect_to_buy}`;

/** Null when the family declines to go to its city, and nothing for one that was taken down. */
async function load(id: number | string, inFront: () => Promise<void>, waitsForPlatform: boolean) {
  try {
    const activity = await ActivityStore.load(id, inFront);
    if (!activity) return null;
    const details = waitsForPlatform ? await ActivityStore.platformDetailsOf(activity) : {};
    return { activity: { ...activity, ...details }, lacksTickets: !details };
  } catch (error) {
    log('Load activity error:', error);
    return nothingIfGone(error);
  }
}

/** The activity of a screen: what it was opened with, until the whole record has loaded. */
export function useActivity({ name, params }: ScreenProps<'Activity'>['route'], { waitsForPlatform = true } = {}) {
  const nav = useNav();
  const id = idOf(params);
  const inFront = useWaitForFront();
  const { data, loading, failed, reload } = useLoad(() => load(id, inFront, waitsForPlatform), [id]);
  const isInFront = useIsInFront();
  const hasRedirected = useRef(false);

  const record = data?.activity ?? { ...params.activity, id: Number(id) };
  // The server's record doesn't know the link that led here, whose sender the order credits.
  const activity: Activity = { ...record, referral_code: params.activity?.referral_code };

  const arrive = useEvent(() => {
    if (data === null) return nav.goBack();
    if (!data || !isInFront) return;
    // The wish stays among the parameters when the open screen is given another activity.
    const wantsTickets = name === 'Reservation' || (params.redirect_to_buy && params.id === id);
    if (data.lacksTickets || !wantsTickets || hasRedirected.current) return;
    hasRedirected.current = true;
    nav.push(ticketRouteFor(gatewayOf(activity)), { activity });
  });
  useEffect(() => arrive(), [arrive, data, isInFront]);

  return { activity, isLoaded: !!data, load: { loading: loading || data === null, failed, reload } };
}
