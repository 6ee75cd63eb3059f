/*
 * Lists suggested activities as cards in a sheet. A tap reports the choice to analytics and then
 * opens the activity. The sheet's own scrolling is off because the list brings a paging scroll
 * view.
 */
import { ScrollView } from 'react-native';

import { t } from '@/i18n';
import { labelsOf } from '@/rules/activity/cards';
import { viewedOf } from '@/rules/activity/contentView';
import { Segment, trackContentView } from '@/services/analytics';
import { pushActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import type { Activity } from '@/types/activity';

import { cardOf } from '../cards/ActivityResult';
import { SearchCard } from '../cards/SearchCard';
import { Sheet } from '../modals/Sheet';

type Props = { activities: readonly Activity[]; visible: boolean; closeModal: () => void };

/** What the server suggests with a paid booking. It hides while an activity opened from it covers its screen. */
export function RelatedActivities({ activities, visible, closeModal }: Props) {
  const nav = useNav();

  // Does not close the sheet: its visibility stays with the screen that passes it in.
  function select(activity: Activity) {
    // The two added fields mark the view as coming from this list, in both reports.
    const viewed = { ...viewedOf(activity), related_activity: true, source: 'related_activity' };
    // Tracking gets its own shallow copy and is not awaited, so opening the activity does not wait
    // for it.
    void Segment.track('activitySelected', { ...viewed });
    trackContentView(viewed, { content: 'plain' });
    pushActivity(nav, activity);
  }

  return (
    <Sheet visible={visible} title={t('reservation.you_might_like')} close={closeModal} scrolls={false} height="75%">
      <ScrollView pagingEnabled>
        {activities.map((activity, index) => (
          <SearchCard
            key={index}
            {...cardOf(activity)}
            labels={labelsOf('', activity.categories)}
            last={index === activities.length - 1}
            onPress={() => select(activity)}
          />
        ))}
      </ScrollView>
    </Sheet>
  );
}
