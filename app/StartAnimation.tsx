/*
 * Covers the app with an animation at launch and then removes itself. One timer runs from
 * mounting, and a second one starts once the store knows a returning user; whichever fires first
 * hides the overlay, and nothing shows it again. As an observer, it also picks up a theme that
 * arrives while it is on screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Animation } from '@/platform/animation';
import { device } from '@/platform/device';
import { ConfigStore, UserStore } from '@/stores';
import { Animations, Colors, Constants } from '@/theme';

const LONGEST_MS = 2000;
const AFTER_ACCOUNT_MS = 1250;

export const StartAnimation = observer(function StartAnimation() {
  const [shown, setShown] = useState(true);
  // Only an explicit false counts; a value that isn't known yet leaves the longer limit in charge.
  const returning = UserStore.firstTime === false;

  useEffect(() => {
    const timer = setTimeout(() => setShown(false), LONGEST_MS);
    return () => clearTimeout(timer);
  }, []);

  // Counts from the moment the account is known: at 300 ms the overlay goes at 1550, but at 900 ms
  // the limit of 2000 comes before 2150.
  useEffect(() => {
    const timer = returning ? setTimeout(() => setShown(false), AFTER_ACCOUNT_MS) : undefined;
    return () => clearTimeout(timer);
  }, [returning]);

  // Has to stay below the hooks, which React must call in the same order on each render.
  if (!shown) return null;
  const theme = ConfigStore.app_theme;
  return (
    <View testID="start-animation" style={styles.overlay}>
      <View style={styles.centre}>
        {theme === 'ramadan2' && <Animation source={Animations.moon.src} style={styles.moon} />}
        <Animation source={Animations.start.src} style={styles.start} />
      </View>
      {theme === 'ramadan2' && <Animation source={Animations.lant.src} style={styles.lantern} />}
      {theme === 'summer' && <Animation source={Animations.summerSplash.src} style={styles.summer} />}
    </View>
  );
});

const ios = device.os === 'ios';

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.light,
  },
  centre: { alignItems: 'center', justifyContent: 'center' },
  start: { width: 158, height: 100, marginStart: -2, marginTop: 5 },
  moon: { position: 'absolute', width: 220, height: 220, marginStart: ios ? -20 : -35, marginTop: ios ? -7 : -20 },
  lantern: { width: 158, height: 100, marginTop: ios ? -10 : -20 },
  summer: { width: Constants.width, height: 400, marginTop: 30 },
});
