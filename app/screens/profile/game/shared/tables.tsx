/*
 * Builds the coin history, the ways to earn and the rewards from one pattern: Table gives a list
 * with a heading, and Row lays out a picture or amount, a bold title and smaller lines. The
 * exported components map their data to rows. One set of TableStyles goes to both Table and Row,
 * so that frame and rows match; without one, a default from this module applies.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ListRenderItem, type TextStyle, type ViewStyle } from 'react-native';

import { Colors, Constants, Icon, Images, List, Text, useOwnDrags } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { transactionTime } from '@/rules/game/texts';
import type { CoinTransaction, Milestone } from '@/types/game';

import { look } from './look';

/** What differs between the tables of the two games. */
export type TableStyles = { frame: ViewStyle; row: ViewStyle; amount: TextStyle };
type Styled = { customStyles?: TableStyles };

const framed: TableStyles = {
  frame: { borderWidth: 3, borderColor: Colors.positive, borderRadius: 5 },
  row: { marginTop: 2, backgroundColor: Colors.gameFluorescentBlue },
  amount: { ...look.poster, color: Colors.gameGold },
};
/**
 * Rows take a tenth of the screen's height, or 13 percent from right to left: on a height of 800,
 * that is 80 or 104. This replaces the 75 of styles.row, since Row applies customStyles after it.
 * Direction and height are read once, when the module loads.
 */
const roomy: TableStyles = {
  ...framed,
  row: { ...framed.row, minHeight: (direction.isRTL ? 0.13 : 0.1) * Constants.height },
};

type TableProps<Item> = Styled & { heading: string; data: readonly Item[]; renderItem: ListRenderItem<Item> };

function Table<Item>({ heading, customStyles = framed, ...list }: TableProps<Item>) {
  // The heading and the styles are used here; data and renderItem reach List through the rest.
  return (
    <List
      {...list}
      {...useOwnDrags()}
      showsVerticalScrollIndicator={false}
      style={customStyles.frame}
      ListHeaderComponent={
        <View style={styles.heading}>
          <Text style={[look.text, look.centred, styles.headingText]}>{heading}</Text>
        </View>
      }
    />
  );
}

type RowProps = Styled & { start: ReactNode; title?: string | null; lines: (string | null | undefined)[] };

/**
 * Empty, null and missing lines are filtered out, so they leave no gap. The optional end sits
 * after the texts, which take the free width.
 */
function Row({ start, title, lines, end, customStyles = framed }: RowProps & { end?: ReactNode }) {
  return (
    <View style={[styles.row, customStyles.row]}>
      <View style={styles.start}>{start}</View>
      <View style={styles.texts}>
        <Text style={[look.text, look.bold, styles.title]}>{title}</Text>
        {lines.filter(Boolean).map((line, place) => (
          <Text key={place} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
      {end}
    </View>
  );
}

/** The history of a player's coins. */
export function TaCard({ data, customStyles = framed }: Styled & { data: CoinTransaction[] }) {
  // Any type other than Reservation is titled as a daily login. An entry without a reservation
  // name loses that line and moves its time up.
  return (
    <Table
      heading={t('game.transactions.description')}
      data={data}
      customStyles={customStyles}
      renderItem={({ item }) => (
        <Row
          customStyles={customStyles}
          start={
            <>
              <Icon icon={Images.ganeCoin} size={25} />
              <Text style={customStyles.amount}>{item.rewarded_coins}</Text>
            </>
          }
          title={t(item.type === 'Reservation' ? 'game.transactions.reservation' : 'game.transactions.dailylogin')}
          lines={[item.reservation_name, transactionTime(item.created_at)]}
        />
      )}
    />
  );
}

/**
 * Each id is also part of two translation keys: reservation reads game.info.reservation and
 * game.info.reservationDesc. A new way to earn needs both texts.
 */
const WAYS_TO_EARN = [
  { id: 'reservation', picture: Images.gameQuestionTickets, coins: 1 },
  { id: 'dailylogin', picture: Images.gameQuestionCalendar, coins: 5 },
] as const;

export function InfoCoins({ customStyles = roomy }: Styled) {
  return (
    <Table
      heading={t('game.info.gameMainReward')}
      data={WAYS_TO_EARN}
      customStyles={customStyles}
      renderItem={({ item }) => (
        <Row
          customStyles={customStyles}
          start={<Icon icon={item.picture} size={44} />}
          title={t(`game.info.${item.id}`)}
          lines={[t(`game.info.${item.id}Desc`)]}
          end={
            <View style={look.row}>
              <Icon icon={Images.ganeCoin} size={18} />
              <Text style={customStyles.amount}>{item.coins}</Text>
            </View>
          }
        />
      )}
    />
  );
}

export function InfoRewards({ gameMileStones }: { gameMileStones: Milestone[] }) {
  // A milestone without a promo code still gets a row, with the discount picture and no texts. The
  // search for Cashback is case-sensitive and looks at the name alone, not at the description.
  return (
    <Table
      heading={t('game.info.gamePrizeDescription')}
      data={gameMileStones}
      renderItem={({ item: { promo_code: prize } }) => (
        <Row
          start={
            <Icon icon={prize?.name?.includes('Cashback') ? Images.gameRewardsMoney : Images.gameRewardsDiscount} />
          }
          title={prize?.name}
          lines={[prize?.description]}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  heading: { minHeight: 75, justifyContent: 'center', padding: 10 },
  headingText: { lineHeight: 20 },
  row: { minHeight: 75, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  start: { minWidth: 48, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
  title: { color: Colors.assertive },
  line: { fontSize: 13, color: Colors.gameDarkText },
});
