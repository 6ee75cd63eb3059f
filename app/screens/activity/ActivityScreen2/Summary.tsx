/*
 * Sums up an activity in a title row with its rating, followed by a folded description, the
 * instalment line, the deal and the cashback. The rows after the description are each left out
 * when they do not apply. As an observer it follows the config and user stores it reads while
 * rendering.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, FoldedText, Fonts, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { isSwitchedOn } from '@/rules/config';
import { amountOf } from '@/rules/money';
import { ConfigStore, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { InstalmentLine } from '../shared/ticketNotes';

export const Summary = observer(function Summary({ activity }: { activity: Activity }) {
  const { name, description, deal_info, cashback } = activity;
  // A rating of 0 is replaced by 5 just like a missing one, because || falls back on any falsy
  // value.
  const rating = activity.average_rating || 5;
  // The instalment line needs both the activity's flag and the switch in ConfigStore. Cashback is
  // turned into a number before the comparison, so an amount of zero leaves out the whole row.
  return (
    <View style={styles.summary}>
      <View style={styles.titleRow}>
        <Text role="heading" numberOfLines={3} style={styles.title}>
          {name}
        </Text>
        <View accessible role="img" aria-label={t('a11y.rating', { rating })} style={styles.rating}>
          <Icon icon="fill_star_large" size={16} />
          <Text style={styles.bold}>{rating}</Text>
        </View>
      </View>
      <FoldedText text={description?.join('\n')} characters={90} style={styles.description} />
      {activity.use_tamara && isSwitchedOn(ConfigStore.enable_tamara) && <InstalmentLine />}
      {!!deal_info && <Text style={styles.bold}>{deal_info}</Text>}
      {amountOf(cashback) > 0 && (
        <View style={[styles.line, styles.cashback]}>
          <Icon icon="largeWallet" size={20} />
          <Text style={styles.cashbackText}>
            {`${UserStore.priceText(cashback, 'short')} ${t('activity.cashbackPlain')}`}
          </Text>
        </View>
      )}
    </View>
  );
});

/**
 * The rating is 30 high, the same as one line of the title, and the row aligns to the top. This
 * keeps the star level with the first line when a long title runs to three. The cashback pill sets
 * alignSelf so that it stays as wide as its content.
 */
const styles = StyleSheet.create({
  summary: { gap: 8, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1, fontSize: Fonts.xxl, lineHeight: 30, fontWeight: 'bold', color: Colors.dark },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 30 },
  description: { fontSize: 14, lineHeight: 22, color: Colors.royal },
  bold: { fontSize: Fonts.m, lineHeight: 22, fontWeight: 'bold', color: Colors.dark },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  cashback: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: Colors.positivelight,
  },
  cashbackText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.titleText },
});
