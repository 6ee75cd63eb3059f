/*
 * Offers a vendor's activities in two forms: a vertical list that starts short and can be
 * expanded, and a horizontal strip. Both send their presses through navigateToActivity, so
 * tracking and navigation are the same whichever form is shown. The list also owns one video
 * window that its rows share.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  ActivityResult,
  CellHeaderSimple,
  Colors,
  Fonts,
  Glyph,
  Icons,
  Text,
  Touchable,
  VideoModal,
} from '@/components';
import { t } from '@/i18n';
import { viewedOf } from '@/rules/activity/contentView';
import { Segment, trackContentView } from '@/services/analytics';
import { pushActivity } from '@/services/destinations';
import { useNav, type Nav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { Strip, StripCard } from '../shared/strips';

/**
 * With seven activities, five rows and the button appear; with exactly five there is nothing left
 * to reveal, so the button stays away.
 */
const AT_FIRST = 5;

function navigateToActivity(nav: Nav, activity: Activity) {
  // Both events carry the same facts and flag but name different sources, "vendor" and
  // "related_activity". Neither is awaited before the activity opens.
  const viewed = { ...viewedOf(activity), related_activity: true };
  const { currency } = UserStore.account.tenant;
  void Segment.track('activitySelected', { ...viewed, source: 'vendor' });
  trackContentView({ ...viewed, source: 'related_activity' }, { content: 'plain', currency });
  pushActivity(nav, activity);
}

/** What there is to do at one location. */
export function ActivityList({ activities, areProducts }: { activities: Activity[]; areProducts?: boolean | null }) {
  const nav = useNav();
  const [seeMore, setSeeMore] = useState(false);
  // A row puts its video's address here to open the shared window, and null closes it.
  const [video, setVideo] = useState<string | null>(null);
  const shown = seeMore ? activities : activities.slice(0, AT_FIRST);
  // The last row is judged by the full list, not the shown part. Of seven activities, the fifth
  // row is not marked last while the button follows it; once expanded, the seventh is.
  return (
    <>
      <CellHeaderSimple title={t(areProducts ? 'vendor.Products' : 'vendor.activities')} icon={Icons.marker_dark} />
      {shown.map((activity, index) => (
        <ActivityResult
          key={index}
          activity={activity}
          last={index === activities.length - 1}
          handleVideoModal={setVideo}
          onPress={() => navigateToActivity(nav, activity)}
        />
      ))}
      {shown.length < activities.length && (
        <Touchable onPress={() => setSeeMore(true)} style={styles.more}>
          <Text style={styles.moreText}>See More</Text>
          <Glyph name="chevron-down" size={16} color={Colors.positivedarker} />
        </Touchable>
      )}
      <VideoModal url={video} onClose={() => setVideo(null)} />
    </>
  );
}

/** The activities of a vendor that has no location. */
export function ActivityStrip({ activities }: { activities: Activity[] }) {
  const nav = useNav();
  return (
    <>
      <CellHeaderSimple title={t('vendor.activities')} icon={Icons.marker_dark} />
      <Strip
        items={activities}
        card={(activity) => (
          <StripCard
            activity={activity}
            picture={activity.attachment}
            onPress={() => navigateToActivity(nav, activity)}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 48 },
  moreText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.positivedarker },
});
