/*
 * Draws the column of gifts beside the bar, one touchable for each entry, in the order the entries
 * come. What a gift shows is worked out by giftOf, and the presence of a handler decides whether
 * it can be pressed. Height and gap are constants of the rules module that also works out the
 * progress, so change the spacing there and not in the styles.
 */
import { Animated, StyleSheet } from 'react-native';

import { Colors, Icon, Icons, Images, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { GIFT_GAP, GIFT_HEIGHT, giftOf } from '@/rules/game/milestones';
import type { Milestone } from '@/types/game';

import { useEntrance } from '../shared/hooks';
import { look } from '../shared/look';
import { Anchor } from '../tutorial/Tutorial';

type GiftProps = { entry: Milestone; onPress?: () => void; coinsStep?: number; prizeStep?: number };

/** A gift with the coins that open it and what is inside. The end side stays free for the leaderboard's button. */
export function Gift({ entry, onPress, coinsStep, prizeStep }: GiftProps) {
  // The first line is the small upper text of the prize plate and the second the large lower one.
  // Without a first line the plate turns transparent but is still laid out.
  const { isUnlocked, isRedeemed, coins, lines } = giftOf(entry);
  const scale = useEntrance(450);
  // Shared by the coins and the prize. Later styles win, so the unlocked colours replace the
  // plate's own border and background.
  const plate = [styles.plate, look.raised, isUnlocked && styles.won];
  // Redeemed is tested before unlocked, so a gift that is both is announced as redeemed.
  const state = t(`game.gift.${isRedeemed ? 'redeemed' : isUnlocked ? 'unlocked' : 'locked'}`);
  return (
    <Touchable
      aria-label={`${coins ?? ''} ${lines.join(' ')}, ${state}`}
      disabled={!onPress}
      onPress={onPress}
      style={styles.gift}
    >
      <Animated.View style={[styles.picture, { transform: [{ scale }] }]}>
        <Icon icon={isUnlocked ? Images.gameUnlockedGift : Images.gameLockedGift} />
        {isRedeemed && <Icon icon={Icons.redeemed} style={styles.stamp} />}
      </Animated.View>
      <Anchor step={coinsStep} style={[plate, look.row, styles.price]}>
        <Icon icon={Images.ganeCoin} size={18} />
        <Text style={[look.poster, styles.coins]}>{coins}</Text>
      </Anchor>
      <Anchor step={prizeStep} style={[plate, styles.prize, !lines[0] && styles.empty]}>
        <Text numberOfLines={1} style={[look.bold, styles.kind]}>
          {lines[0]}
        </Text>
        <Text numberOfLines={1} style={[look.poster, styles.worth]}>
          {lines[1]}
        </Text>
      </Anchor>
    </Touchable>
  );
}

type Props = {
  /** From the top down. */
  entries: Milestone[];
  /** Without it the column only shows. */
  milestonePressed?: (entry: Milestone) => void;
};

export function MileStones({ entries, milestonePressed }: Props) {
  // The handler is wrapped only if there is one. An unconditional wrapper would always be truthy
  // and would enable gifts that have nothing to open.
  return entries.map((entry) => (
    <Gift key={entry.id} entry={entry} onPress={milestonePressed && (() => milestonePressed(entry))} />
  ));
}

const styles = StyleSheet.create({
  gift: { width: 296, height: GIFT_HEIGHT, marginBottom: GIFT_GAP, alignItems: 'center' },
  picture: { position: 'absolute' },
  stamp: { position: 'absolute', top: -10, end: 36, width: 100, height: 80 },
  plate: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 2,
    borderColor: Colors.gameSand,
    backgroundColor: Colors.light,
  },
  price: { bottom: -14, minWidth: 76, height: 32, paddingHorizontal: 8 },
  prize: { start: 0, bottom: 22, width: 88, height: 56, transform: [{ rotate: '-4deg' }] },
  won: { borderColor: Colors.gameOrange, backgroundColor: Colors.gameYellowBorder },
  empty: { opacity: 0 },
  coins: { color: Colors.gameMainBorder },
  kind: { fontSize: 13, lineHeight: 18, color: Colors.gameMainBorder },
  worth: { fontSize: 20, lineHeight: 26, color: Colors.assertive },
});
