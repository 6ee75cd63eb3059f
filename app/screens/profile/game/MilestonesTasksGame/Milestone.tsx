/*
 * Draws one numbered badge, lit or unlit by comparing its milestone with the coins passed in. The
 * number is the index plus one, so the caller's order sets the numbering as well as the timing of
 * the entrance.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { Colors, Icon, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { isActive } from '@/rules/game/milestones';
import { GameImages } from '@/theme/game';
import type { Milestone as MilestoneRecord } from '@/types/game';

import { useEntrance } from '../shared/hooks';
import { look } from '../shared/look';
import { Anchor } from '../tutorial/Tutorial';

type Props = { mileStone: MilestoneRecord; index: number; coins: number; onPress: () => void };

/** A badge of the ladder. The higher it stands, the longer it takes to pop in. */
export function Milestone({ mileStone, index, coins, onPress }: Props) {
  // The first badge takes 500 ms and the fourth 2000. They share one delay, so they finish one
  // after another from index 0 on.
  const scale = useEntrance(500 * (index + 1), { delay: 20 });
  // Picture, number colour and spoken state all hang on this one value, so they can't disagree.
  const active = isActive(mileStone, coins);
  // Only the first badge is a stop of the tour; the others pass undefined, so that step 2 has a
  // single target.
  return (
    <Anchor step={index === 0 ? 2 : undefined}>
      <Touchable
        aria-label={`${t('game.challenge')} ${index + 1}, ${t(active ? 'game.gift.unlocked' : 'game.gift.locked')}`}
        hitSlop={{ left: 20, right: 20 }}
        onPress={onPress}
      >
        <Animated.View style={[styles.badge, { transform: [{ scale }] }]}>
          <Icon icon={active ? GameImages.milestone : GameImages.inactiveMilestone} style={styles.picture} />
          <Text style={[look.playful, styles.number, active && look.white]}>{index + 1}</Text>
          <View style={[styles.tasks, look.raised]}>
            <Icon icon={GameImages.checkList} size={22} />
          </View>
        </Animated.View>
      </Touchable>
    </Anchor>
  );
}

/**
 * The round task mark hangs 18 over the badge's end side, which the button's hitSlop of 20 covers.
 */
const styles = StyleSheet.create({
  badge: { width: 80, height: 120, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
  number: { fontSize: 30, color: Colors.gameGreyButtons },
  tasks: {
    position: 'absolute',
    bottom: 10,
    end: -18,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 3,
    borderColor: Colors.gameOrange,
    backgroundColor: Colors.light,
  },
});
