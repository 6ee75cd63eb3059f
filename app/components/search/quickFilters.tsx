/*
 * Draws a pill of search shortcuts and wires it to search state in two ways. `HomeCategoryFilters`
 * writes its filters into `SearchStore`, while `HorizontailHomeCategoryFilters` calls search
 * methods on `TavoSearchStoreNew`; both then open the Search screen. `locate` supplies the
 * position to both, and they check that their screen is still in front after waiting for it.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { currentPosition, tellNoPosition } from '@/services/currentPosition';
import { useNav } from '@/services/navigation';
import { SearchStore, TavoSearchStoreNew } from '@/stores';
import { Colors, Constants, Fonts } from '@/theme';

import { field } from '../forms/field';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = { hasShadow?: boolean };
type BarProps = Props & { nearMe: () => void; weekend: () => void; whatsOn: () => void };

const QuickFilterBar = observer(function QuickFilterBar({ hasShadow, nearMe, weekend, whatsOn }: BarProps) {
  // Reading `loading` inside the observer is what redraws the spinner. Only the nearby cell can be
  // busy.
  const cells = [
    { label: t('search.nearby'), onPress: nearMe, busy: SearchStore.loading },
    { label: t('filters.home_filters.weekend'), onPress: weekend },
    { label: t('filters.home_filters.whatson'), onPress: whatsOn },
  ];
  // The spinner replaces the visible text, so `aria-label` keeps the cell's name for screen
  // readers.
  return (
    <View style={[styles.bar, hasShadow && field.shadow]}>
      {cells.map(({ label, onPress, busy }, index) => (
        <Fragment key={label}>
          {index > 0 && <View style={styles.divider} />}
          <Touchable aria-label={label} aria-busy={busy} onPress={onPress} style={styles.cell}>
            {busy ? (
              <ActivityIndicator color={Colors.positive} />
            ) : (
              <Text numberOfLines={1} style={styles.label}>
                {label}
              </Text>
            )}
          </Touchable>
        </Fragment>
      ))}
    </View>
  );
});

/** Null when the position is refused, unknown or late. */
async function locate() {
  // Turning a rejection into null gives callers a single failure value, and lets `nearMe` reach
  // the code after its wait.
  const coords = await currentPosition().catch(() => null);
  return coords && { coords };
}

export function HomeCategoryFilters(props: Props) {
  const nav = useNav();
  const openSearch = () => nav.open('Search');

  async function nearMe() {
    SearchStore.set({ loading: true });
    const coordinates = await locate();
    // Cleared before the check below, or leaving during the wait would keep the spinner turning on
    // return.
    SearchStore.set({ loading: false });
    if (!nav.isInFront()) return;
    if (coordinates) {
      // Stored before the screen opens, so the position is already there when Search reads the
      // store.
      SearchStore.set({ coordinates });
      openSearch();
    } else {
      void tellNoPosition();
    }
  }

  function weekend() {
    SearchStore.set({ weekend: true });
    openSearch();
  }

  return <QuickFilterBar {...props} nearMe={nearMe} weekend={weekend} whatsOn={openSearch} />;
}

export function HorizontailHomeCategoryFilters(props: Props) {
  const nav = useNav();

  async function nearMe() {
    const fix = await locate();
    if (!nav.isInFront()) return;
    // Unlike in `HomeCategoryFilters`, a missing position still leads to Search: the store gets an
    // empty object and a true flag instead.
    if (fix) TavoSearchStoreNew.nearbySearch(fix);
    else TavoSearchStoreNew.nearbySearch({}, true);
    nav.open('Search');
  }

  function weekend() {
    TavoSearchStoreNew.weekEndSearch();
    nav.open('Search');
  }

  function whatsOn() {
    TavoSearchStoreNew.whatsOnSearch();
    nav.open('Search');
  }

  return <QuickFilterBar {...props} nearMe={nearMe} weekend={weekend} whatsOn={whatsOn} />;
}

/**
 * The floor of 296 matters on narrow screens: a width of 360 gives 288, raised to 296, while 400
 * gives 320.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: Math.max(Constants.width * 0.8, 296),
    maxWidth: '100%',
    height: 38,
    borderRadius: 19,
    backgroundColor: Colors.light,
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  divider: { alignSelf: 'center', width: StyleSheet.hairlineWidth, height: 16, backgroundColor: Colors.dark },
  label: { fontSize: Fonts.s, color: Colors.dark },
});
