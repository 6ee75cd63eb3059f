import { Segment } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

/** For an observer: the heart of an activity's page. A press is reported even when it leads to the log-in. */
export function useFavorite(activity: Activity) {
  const nav = useNav();
  const isFavorite = UserStore.account.favorite_activities.some(({ id }) => id === activity.id);

  function toggle() {
    void Segment.track('favouriteClicked', { type: isFavorite ? 'remove' : 'add', activityname: activity.name });
    UserStore.toggleFavorite(activity, nav);
  }

  return { isFavorite, toggle };
}
