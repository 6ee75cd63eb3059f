/*
 * Shows where the account stands between its present level and the next, as two named badges above
 * a bar. UserStore supplies the account, the next level and the share still missing, and the
 * observer wrapper redraws the band when these change. Without a next level, the second badge and
 * the bar are left out while the tick marks stay.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Icon, Icons, Text } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { badgeOf, pointsLeft } from '@/rules/account/levels';
import { listOf } from '@/rules/records';
import { UserStore } from '@/stores';

/**
 * Offsets from the start edge that cut the scale into five equal parts. They also serve as React
 * keys, so no value may appear twice.
 */
const TICKS = ['20%', '40%', '60%', '80%'] as const;

/** The present level, the next one, and the bar between them. */
export const LevelBand = observer(function LevelBand() {
  // nextLevel can be absent, so the parts that use it stand behind a check.
  const { account, nextLevel } = UserStore;
  const levels = listOf(account.point_details.levels);
  // The ticks come after the bar and therefore lie on top of it. The store gives the share still
  // to go, so the bar shows its complement: with 30 left, it is filled to 70%.
  return (
    <View style={styles.band}>
      <Image aria-hidden source={Icons.stars_bg.src} resizeMode="cover" style={styles.stars} />
      <View style={styles.levels}>
        <View style={styles.level}>
          <Icon icon={badgeOf(levels, account.points_level)} />
          <Text style={styles.name}>{account.points_level.name}</Text>
          <Text style={styles.points}>{t('points.count', { count: account.points })}</Text>
        </View>
        {nextLevel && (
          <View style={[styles.level, styles.next]}>
            <Icon icon={badgeOf(levels, nextLevel)} />
            <Text style={[styles.name, styles.atEnd]}>{nextLevel.name}</Text>
            <Text style={[styles.points, styles.atEnd]}>{t('points.left', { count: pointsLeft(account) })}</Text>
          </View>
        )}
      </View>
      <View style={styles.scale}>
        {nextLevel && <ProgressBar percent={100 - UserStore.tillNextLevel} />}
        {TICKS.map((start) => (
          <View key={start} style={[styles.tick, { start }]} />
        ))}
      </View>
    </View>
  );
});

/**
 * Expects a percent from 0 to 100, since the number goes unchanged into the fill's width, the
 * label and the value for screen readers.
 */
function ProgressBar({ percent }: { percent: number }) {
  // The fill comes before the label so that the number stays readable above it. Below 10 percent
  // the fill is too short to lie behind the label, which then takes the darker colour meant for
  // the bare track: 9 gets it, 10 does not.
  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.track}
    >
      <View style={[styles.fill, { width: `${percent}%` }]} />
      <Text style={[styles.percent, percent < 10 && styles.unfilled]}>{`${percent}%`}</Text>
    </View>
  );
}

/**
 * The undefined width and height of the stars keep the picture's own size from winning over the
 * absolute edges. The start offsets follow the reading direction, so fill and ticks are mirrored
 * together in right-to-left languages.
 */
const styles = StyleSheet.create({
  band: { gap: 16, paddingVertical: 20, paddingHorizontal: 15, backgroundColor: Colors.positivedark },
  stars: { ...StyleSheet.absoluteFill, width: undefined, height: undefined, opacity: 0.5 },
  levels: { flexDirection: 'row', gap: 12 },
  level: { flex: 1, alignItems: 'flex-start', gap: 2 },
  next: { alignItems: 'flex-end' },
  atEnd: { textAlign: direction.textEnd },
  name: { marginTop: 6, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.light },
  points: { fontSize: Fonts.m, color: Colors.light },
  scale: { height: 20 },
  track: {
    flex: 1,
    justifyContent: 'center',
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: Colors.backgroudGreylight,
  },
  fill: { position: 'absolute', top: 0, bottom: 0, start: 0, borderRadius: 20, backgroundColor: Colors.light },
  percent: {
    alignSelf: 'flex-start',
    marginStart: 8,
    fontSize: Fonts.xs,
    fontWeight: 'bold',
    color: Colors.positivedarker,
  },
  unfilled: { color: Colors.dark },
  tick: { position: 'absolute', top: 0, bottom: 0, width: StyleSheet.hairlineWidth, backgroundColor: Colors.light },
});
