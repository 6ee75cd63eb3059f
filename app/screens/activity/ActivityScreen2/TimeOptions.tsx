/*
 * Turns the options that listedOptions gives for an activity into cards, with a price, an optional
 * discount and a buy button. The outer component owns the navigation and the purchase, and hands
 * each card a ready onBuy, so the card knows nothing of booking. An empty list draws nothing. The
 * card is an observer, so its price texts follow whatever observable state UserStore reads for
 * them.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, FoldedText, Fonts, SingleLineButton, TapArea, Text } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { bookingFactsOf, listedOptions, type ListedOption } from '@/rules/activity/details';
import { shownPrice } from '@/rules/money/optionPrice';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { buyOption, gatewayOf } from '../shared/booking';

export function TimeOptions({ activity }: { activity: Activity }) {
  const nav = useNav();

  // The purchase starts first and the event follows without being awaited, so slow tracking can't
  // hold up booking. The event describes the activity as a whole and doesn't tell which option was
  // picked.
  function buy({ timeOption }: ListedOption) {
    buyOption(nav, activity, timeOption, gatewayOf(activity));
    void Segment.track('ticketBuyClicked', bookingFactsOf(activity));
  }

  return listedOptions(activity).map((option) => (
    <TimeOption key={option.key} option={option} book_now={activity.book_now} onBuy={() => buy(option)} />
  ));
}

type Props = { option: ListedOption; book_now: Activity['book_now']; onBuy: () => void };

const TimeOption = observer(function TimeOption({ option: { entry, percentOff }, book_now, onBuy }: Props) {
  // The check is against undefined, so a percentOff of 0 still counts as a given discount here.
  // The suffix below needs both a sale and a whole number: a sale price of 80 gets it, while 79.5
  // or a regular 80 doesn't.
  const { price, listPrice, isSale } = shownPrice(entry, percentOff !== undefined);
  // The suffix stands for "no cents".
  const suffix = isSale && Number.isInteger(price) ? t('shared.amount.suffix') : '';
  // The visible title is the same on every card, so the label adds the option's name to tell the
  // buttons apart when read aloud.
  const buy = t('activity.buyTimeOption');
  const button = (
    <SingleLineButton title={buy} aria-label={`${buy} ${entry.name}`} onPress={onBuy} style={styles.buy} />
  );
  // Without a description, or with an empty one, the button joins the name and price in a single
  // centred row. Otherwise it moves to a second row, beside the folded text.
  return (
    // The whole card takes the tap; screen readers and keyboards use its button.
    <TapArea onPress={onBuy} style={styles.card}>
      <View style={[styles.row, !entry.description && styles.alone]}>
        <Text style={styles.name}>{entry.name}</Text>
        <View style={styles.prices}>
          <View style={styles.hints}>
            {listPrice !== undefined && (
              <Text style={[styles.hint, styles.struck]}>{UserStore.priceText(listPrice, 'shortCodeFirst')}</Text>
            )}
            {isSale && <Text style={styles.hint}>{`${percentOff}% ${t('shared.amount.off')}`.toUpperCase()}</Text>}
            {!isSale && book_now === 'rayna' && <Text style={styles.hint}>{t('shared.amount.from')}</Text>}
          </View>
          <Text style={styles.price}>{UserStore.priceText(price, 'shortCodeFirst', { suffix })}</Text>
        </View>
        {!entry.description && button}
      </View>
      {!!entry.description && (
        <View style={[styles.row, styles.foot]}>
          <View style={styles.about}>
            <FoldedText text={entry.description} characters={220} style={styles.description} />
          </View>
          {button}
        </View>
      )}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.greyBoarder,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 8px ${Colors.shadow10}`,
  },
  row: { flexDirection: 'row', gap: 12 },
  alone: { alignItems: 'center' },
  foot: { alignItems: 'flex-end' },
  name: { flex: 1, fontSize: Fonts.l, lineHeight: 22, fontWeight: 'bold', color: Colors.dark },
  prices: { alignItems: 'flex-end' },
  hints: { flexDirection: 'row', gap: 6 },
  hint: { fontSize: Fonts.xs, color: Colors.royal },
  struck: { textDecorationLine: 'line-through' },
  price: { fontSize: Fonts.l, lineHeight: 22, fontWeight: 'bold', color: Colors.dark },
  about: { flex: 1, alignSelf: 'flex-start' },
  description: { fontSize: Fonts.s, lineHeight: 20, color: Colors.royal },
  buy: { minWidth: 80, minHeight: 36 },
});
