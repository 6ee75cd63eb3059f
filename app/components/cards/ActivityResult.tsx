import { observer } from 'mobx-react-lite';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { isInAbuDhabi, labelsOf, placeOf, ratingOf, selectionOf } from '@/rules/activity/cards';
import { Segment } from '@/services/analytics';
import { DataStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { SearchCard, type SearchCardProps } from './SearchCard';

type Props = Pick<SearchCardProps, 'mode' | 'last' | 'handleVideoModal' | 'cardStyleOverrides'> & {
  activity: Activity;
  /** For analytics: the list that holds the row, and the collection's name. */
  source?: string;
  collection?: string | null;
};

/** An activity in a list; a tap opens it. */
export const ActivityResult = observer(function ActivityResult({ activity, source, collection, ...card }: Props) {
  const { open } = useNav();

  function select() {
    void Segment.track('activitySelected', {
      ...selectionOf(activity),
      source: source ?? '',
      collectionName: collection ?? '',
    });
    open('ActivityFlow', { screen: 'Activity', params: { activity } });
  }

  return (
    <SearchCard
      {...card}
      activity={activity}
      title={activity.name}
      location={placeOf(activity)}
      labels={labelsOf(DataStore.formatAges(activity.ages), activity.categories)}
      source={activity.attachment ?? activity.company?.attachment}
      rating={ratingOf(activity)}
      label={!!activity.free_activity && t('labels.free')}
      deal={!!activity.has_deal && t('labels.deal')}
      new={activity.new_activity}
      when={activity.matching_dates}
      distance={activity.distance}
      auh={{ visible: isInAbuDhabi(activity), position: 'left' }}
      onPress={select}
    />
  );
});
