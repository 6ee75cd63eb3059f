/*
 * Shows a rating as five stars, either as one picture with a spoken label or, given `onChange`, as
 * a group of radio buttons. Both draw their stars the same way, and the caller holds the rating: a
 * press only reports the new value.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';

import { Icon } from './Icon';
import { Touchable } from './Touchable';

const STARS = [1, 2, 3, 4, 5];

type Props = {
  rating: number;
  /** Makes it a control; without it the stars only show. */
  onChange?: (rating: number) => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** Five whole stars, filled up to the rating. */
export function Stars({ rating, onChange, size = onChange ? 30 : 14, style }: Props) {
  // A star is filled only when the rating reaches it: 4.5 fills four, and 0 none.
  const star = (value: number) => (
    <Icon key={value} icon={value <= rating ? 'fill_star_large' : 'outline_star_large'} size={size} />
  );
  // Exposed as a single element, so a screen reader says the rating once instead of going through
  // the stars.
  if (!onChange) {
    return (
      <View accessible role="img" aria-label={t('a11y.rating', { rating })} style={[styles.row, styles.close, style]}>
        {STARS.map(star)}
      </View>
    );
  }
  // Filling and checking differ: at 3, three stars are filled but only the third is checked.
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {STARS.map((value) => (
        <Touchable
          key={value}
          role="radio"
          aria-checked={value === rating}
          aria-label={t('a11y.rating', { rating: value })}
          onPress={() => onChange(value)}
          style={styles.choice}
        >
          {star(value)}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  close: { gap: 2 },
  choice: { paddingHorizontal: 2.5, paddingVertical: 7 },
});
