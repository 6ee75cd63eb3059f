/*
 * Draws the bar at the foot of the game with tasks, which slides in from below and shows the
 * coins. The whole band is one button that opens the history, and the coins in it are step 3 of
 * the tour.
 */
import { Animated, Easing, Image, StyleSheet } from 'react-native';

import { Colors, Icon, Images, Text, Touchable, useClearance } from '@/components';
import { t } from '@/i18n';
import { GameImages } from '@/theme/game';

import { useEntrance } from '../shared/hooks';
import { look } from '../shared/look';
import { Anchor } from '../tutorial/Tutorial';

/**
 * Starts fast and slows towards the end. Made once here, so each render passes the same function.
 */
const easing = Easing.out(Easing.cubic);

export function GameFooter({ coins, openHistory }: { coins: number; openHistory: () => void }) {
  // Turns the entrance value into a distance still to go: 0 is 100 below the final position, 0.25
  // is 75 below, and 1 is in place.
  const translateY = useEntrance(700, { easing }).interpolate({ inputRange: [0, 1], outputRange: [100, 0] });
  // Added as a margin under the band but inside the moving view, so the view spans that strip too
  // while the button stays above it.
  const clearance = useClearance();
  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <Image aria-hidden source={GameImages.footer.src} resizeMode="stretch" style={look.cover} />
      <Touchable
        aria-label={`${t('game.transactions.history')}: ${coins}`}
        onPress={openHistory}
        style={[styles.band, { marginBottom: clearance }]}
      >
        <Text style={[look.poster, styles.name]}>{t('game.transactions.history')}</Text>
        <Anchor step={3} style={look.row}>
          <Icon icon={Images.ganeCoin} />
          <Text style={[look.playful, look.white, styles.coins]}>{coins}</Text>
        </Anchor>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 6,
    paddingHorizontal: 28,
  },
  name: { color: Colors.gameGoldText },
  coins: {
    fontSize: 30,
    textShadowColor: Colors.titleText10,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 2,
  },
});
