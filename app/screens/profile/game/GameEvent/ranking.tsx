/*
 * Draws the two ranking sheets of the older game, the leaderboard and the list of prizes, both
 * inside the same panel. The rules module picks the rows, the player's own entry and the current
 * prize from what the stores hold, and the cards only colour and print them. Whoever isn't logged
 * in sees an invitation to sign up where the list would be. The leaderboard leads on to the prizes
 * through a callback, since the parent decides which sheet is open.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors, Constants, Icon, Icons, Images, List, Text, useOwnDrags } from '@/components';
import { t } from '@/i18n';
import { leaderboardOf, prizeAmount } from '@/rules/game/ranking';
import { DataStore, UserStore } from '@/stores';
import type { GamerRank, RankReward } from '@/types/game';

import { look } from '../shared/look';
import { Pill } from '../shared/parts';
import { Panel } from './Panel';

/**
 * Compared in two ways below: with a place that counts from 0, and with a rank that counts from 1.
 */
const PODIUM = 3;
/**
 * A lower window gives the sheet a larger share: 700 high gives 462, and 900 gives 522. It is
 * worked out once, when the module loads, so it doesn't follow a later change of size.
 */
const PRIZES_HEIGHT = (Constants.height > 800 ? 0.58 : 0.66) * Constants.height;

/**
 * The place is the index in the list, counted from 0, and need not match the rank in the record.
 */
type PlayerProps = { player: GamerRank; place?: number; you: boolean };

/** A row without a place stands below the list, and shows no number. */
function PlayerCard({ player, place, you }: PlayerProps) {
  // Places 0, 1 and 2 are the podium. The check for undefined has to come first, as the row below
  // the list has no place.
  const isTop = place !== undefined && place < PODIUM;
  // The player's own colour goes before the podium's, so someone in place 1 still finds their own
  // row at a glance.
  const backgroundColor = you ? Colors.assertive : isTop ? Colors.gameMainBorder : Colors.positive;
  // The rank column is drawn even when it is empty. It keeps its width, so the card below the list
  // lines up with those inside it. The number printed is the record's rank; the place only decides
  // whether it appears.
  return (
    <View role="listitem" style={styles.row}>
      <Text style={[look.bold, styles.rank]}>{place === undefined ? '' : player.rank}</Text>
      <View style={[styles.card, { backgroundColor }]}>
        <View style={look.fill}>
          <Text numberOfLines={1} style={styles.cardText}>
            {player.gamer_tag}
          </Text>
        </View>
        <Icon icon={Images.ganeCoin} size={21} />
        <Text style={[styles.cardText, look.bold]}>{player.coins}</Text>
      </View>
    </View>
  );
}

/**
 * A prize may come without a promo code: the name then stays blank, and prizeAmount has to cope
 * with the missing value.
 */
function PrizeCard({ prize: { rank, promo_code } }: { prize: RankReward }) {
  // The lower bound keeps a rank of 0 out of the podium colours. Ranks 1 to 3 get them, and rank 1
  // the crown as well.
  const isTop = rank >= 1 && rank <= PODIUM;
  return (
    <View role="listitem" style={[styles.row, styles.prizeRow]}>
      <Text style={[look.bold, styles.rank, isTop && styles.topRank]}>{rank}</Text>
      <View style={[styles.card, { backgroundColor: isTop ? Colors.assertive : Colors.gameMainBorder }]}>
        <Text numberOfLines={1} style={[styles.cardText, look.fill]}>
          {promo_code?.name}
        </Text>
        <Text style={[styles.cardText, look.bold]}>{prizeAmount(promo_code, 'SAR')}</Text>
        {rank === 1 && <Icon icon={Images.gameCrown} size={21} style={styles.crown} />}
      </View>
    </View>
  );
}

/**
 * Takes the list's place in both sheets and, through flex, the room the list would fill, which
 * keeps the footer of the leaderboard at the bottom.
 */
function SignUp({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.signUp}>
      <Text style={[look.text, look.centred]}>{t('game.leaderboard.signupMessage')}</Text>
      <Pill title={t('game.leaderboard.signup')} onPress={onPress} />
    </View>
  );
}

type Props = { onClose: () => void; onPressSignUp: () => void };

/**
 * An observer, because ranking, rewards and profile are all read during render and may arrive
 * while the sheet is open.
 */
