/*
 * Supplies the bodies of the terms, location and opening days tabs, each drawn from the activity
 * alone with no loading of its own. Terms and location put a short message in place of missing or
 * hidden content, while opening days simply draw nothing.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, TapArea, TermsText, Text } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { hoursText } from '@/rules/activity/details';
import { Segment } from '@/services/analytics';
import type { Activity } from '@/types/activity';

import { Address } from '../shared/Address';
import { PlaceMap } from '../shared/PlaceMap';

type Props = { activity: Activity };

export function Terms({ activity }: Props) {
  // Terms come from the first tour item; later items are not looked at. A missing list, an empty
  // list and an empty text all lead to the message below.
  const html = activity.tour_items?.[0]?.terms_and_conditions;
  if (!html) return <Text style={styles.none}>{t('activity.no_terms')}</Text>;
  return (
    <TapArea onPress={() => void Segment.track('termsAndConditions')}>
      <TermsText html={html} />
    </TapArea>
  );
}

export function ActivityLocation({ activity }: Props) {
  const nav = useNav();
  // The flag hides the address and its directions link too, not just the map.
  if (activity.hide_map) return <Text style={styles.none}>{t('activity.no_location')}</Text>;
  return (
    <>
      <PlaceMap
        place={activity}
        name={activity.location_name}
        onPress={() => nav.open('ModalNavigator', { screen: 'Maps', params: { activity } })}
        style={styles.map}
      />
      <Address place={activity} company={activity.company} />
    </>
  );
}

export function OpeningDays({ activity }: Props) {
  // The index can serve as key because the rows keep no state.
  return activity.available_days?.map((entry, index) => (
    <View key={index} style={styles.day}>
      <Text style={styles.bold}>{entry.day}</Text>
      <Text style={styles.plain}>{hoursText(entry)}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  none: { paddingVertical: 16, fontSize: 14, color: Colors.royal, textAlign: 'center' },
  map: { height: 200, borderRadius: 12, overflow: 'hidden' },
  bold: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.dark },
  plain: { fontSize: 14, lineHeight: 20, color: Colors.royal },
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
