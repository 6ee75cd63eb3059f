/*
 * Draws a row of four equally wide tabs, an icon over a translated title, and reports the key of
 * the pressed one through `onPressTab`. It neither navigates nor marks a tab as the current one.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Colors, Constants } from '@/theme';

import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

/**
 * `as const` keeps the keys as literals, so the type of `onPressTab` follows this list by itself.
 * Key and title may differ: `Feed` is titled `tab.review`.
 */
const TABS = [
  { key: 'Home', icon: 'home_dark', title: 'tab.home' },
  { key: 'Feed', icon: 'feed', title: 'tab.review' },
  { key: 'Bookings', icon: 'booking', title: 'tab.booking' },
  { key: 'Profile', icon: 'profile_dark', title: 'tab.profile' },
] as const;

/** Looks like the classic tab bar, for a page outside the tabs. */
export function FakeTabBar({ onPressTab }: { onPressTab: (key: (typeof TABS)[number]['key']) => void }) {
  return (
    <View style={styles.bar}>
      {TABS.map(({ key, icon, title }) => (
        <Touchable key={key} onPress={() => onPressTab(key)} style={styles.tab}>
          <Icon icon={icon} />
          <Text style={styles.title}>{t(title)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: Constants.height / 10, borderTopWidth: 1, borderColor: Colors.greyBoarder },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  title: { fontSize: 12, color: Colors.royal },
});
