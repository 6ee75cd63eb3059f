/*
 * Two toggles for search filters, a wide box with a title and a round one for an age. Neither
 * keeps state: the caller passes `active` and changes it in the press callback. Both take their
 * text colour from `boxTextColor`, which is exported so that an icon inside a box can match its
 * title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts, Text, Touchable } from '@/components';

/**
 * Counted in characters and compared with `>`: a title of 30 keeps its size, one of 31 is set
 * smaller unless `even` is given.
 */
const LONG_TITLE = 30;

export const boxTextColor = (active: boolean) => (active ? Colors.light : Colors.lightBlack);

type Props = {
  title: string;
  /** A long title keeps its size. */
  even?: boolean;
  active?: boolean;
  onPressBox: () => void;
  icon?: ReactNode;
  /**
   * Use `radio` where one choice replaces another, so that screen readers announce it rightly.
   */
  role?: 'checkbox' | 'radio';
  style?: StyleProp<ViewStyle>;
};

/** The toggle of the search filters; two fill a row. */
export function FilterBox({ title, even, active = false, onPressBox, icon, role = 'checkbox', style }: Props) {
  return (
    <Touchable
      role={role}
      aria-checked={active}
      aria-label={title}
      onPress={onPressBox}
      style={[styles.box, active && styles.active, style]}
    >
      {icon}
      <Text style={[styles.title, !even && title.length > LONG_TITLE && styles.long, { color: boxTextColor(active) }]}>
        {title}
      </Text>
    </Touchable>
  );
}

type AgeProps = { title: number; active?: boolean; onPressAgeBox: () => void };

/** Seven fill a row. */
export function AgeBox({ title, active = false, onPressAgeBox }: AgeProps) {
  // The cell, 44 high, takes the press, while the visible circle is only 32.
  return (
    <Touchable role="checkbox" aria-checked={active} onPress={onPressAgeBox} style={styles.ageCell}>
      <View style={[styles.age, active && styles.active]}>
        <Text style={[styles.title, { color: boxTextColor(active) }]}>{title}</Text>
      </View>
    </Touchable>
  );
}

/**
 * Two boxes of 48.5% leave 3% of the row between them. Seven cells of 14.28% make 99.96%, just
 * under the full width, so the seventh doesn't wrap.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: '48.5%',
    minHeight: 40,
    marginBottom: 8,
    paddingHorizontal: 8,
    borderRadius: 5,
    backgroundColor: Colors.stable,
  },
  title: { flexShrink: 1, fontSize: Fonts.xs, textAlign: 'center' },
  long: { fontSize: Fonts.xxxs },
  ageCell: { alignItems: 'center', justifyContent: 'center', width: '14.28%', height: 44 },
  age: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.greyBoarder,
  },
  active: { borderColor: Colors.positive, backgroundColor: Colors.positive },
});
