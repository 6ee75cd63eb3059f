/*
 * Shows what was won in a panel that grows into view, hands the same words to Spoken and waits for
 * the confirming press. The texts, the picture behind them and the closing come from the caller,
 * so the panel keeps no state of its own beyond the entrance animation.
 */
import { Animated, Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors, Icon, Images, Spoken, Text, Touchable, type Picture } from '@/components';
import { t } from '@/i18n';
import { mailAddress, type Mail } from '@/rules/game/wheel';
import { openOutside } from '@/services/openOutside';

import { useEntrance } from '../shared/hooks';
import { look } from '../shared/look';
import { Pill } from '../shared/parts';

type Props = {
  title: string;
  description: string;
  background: Picture;
  /** A picture that opens a new mail. */
  button?: { picture: Picture; mail: Mail };
  onClose: () => void;
};

/**
 * Without a button the mail picture is left out; with one, the address is built only when the
 * picture is pressed.
 */
export function Result({ title, description, background, button, onClose }: Props) {
  // Both sizes follow the window: the panel is 20 narrower than the screen, and the treasure takes
  // a quarter of the height, so 200 on a window 800 high.
  const { width, height } = useWindowDimensions();
  // The default easing of useEntrance overshoots, so the scale passes 1 for a moment before it
  // settles.
  const scale = useEntrance(400);
  return (
    <Animated.View role="alert" style={[styles.panel, { width: width - 20, transform: [{ scale }] }]}>
      <Image aria-hidden source={background.src} resizeMode="cover" style={[look.cover, styles.background]} />
      <View style={styles.content}>
        <Icon icon={Images.gameTreasure} style={{ height: height / 4 }} />
        <Text style={[look.bold, look.white, look.centred, styles.title]}>{title}</Text>
        <Text style={[look.bold, look.white, look.centred, styles.description]}>{description}</Text>
        <Spoken atOnce text={`${title}\n${description}`} />
        {button && (
          <Touchable aria-label={t('wheel.redeem')} onPress={() => openOutside(mailAddress(button.mail))}>
            <Icon icon={button.picture} style={styles.mail} />
          </Touchable>
        )}
        <Pill title={t('game.gameOkButton')} onPress={onClose} style={styles.ok} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    minHeight: 200,
    overflow: 'hidden',
    borderRadius: 10,
    borderWidth: 3,
    borderColor: Colors.gameYellowBorder,
    backgroundColor: Colors.gameGreenText,
  },
  background: { opacity: 0.14 },
  content: { alignItems: 'center', gap: 10, paddingVertical: 20, paddingHorizontal: 6 },
  title: { fontSize: 32 },
  description: { fontSize: 18 },
  mail: { width: 170, height: 60 },
  ok: { minWidth: 170, minHeight: 48, marginTop: 6, borderRadius: 24 },
});
