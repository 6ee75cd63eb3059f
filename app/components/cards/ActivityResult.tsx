import { observer } from 'mobx-react-lite';

import { t } from '@/i18n';
import { openActivity } from '@/services/destinations';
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
  /** For a screen that can't be left at any time: it decides when the activity opens. */
  leaveFor?: (elsewhere: () => void) => void;
  /** For a list that reports and opens in a way of its own. */
  onPress?: () => void;
};

/** What a row shows of an activity, but for its labels. */
export const cardOf = (activity: Activity) =>
  ({
    activity,
    title: activity.name,
    location: placeOf(activity),
    source: activity.attachment ?? activity.company?.attachment,
    rating: ratingOf(activity),
    label: !!activity.free_activity && t('labels.free'),
    deal: !!activity.has_deal && t('labels.deal'),
    new: activity.new_activity,
    when: activity.matching_dates,
    distance: activity.distance,
    auh: { visible: isInAbuDhabi(activity), position: 'left' },
  }) as const;

/** An activity in a list; a tap opens it. */
export const ActivityResult = observer(function ActivityResult({
  activity,
  source,
  collection,
  leaveFor,
  onPress,
  ...card
}: Props) {
  const nav = useNav();

  function select() {
    void Segment.track('activitySelected', {
      ...selectionOf(activity),
      source: source ?? '',
      collectionName: collection ?? '',
    });
    openActivity(nav, activity);
  }

  return (
    <SearchCard
      {...card}
      {...cardOf(activity)}
      labels={labelsOf(DataStore.formatAges(activity.ages), activity.categories)}
      onPress={onPress ?? (leaveFor ? () => leaveFor(select) : select)}
    />
  );
});
