/*
 * Lists the points an account has earned, below the level band and a link to the explanation. The
 * account in UserStore supplies the history, while LevelBand reads the store by itself and needs
 * no props. If the level has no positive maximum, the page shows its title and nothing else.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  CellContent,
  CellHeader,
  CellRow,
  Colors,
  Fonts,
  Icon,
  leftToRight,
  List,
  Page,
  Text,
  Touchable,
} from '@/components';
import { i18n, t, tFrom } from '@/i18n';
import { listOf } from '@/rules/records';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Account } from '@/types/account';

import { LevelBand } from './LevelBand';

export default observer(function Points() {
  const nav = useNav();
  const { points_level, all_points } = UserStore.account;
  // Handed to the list as its header instead of being placed above it, so the band and the link
  // belong to the list's content.
  const head = (
    <>
      <LevelBand />
      <CellHeader title={t('points.your_points')}>
        <Touchable onPress={() => nav.open('Explanation')} style={styles.link}>
          <Text style={styles.linkText}>{t('points.points_explanation_link')}</Text>
          <Icon icon="chevron_right_positive" size={9} />
        </Touchable>
      </CellHeader>
    </>
  );
  // Number() turns a missing maximum into NaN and null into 0. Neither is greater than 0, so both
  // hide the list together with its header.
  return (
    <Page title={t('points.header')}>
      {Number(points_level.max) > 0 && (
        <List
          data={listOf(all_points)}
          renderItem={({ item }) => <HistoryRow {...item} />}
          initialNumToRender={10}
          ListHeaderComponent={head}
          ListEmptyComponent={
            <CellRow>
              <CellContent title={t('points.no_points_yet')} />
            </CellRow>
          }
        />
      )}
    </Page>
  );
});

/**
 * Takes the fields of one history entry as props, because the list spreads the item into it.
 */
function HistoryRow({ points, kind, created_at }: NonNullable<Account['all_points']>[number]) {
  // leftToRight keeps the plus sign in front of the number in right-to-left languages as well. An
  // entry without a creation time goes without its date line; otherwise the pattern gives weekday,
  // day without a leading zero, and month, such as "Mon 3 Feb".
  return (
    <CellRow>
      <View style={styles.gain}>
        <Text style={styles.points}>{leftToRight(`+${points}`)}</Text>
        <Text style={styles.note}>{t('points.unit', { count: points })}</Text>
      </View>
      <View style={styles.deed}>
        <Text style={styles.kind}>{tFrom('points', kind)}</Text>
        {!!created_at && <Text style={styles.note}>{i18n.strftime(created_at, '%a %-d %b')}</Text>}
      </View>
    </CellRow>
  );
}

/**
 * The fixed width of the gain column makes the texts beside it start at the same place in all
 * rows, however long the number is.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  linkText: { fontSize: Fonts.s, color: Colors.positivedarker },
  gain: { alignItems: 'center', width: 56, marginEnd: 15, paddingVertical: 12 },
  points: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.positivedarker },
  deed: { flex: 1, gap: 3 },
  kind: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  note: { fontSize: Fonts.xs, color: Colors.royal },
});
