/*
 * Lays the selected activity over the bottom of the map as a search card with a link beneath it. A
 * gradient darkens the map behind them so that the light link text can be read. The card and the
 * link run the same onPress, and the parent decides where that leads.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { cardOf, Colors, Fonts, Icon, SearchCard, Text, Touchable, useClearance } from '@/components';
import { t } from '@/i18n';
import { labelsOf } from '@/rules/activity/cards';
import { listText } from '@/rules/text/list';
import { DataStore } from '@/stores';
import type { Activity } from '@/types/activity';

/**
 * The second part of the location is the branch, or the area name when the branch is empty or
 * missing.
 */
export const MapCard = observer(function MapCard({ activity, onPress }: { activity: Activity; onPress: () => void }) {
  const clearance = useClearance();
  return (
    <View style={[styles.foot, { paddingBottom: clearance }]}>
      <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.55)']} style={styles.shade} />
      <View style={styles.card}>
        <SearchCard
          {...cardOf(activity)}
          location={listText([activity.location_name, activity.branch || activity.area_name])}
          excerpt={activity.excerpt}
          labels={labelsOf(DataStore.formatAges(activity.ages), activity.categories)}
          onPress={onPress}
          last
        />
      </View>
      <Touchable onPress={onPress} style={styles.link}>
        <Text style={styles.linkText}>{t('maps.view_activity')}</Text>
        <Icon icon="chevron_right_light" />
      </Touchable>
    </View>
  );
});

/**
 * With box-none the foot takes no touches itself, so the map can still be dragged beside the card,
 * and the shade lets touches through as well.
 */
const styles = StyleSheet.create({
  foot: { position: 'absolute', start: 0, end: 0, bottom: 0, paddingTop: 30, pointerEvents: 'box-none' },
  shade: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  card: { marginHorizontal: 10, borderRadius: 11, backgroundColor: Colors.light },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 8, height: 48, paddingHorizontal: 20 },
  linkText: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.light },
});
