/*
 * Draws up to three underlined links from an activity's place, leaving out those without text. The
 * venue leads to the company's page, the branch to a text search within a city, and the area to a
 * search by area. All three depend on the company: without its id they are still shown but can't
 * be pressed.
 */
import { StyleSheet, View } from 'react-native';

import { openVendor } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { DataStore } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';

import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = { activity: Pick<Activity, 'location_name' | 'branch' | 'area_name' | 'company'> };

/** An activity's venue, branch and area, which lead to the venue's page or to a search. */
export function LocationCrumblePath({ activity: { location_name, branch, area_name, company } }: Props) {
  const nav = useNav();

  // The search takes the store's whole area record, which is looked up by its exact name. If the
  // store has no such area, the press does nothing.
  function searchArea() {
    const area = DataStore.areas.find(({ name }) => name === area_name);
    if (area) nav.open('Search', { areas: [area] });
  }

  const crumbs = [
    { text: location_name, open: () => company && openVendor(nav, company) },
    {
      text: branch,
      // The city is read from the area's name, with case mattering: "Marina AD" gives abu_dhabi,
      // while "Marina" or no area at all gives dubai.
      open: () => nav.open('Search', { q: branch ?? '', city: area_name?.includes('AD') ? 'abu_dhabi' : 'dubai' }),
    },
    { text: area_name, open: searchArea },
  ];

  return (
    <View style={styles.row}>
      {crumbs.map(
        ({ text, open }, place) =>
          !!text && (
            <Touchable key={place} role="link" hitSlop={6} disabled={!company?.id} onPress={open} style={styles.crumb}>
              <Text numberOfLines={1} style={styles.text}>
                {text}
              </Text>
            </Touchable>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, marginEnd: 60 },
  crumb: { maxWidth: '100%', paddingVertical: 3 },
  text: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.royal, textDecorationLine: 'underline' },
});
