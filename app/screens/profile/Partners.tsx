/*
 * Lists the partners as cards that are all moved by one shared animated value. Even and odd cards
 * apply it with opposite signs, so a single animation brings them in from both sides.
 */
import { useEffect, useState } from 'react';
import { Animated, AppState, Easing, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Icon, Page, Scroller, Text } from '@/components';
import { t } from '@/i18n';

import { PARTNERS } from './shared/partners';

/** The cards slide in from alternate sides, and swing again whenever the app comes back. */
export default function Partners() {
  const [offset] = useState(() => new Animated.Value(500));

  useEffect(() => {
    // Runs from the current value to -50 and then settles at 0, with a slight overshoot from the
    // back easing. The first run starts at 500; a later one usually starts at 0, so the cards
    // swing without leaving the screen.
    const slide = () =>
      Animated.sequence([
        Animated.timing(offset, { toValue: -50, duration: 600, easing: Easing.linear, useNativeDriver: true }),
        Animated.timing(offset, {
          toValue: 0,
          duration: 500,
          easing: Easing.out(Easing.back(1.7)),
          useNativeDriver: true,
        }),
      ]).start();
    slide();
    const listener = AppState.addEventListener('change', (state) => state === 'active' && slide());
    // The listener goes first, so that no new swing can start once the value has been stopped.
    return () => {
      listener.remove();
      offset.stopAnimation();
    };
  }, [offset]);

  // At an offset of 500, card 0 stands 500 to the right and card 1 500 to the left.
  return (
    <Page title={t('partners.ourpartners')}>
      <Scroller contentContainerStyle={styles.content}>
        {PARTNERS.map(({ title, color, logo }, index) => (
          <View key={title} style={styles.partner}>
            <Text style={[styles.title, { color }]}>{t(title)}</Text>
            <Animated.View
              style={[styles.card, { transform: [{ translateX: Animated.multiply(offset, index % 2 ? -1 : 1) }] }]}
            >
              <Icon icon={logo} />
            </Animated.View>
          </View>
        ))}
      </Scroller>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 20, overflow: 'hidden' },
  partner: { gap: 10 },
  title: { fontSize: Fonts.xxl, fontWeight: 'bold' },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 240,
    borderRadius: 16,
    backgroundColor: Colors.light,
    boxShadow: `0 2px 10px ${Colors.shadow}`,
  },
});
