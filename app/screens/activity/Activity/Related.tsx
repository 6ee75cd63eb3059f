/*
 * Shows up to two strips of activity cards, each under its own heading, and opens the card that is
 * pressed. Both lists arrive inside the activity that is passed in, so nothing is loaded here. A
 * press is tracked first and then pushes the screen of the pressed activity.
 */
import { Fragment } from 'react';

import { CellHeaderSimple, Icons } from '@/components';
import { t } from '@/i18n';
import { viewedOf } from '@/rules/activity/contentView';
import { Segment } from '@/services/analytics';
import { pushActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import type { Activity } from '@/types/activity';

import { Strip, StripCard } from '../shared/strips';

/** The vendor's other activities, and those of the same category. */
export function Related({ activity }: { activity: Activity }) {
  const nav = useNav();
  const location = activity.location_name ?? '';

  function open(related: Activity) {
    // The spread fields describe the pressed card, while originalActivityName keeps the activity
    // the user came from.
    void Segment.track('activitySelected', {
      ...viewedOf(related),
      related_activity: true,
      source: 'related_activity',
      originalActivityName: activity.name,
    });
    pushActivity(nav, related);
  }

  const strips = [
    ['activity.more_activities_from', Icons.marker_dark, activity.more_activities_from_vendor],
    ['activity.related_activities', Icons.emoji_dark, activity.more_activities_with_same_category],
  ] as const;

  // The double negation turns a missing or empty list into false, which renders nothing, heading
  // included. A bare length of 0 would be rendered as a number outside a Text.
  return strips.map(
    ([title, icon, activities]) =>
      !!activities?.length && (
        <Fragment key={title}>
          <CellHeaderSimple title={t(title, { location })} icon={icon} />
          <Strip
            items={activities}
            card={(related) => (
              <StripCard activity={related} picture={related.attachment_large} onPress={() => open(related)} />
            )}
          />
        </Fragment>
      ),
  );
}
