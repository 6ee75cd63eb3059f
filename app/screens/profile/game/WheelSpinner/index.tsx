/*
 * Runs one visit to the wheel from opening to leaving. A WheelVisit holds the state and the steps;
 * the screen draws its phase and passes presses back to it. The phase decides what the button
 * does, whether the result lies on top and what the cross closes. The spin that the visit
 * publishes goes down to Wheel together with its duration, and Wheel does the turning.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Backdrop, Colors, Images, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { WheelVisit } from '@/stores';

import { look } from '../shared/look';
import { Cross } from '../shared/parts';
import { Beams } from './Beams';
import { Result } from './Result';
import { Wheel } from './Wheel';

/**
 * Can be pressed in two phases: failed offers the retry and ready the spin. In every other phase
 * it is disabled, and claiming shows an activity indicator in place of the title. During the
 * result it turns invisible but keeps its room, so the wheel above doesn't shift.
 */
const SpinButton = observer(function SpinButton({ visit }: { visit: WheelVisit }) {
  const { phase } = visit.state;
  const hasFailed = phase === 'failed';
  const rests = !hasFailed && phase !== 'ready';
  const title = t(hasFailed ? 'shared.retry' : 'wheel.spin');
  return (
    <Touchable
      aria-label={title}
      aria-busy={phase === 'claiming'}
      disabled={rests}
      onPress={hasFailed ? visit.retry : visit.spin}
      style={[styles.button, look.raised, rests && styles.resting, phase === 'result' && styles.hidden]}
    >
      {phase === 'claiming' ? (
        <ActivityIndicator color={Colors.light} />
      ) : (
        <Text style={[look.bold, look.white, styles.label]}>{title}</Text>
      )}
    </Touchable>
  );
});

/** Spends the family's wheel codes one by one, and closes after the last. */
export default observer(function WheelSpinner({ route }: ScreenProps<'WheelModal'>) {
  const nav = useNav();
  // The initialiser runs once, so redrawing never replaces the visit, and a later change of the
  // duration parameter has no effect.
  const [visit] = useState(() => new WheelVisit(nav.goBack, route.params?.duration));
  // The arrow passes on what open returns; if that is a function, React calls it as the cleanup.
  useEffect(() => visit.open(), [visit]);
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { phase, winner, spin } = visit.state;
  const showsResult = phase === 'result';

  // The wheel is limited by both sides of the window: 390 by 844 gives a width of 374, and 1024 by
  // 768 gives 460.8.
  return (
    <View style={styles.screen}>
      <Beams />
      <Wheel prizes={visit.prizes} width={Math.min(width - 16, height * 0.6)} spin={spin} duration={visit.duration} />
      <SpinButton visit={visit} />
      {showsResult && (
        <View style={styles.layer}>
          <Backdrop />
          <Result
            title={t('wheel.congratulations')}
            description={[winner?.title, winner?.subtitle].filter(Boolean).join('\n')}
            background={Images.gameBackground}
            onClose={visit.closeResult}
          />
        </View>
      )}
      <View style={[styles.corner, { top: top + 16 }]}>
        <Cross onPress={showsResult ? visit.closeResult : nav.goBack} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 28, paddingTop: 50, overflow: 'hidden' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', end: 16 },
  button: {
    minWidth: 200,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 30,
    borderWidth: 3,
    borderColor: Colors.gameYellowBorder,
    backgroundColor: Colors.assertive,
  },
  resting: { opacity: 0.5 },
  hidden: { opacity: 0 },
  label: { fontSize: 24 },
});
