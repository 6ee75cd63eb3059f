import { useLoad } from '@/components';
import { positionOf } from '@/rules/activity/details';
import { currentPosition } from '@/services/currentPosition';
import { log } from '@/services/log';
import { DataStore } from '@/stores';
import type { Activity } from '@/types/activity';

const locate = () => currentPosition().catch((error) => void log('Position error:', error));

/** A ride from here to the activity. It is asked for once, as soon as both ends are known. */
export function useRide(activity: Activity) {
  const { data: here } = useLoad(locate, []);
  const there = positionOf(activity);
  const canAsk = !!here && !!there && there.latitude > 0 && there.longitude > 0;
  const ask = async () =>
    canAsk ? DataStore.getCareemData(here.latitude, here.longitude, { ...there, name: activity.name }) : null;
  return useLoad(ask, [canAsk]).data;
}
