import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, HtmlView, Icon, Icons, TapArea, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { MapView } from '@/platform/map';
import { hoursText, positionOf } from '@/rules/activity/details';
import { Segment } from '@/services/analytics';
import { openDirections } from '@/services/directions';
import type { Activity } from '@/types/activity';

type Props = { activity: Activity };

const MAP_SPAN = { latitudeDelta: 0.2, longitudeDelta: 0.2 };
const listPrefixes = { ol: (index: number) => <Text style={styles.number}>{`${index + 1})`}</Text> };

export function Terms({ activity }: Props) {
  const html = activity.tour_items?.[0]?.terms_and_conditions;
  if (!html) return <Text style={styles.none}>{t('activity.no_terms')}</Text>;
  return (
    <TapArea onPress={() => void Segment.track('termsAndConditions')}>
      <HtmlView
        html={html}
        baseFontStyle={styles.terms}
        imagesMaxWidth={Constants.width - 40}
        listsPrefixesRenderers={listPrefixes}
      />
    </TapArea>
  );
}

export function ActivityLocation({ activity }: Props) {
  const nav = useNav();
  const { id, location_name, hide_map } = activity;
  const position = positionOf(activity);
  if (hide_map) return <Text style={styles.none}>{t('activity.no_location')}</Text>;
  return (
    <>
      {position && (
        <MapView
          label={t('a11y.showMap')}
          initialRegion={{ ...position, ...MAP_SPAN }}
          markers={[{ id, ...position, picture: Icons.marker_selected, label: location_name ?? '' }]}
          onPress={() => nav.open('ModalNavigator', { screen: 'Maps', params: { activity } })}
          style={styles.map}
        />
      )}
      <MapActions activity={activity} />
    </>
  );
}

function MapActions({ activity }: Props) {
  const { name, location_name, address, company } = activity;
  const position = positionOf(activity);

  function openWithMaps() {
    void Segment.track('mapOpened', { activityname: name, vendor: location_name });
    openDirections(position);
  }

  return (
    <View style={styles.place}>
      <Icon icon="marker_positive" />
      <View style={styles.lines}>
        <Text style={styles.bold}>{company?.name || location_name}</Text>
        {!!address && <Text style={styles.plain}>{address}</Text>}
        {position && (
          <Touchable role="link" hitSlop={12} onPress={openWithMaps} style={styles.link}>
            <Text style={[styles.bold, styles.linkText]}>{t('shared.open.maps')}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

export function OpeningDays({ activity }: Props) {
  return activity.available_days?.map((entry, index) => (
    <View key={index} style={styles.day}>
      <Text style={styles.bold}>{entry.day}</Text>
      <Text style={styles.plain}>{hoursText(entry)}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  none: { paddingVertical: 16, fontSize: 14, color: Colors.royal, textAlign: 'center' },
  terms: { fontSize: 14, lineHeight: 25 },
  number: { fontSize: Fonts.xs, lineHeight: 25, color: Colors.dark },
  map: { height: 200, borderRadius: 12, overflow: 'hidden' },
  place: { flexDirection: 'row', gap: 12 },
  lines: { flex: 1, gap: 2 },
  bold: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.dark },
  plain: { fontSize: 14, lineHeight: 20, color: Colors.royal },
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
  linkText: { color: Colors.positivedarker },
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