export const Leaderboard = observer(function Leaderboard(props: Props & { onPressRewards: () => void }) {
  const ownDrags = useOwnDrags();
  const { gameRanking, gameRewards } = DataStore;
  // The own row is found by identity, so own must be the very object that stands in rows; a copy
  // with the same id would lose its colour. A player returned as below gets a separate row under
  // the scroller, which stays in sight while the list moves.
  const { own, rows, below, prize } = leaderboardOf(gameRanking, gameRewards, UserStore.gamePofile.id);
  // May be empty, and the footer allows for that: the space before the prize's name is added only
  // after an amount. Without a prize a dash is shown.
  const amount = prizeAmount(prize, t('game.leaderboard.currency'));
  return (
    <Panel
      title={t('game.leaderboard.leaderboard')}
      banner={Images.ChallengesHeader}
      emblem={Images.gameCrown}
      height={640}
      onClose={props.onClose}
    >
      <View style={styles.rules}>
        <Text style={[look.text, look.bold, styles.rulesTitle]}>{t('game.leaderboard.rules')}</Text>
        <Text style={styles.rulesText}>{t('game.leaderboard.description')}</Text>
      </View>
      {UserStore.isLoggedIn ? (
        <ScrollView {...ownDrags} role="list" pagingEnabled>
          {rows.map((player, place) => (
            <PlayerCard key={player.id} player={player} place={place} you={player === own} />
          ))}
        </ScrollView>
      ) : (
        <SignUp onPress={props.onPressSignUp} />
      )}
      {below && (
        <View style={styles.below}>
          <PlayerCard player={below} you />
        </View>
      )}
      <View style={styles.footer}>
        <View style={look.fill}>
          <Text style={[look.poster, styles.prizeTitle]}>{t('game.leaderboard.currentPrize')}</Text>
          <Text style={styles.cardText}>
            {prize ? amount : '- '}
            {!!prize?.name && <Text style={styles.prizeName}>{amount ? ` ${prize.name}` : prize.name}</Text>}
          </Text>
        </View>
        <Pill title={t('game.leaderboard.rewards')} onPress={props.onPressRewards} style={styles.prizes} />
      </View>
    </Panel>
  );
});

/**
 * Passes a null list of rewards on as undefined. The text above the list stays in place whether
 * the list or the invitation follows.
 */
export const RewardsList = observer(function RewardsList({ onClose, onPressSignUp }: Props) {
  const ownDrags = useOwnDrags();
  return (
    <Panel title={t('game.rewards.prizes')} emblem={Icons.ribbon} height={PRIZES_HEIGHT} onClose={onClose}>
      <Text style={[look.text, look.centred, styles.promise]}>{t('game.rewards.rewardsDescription')}</Text>
      {UserStore.isLoggedIn ? (
        <List
          {...ownDrags}
          role="list"
          data={DataStore.gameRewards ?? undefined}
          renderItem={({ item }) => <PrizeCard prize={item} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.prizeList}
        />
      ) : (
        <SignUp onPress={onPressSignUp} />
      )}
    </Panel>
  );
});

/**
 * The crown hangs 5 over the end of its card and 12 above it. The row's end padding of 12 and the
 * taller padding of the prize rows leave room for that.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4, paddingEnd: 12 },
  prizeRow: { paddingVertical: 10 },
  rank: { width: '12.5%', fontSize: 14, color: Colors.gameMainBorder, textAlign: 'center' },
  topRank: { color: Colors.positive },
  card: { ...look.row, flex: 1, height: 32, paddingHorizontal: 14, borderRadius: 20 },
  cardText: { fontSize: 14, color: Colors.light },
  crown: { position: 'absolute', top: -12, end: -5, transform: [{ rotate: '30deg' }] },
  signUp: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  rules: { ...look.row, gap: 10, paddingHorizontal: 8, paddingBottom: 8 },
  rulesTitle: { color: Colors.assertive },
  rulesText: { flex: 1, fontSize: 12, lineHeight: 17, color: Colors.gameDarkText },
  below: { marginTop: 2, paddingTop: 2, borderTopWidth: 1, borderColor: Colors.gameGrayBorder },
  footer: {
    ...look.row,
    marginTop: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.gameMainBorder,
  },
  prizeTitle: { fontSize: 14, color: Colors.gameGoldText },
  prizeName: { color: Colors.gameAqua },
  prizes: { minWidth: 93, minHeight: 30 },
  promise: { padding: 10, lineHeight: 20 },
  prizeList: { paddingTop: 4, paddingBottom: 20 },
});
