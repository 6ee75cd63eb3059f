/*
 * Shows a place's name and address with a link to directions, leaving out whichever part is
 * missing. The same position decides whether the link is drawn and where it leads.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Icon, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { placeFactsOf, positionOf } from '@/rules/activity/details';
import { Segment } from '@/services/analytics';
import { openDirections } from '@/services/directions';
import type { Activity, Company } from '@/types/activity';

type Props = { place: Activity | Company; company?: Company | null; style?: StyleProp<ViewStyle> };

/** Who is there, where that is, and the way there. */
export function Address({ place, company, style }: Props) {
  const position = positionOf(place);
  // The company's name comes first; an empty one falls through to the place's location name.
  const title = company?.name || place.location_name;
  // With nothing to tell, not even the marker icon is drawn. A position alone is enough to keep
  // the block, which then holds just the link.
  if (!title && !place.address && !position) return null;

  function openWithMaps() {
    // The event goes out before the directions open, as that may take the user out of the app. The
    // link exists only when there is a position, so openDirections is not reached without one.
    void Segment.track('mapOpened', placeFactsOf(place));
    openDirections(position);
  }

  return (
    <View style={[styles.place, style]}>
      <Icon icon="marker_positive" />
      <View style={styles.lines}>
        {!!title && <Text style={styles.bold}>{title}</Text>}
        {!!place.address && <Text style={styles.plain}>{place.address}</Text>}
        {position && (
          <Touchable role="link" hitSlop={12} onPress={openWithMaps} style={styles.link}>
            <Text style={[styles.bold, styles.linkText]}>{t('shared.open.maps')}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', gap: 12 },
  lines: { flex: 1, gap: 2 },
  bold: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.dark },
  plain: { fontSize: 14, lineHeight: 20, color: Colors.royal },
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
  linkText: { color: Colors.positivedarker },
});
