/*
 * Draws a section's heading, with an author line below it when the sub-bucket names one, and a
 * link to the rest of the section on the right. The link needs `navigation`; where it leads
 * depends on `search` or `subBucket`. Each press is reported to analytics before the screen opens.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import type { Nav } from '@/services/navigation';
import type { RootParams } from '@/types/routes';
import { Segment } from '@/services/analytics';
import { Colors, Fonts } from '@/theme';

import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = {
  title?: string | null;
  /** With it, "See more" is shown. */
  navigation?: Nav;
  /**
   * Handed unchanged to the Search screen as its params; its `sorting` also picks the name that
   * analytics gets.
   */
  search?: RootParams['Search'];
  subBucket?: { id: number | string; author?: { name?: string | null } | null };
};

export function SectionTitle({ title, navigation, search, subBucket }: Props) {
  // Takes the navigation as an argument because the JSX below has already checked that it exists.
  // With neither `search` nor `subBucket` a press does nothing.
  function seeMore({ open }: Nav) {
    if (search) {
      // Any sorting but 'recent', a missing one included, counts as recommended. `void` leaves the
      // event unawaited, so a slow report can't delay the screen.
      void Segment.track('seeMoreClicked', {
        type: search.sorting === 'recent' ? 'newActivities' : 'recommendedActivities',
      });
      open('Search', search);
    }
    if (subBucket) {
      void Segment.track('seeMoreClicked', { type: 'subbucket', subBucket });
      open('ActivityFlow', { screen: 'Explore', params: { bucket: subBucket, id: undefined } });
    }
  }

  // A missing bucket, author or name all end as a falsy value here, and the author line is then
  // left out.
  const author = subBucket?.author?.name;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {!!author && <Text style={styles.small}>{`${t('shared.byUp')}: ${author}`}</Text>}
      </View>
      {navigation && (
        <Touchable hitSlop={10} onPress={() => seeMore(navigation)} style={styles.link}>
          <Text style={styles.small}>{t('shared.more')}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 15, paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  small: { fontSize: Fonts.s, color: Colors.dark },
  link: { paddingVertical: 4 },
});
