/*
 * Shows activities as markers on a map, with a card for the selected one and a bar for filters and
 * closing. A ResultsMap made for this mount holds the places, the region and the selection; a
 * tapped marker changes the selection there, and the observer redraws markers and card. Pressing
 * the card leaves the map for the activity.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, Icon, Icons, Loader, Page, Touchable } from '@/components';
import { t } from '@/i18n';
import { MapView } from '@/platform/map';
import { listText } from '@/rules/text/list';
import { openActivity } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { ResultsMap } from '@/stores';
import type { Activity } from '@/types/activity';

import { MapCard } from './MapCard';

/** Making the map while the screen slides in would make it stutter. */
const OPENING_MS = 400;

/**
 * Selection is tested first, so a new activity loses its own marker picture while it is selected.
 */
const pictureOf = (activity: Activity, selected?: Activity) =>
  activity.id === selected?.id ? Icons.marker_selected : activity.new_activity ? Icons.marker_new : Icons.marker;

function Bar() {
  const { open, goBack } = useNav();
  // The bar floats over the map, so it has to clear the status bar itself: an inset of 47 puts it
  // at 62.
  const { top } = useSafeAreaInsets();
  const openFilters = () => open('ModalNavigator', { screen: 'Filters', params: { fromMaps: true } });
  return (
    <View style={[styles.bar, { top: top + 15 }]}>
      <Touchable aria-label={t('a11y.filters')} onPress={openFilters} style={styles.button}>
        <Icon icon="filter_assertive" />
      </Touchable>
      <Touchable aria-label={t('a11y.close')} onPress={goBack} style={[styles.button, styles.divided]}>
        <Icon icon="cross" />
      </Touchable>
    </View>
  );
}

export default observer(function Maps({ route: { params } }: ScreenProps<'Maps'>) {
  const nav = useNav();
  const opener = params?.activity;
  // The initialiser keeps one ResultsMap for the whole mount; a later change of params doesn't
  // replace it.
  const [map] = useState(() => new ResultsMap(opener));
  // Whatever open returns becomes the effect's cleanup, so it must be a function or undefined.
  useEffect(() => map.open(), [map]);

  const [hasOpened, setOpened] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOpened(true), OPENING_MS);
    // Leaving within the 400 ms cancels the timer.
    return () => clearTimeout(timer);
  }, []);

  // The map closes first: an activity's neighbour opens in the stack beneath it.
  function show(activity: Activity) {
    // A second quick tap would otherwise go back twice, as the screen has already begun to leave.
    if (!nav.isInFront()) return;
    nav.goBack();
    // When the map was opened from an activity, that one already lies beneath, so choosing it
    // again just goes back. A different one is pushed on top.
    if (!opener) openActivity(nav, activity);
    else if (activity.id !== opener.id) nav.push('Activity', { activity });
  }

  const { selected } = map;
  // Rebuilt on each render, so a new selection changes the picture and raises the marker.
  const markers = map.places.map(({ activity, position }) => ({
    id: activity.id,
    ...position,
    picture: pictureOf(activity, selected),
    isRaised: activity.id === selected?.id,
    label: listText([activity.location_name, activity.name]),
    onPress: () => map.select(activity),
  }));
  return (
    <Page header={null}>
      {hasOpened ? (
        <MapView
          label={t('maps.singular')}
          initialRegion={map.initialRegion}
          markers={markers}
          showsUser
          onMove={map.moveTo}
          style={styles.map}
        />
      ) : (
        <Loader />
      )}
      {selected && <MapCard activity={selected} onPress={() => show(selected)} />}
      <Bar />
    </Page>
  );
});

const styles = StyleSheet.create({
  map: { flex: 1 },
  bar: {
    position: 'absolute',
    end: 10,
    flexDirection: 'row',
    width: 113,
    height: 43,
    borderRadius: 8,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 8px ${Colors.shadow}`,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  divided: { borderStartWidth: StyleSheet.hairlineWidth, borderColor: Colors.stabledark },
});
