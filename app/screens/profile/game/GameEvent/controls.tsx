/*
 * Draws three small controls of the older game: the way to the ranking, the coin balance and the
 * way to the help. Each is disabled as long as it has no handler, and the balance is the only one
 * that reads a store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Colors, Icon, Icons, Images, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { UserStore } from '@/stores';

import { look } from '../shared/look';

/** Without a handler it is a copy, which only shows. */
type Props = { onPress?: () => void };

export function RankingButton({ onPress }: Props) {
  return (
    <Touchable disabled={!onPress} onPress={onPress} style={[styles.ranking, look.raised]}>
      <Icon icon={Images.gameRanking} />
      <Text style={[look.bold, look.white, styles.rankingText]}>{t('game.rank')}</Text>
    </Touchable>
  );
}

/**
 * Reads the coins itself as an observer, so a new balance redraws it without the parent passing
 * anything down. The label repeats the coins because it replaces the inner text for a screen
 * reader.
 */
export const Purse = observer(function Purse({ onPress }: Props) {
  const { coins } = UserStore.gamePofile;
  return (
    <Touchable
      aria-label={`${t('game.transactions.history')}: ${coins}`}
      disabled={!onPress}
      onPress={onPress}
      style={[look.row, styles.purse]}
    >
      <Icon icon={Images.ganeCoin} size={36} />
      <Text style={[look.poster, styles.coins]}>{coins}</Text>
    </Touchable>
  );
});

/**
 * An icon alone has no text to read out, hence the label. The hitSlop widens the 33 point icon to
 * a target of about 73.
 */
export function InfoButton({ onPress }: Props) {
  return (
    <Touchable aria-label={t('game.info.title')} hitSlop={20} disabled={!onPress} onPress={onPress}>
      <Icon mirror icon={Icons.game.gameQuestion} size={33} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ranking: { minWidth: 76, alignItems: 'center', padding: 7, borderRadius: 18, backgroundColor: Colors.gameMainBorder },
  rankingText: { fontSize: 11 },
  purse: { height: 44, paddingStart: 4, paddingEnd: 16, borderRadius: 22, backgroundColor: Colors.goldMedium },
  coins: { fontSize: 20, color: Colors.gameGold },
});
