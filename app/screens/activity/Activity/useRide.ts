import { useLoad } from '@/components';
import { position } from '@/platform/position';
import { positionOf } from '@/rules/activity/details';
import { Segment } from '@/services/analytics';
import { log } from '@/services/log';
import { DataStore } from '@/stores';
import type { Activity } from '@/types/activity';

async function locate() {
  try {
    const here = await position.current();
    Segment.setLocation(here.latitude, here.longitude);
    return here;
  } catch (error) {
    log('Position error:', error);
    return undefined;
  }
}

/** A ride from here to the activity. It is asked for once, as soon as both ends are known. */
export function useRide(activity: Activity) {
  const { data: here } = useLoad(locate, []);
  const there = positionOf(activity);
  const canAsk = !!here && !!there && there.latitude > 0 && there.longitude > 0;
  const ask = async () =>
    canAsk ? DataStore.getCareemData(here.latitude, here.longitude, { ...there, name: activity.name }) : null;
  return useLoad(ask, [canAsk]).data;
}
