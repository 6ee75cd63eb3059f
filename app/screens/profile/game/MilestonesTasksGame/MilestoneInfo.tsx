/*
 * Draws the inside of a milestone's sheet: a line for each target, with checkbox, label and ring,
 * and the block of rewards that closes it. Both parts get ready values from the rules module and
 * keep no state.
 */
import { StyleSheet, View } from 'react-native';

import { Checkbox, Colors, Icon, Images, ProgressRing, Text } from '@/components';
import { t } from '@/i18n';
import { prizeLines, type Target } from '@/rules/game/milestones';
import { GameImages } from '@/theme/game';
import type { Milestone } from '@/types/game';

import { look } from '../shared/look';

/** One target of a milestone, with a ring that shows how near it is. */
export function MilestoneInfo({ isCoins, target, progress, isReached }: Target) {
  // A coin target prints its number after the label, beside the coin; a purchase target has the
  // number within the translated sentence.
  const label = isCoins ? 'Collect' : t('game.info.purchaseActivities', { number: target });
  // A reached target fills the ring without dividing, so neither progress past the target nor a
  // reached target of 0 upsets it. Otherwise 30 of 120 fills 25 percent. The text in the ring
  // prints both numbers as they come.
  return (
    <View style={styles.target}>
      <Checkbox checked={isReached} aria-label={label} />
      <View style={[look.row, styles.label]}>
        <Text style={styles.text}>{label}</Text>
        {isCoins && (
          <View style={look.row}>
            <Icon icon={Images.ganeCoin} size={25} />
            <Text style={[look.playful, styles.coins]}>{target}</Text>
          </View>
        )}
      </View>
      <ProgressRing
        size={80}
        stroke={10}
        fill={isReached ? 100 : (100 * progress) / target}
        color={isReached ? Colors.positive : Colors.assertive}
        trackColor={Colors.searchGrey}
      >
        <Text style={[look.bold, styles.count]}>{`${progress}/${target}`}</Text>
      </ProgressRing>
    </View>
  );
}

export function Rewards({ info }: { info: Milestone }) {
  // The first line is the large one. A missing second line leaves its text empty.
  const [first, second] = prizeLines(info);
  return (
    <View style={styles.rewards}>
      <View style={look.row}>
        <Icon icon={GameImages.gift} />
        <Text style={[styles.text, look.bold]}>{`${t('game.info.rewards')}:`}</Text>
      </View>
      <View style={styles.prize}>
        <Text style={[look.playful, styles.first]}>{first}</Text>
        <Text style={[styles.text, look.bold]}>{second}</Text>
      </View>
    </View>
  );
}

/**
 * The rewards wrap, so a prize too wide for the heading's line drops below it. There flexGrow
 * gives it the full width, and it stays centred.
 */
const styles = StyleSheet.create({
  target: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 14 },
  label: { flex: 1, flexWrap: 'wrap' },
  text: { flexShrink: 1, fontSize: 16, color: Colors.dark },
  coins: { fontSize: 20 },
  count: { fontSize: 11, color: Colors.dark },
  rewards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 14,
    borderTopWidth: 1,
    borderColor: Colors.gameGrayBorder,
  },
  prize: { flexGrow: 1, alignItems: 'center' },
  first: { fontSize: 30, textAlign: 'center' },
});
