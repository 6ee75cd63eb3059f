/*
 * Draws a count between a minus and a plus button, in one of two looks. The count belongs to the
 * parent: a press calls `onChange` with the new number, which shows once it comes back as `count`.
 * Both buttons come from the same `Step`, which differs by its sign and draws nothing when there
 * is no `onChange`.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts } from '@/theme';

import { RoundButton as CircleButton } from '../buttons/iconButtons';
import { RoundButton } from '../buttons/StepperButton';
import { Spoken } from '../kit/Spoken';
import { Text } from '../kit/Text';

type Props = {
  /** What is counted, for screen readers. */
  name: string;
  /**
   * Shown as given. The lower limit applies to the buttons, not to this value.
   */
  count: number;
  /** Without it the count is fixed and has no buttons. */
  onChange?: (count: number) => void;
  /** The older screens' look: two circles in place of the pill. */
  round?: boolean;
};

/**
 * Draws one button; `by` is both its direction and the amount it adds.
 */
function Step({ by, name, count, onChange, round }: Props & { by: 1 | -1 }) {
  if (!onChange) return null;
  const isPlus = by > 0;
  // At a count of 0, minus would give -1 and is disabled; at 1 it gives 0 and still works. Plus
  // from 0 gives 1, so this doesn't stop it.
  const disabled = count + by < 0;
  const press = {
    'aria-label': `${t(isPlus ? 'a11y.increase' : 'a11y.decrease')}: ${name}`,
    disabled,
    // Hands over the new total, not the difference: plus at 4 calls `onChange(5)`.
    onPress: () => onChange(count + by),
  };
  return round ? (
    <CircleButton {...press} icon={isPlus ? 'plus' : 'min'} style={[styles.circle, disabled && styles.greyed]} />
  ) : (
    <RoundButton
      {...press}
      icon={isPlus ? 'plusNew' : 'minNew'}
      style={styles.end}
      imgStyles={[styles.sign, disabled && styles.pale]}
    />
  );
}

/** Minus, a count and plus. It goes down to 0 and has no upper limit. */
export function Stepper(props: Props) {
  const { name, count, onChange, round } = props;
  return (
    <View style={[styles.stepper, round && styles.spaced, onChange && !round && styles.pill]}>
      <Step {...props} by={-1} />
      <View accessible role="status" aria-label={`${name}: ${count}`} style={styles.box}>
        <Text style={styles.count}>{count}</Text>
        <Spoken text={`${count}`} />
      </View>
      <Step {...props} by={1} />
    </View>
  );
}

/**
 * The round look fills the width of 112 exactly: 30 + 9 + 34 + 9 + 30. A larger circle or gap
 * needs a wider stepper. In the pill, the two ends share what the count's box leaves over.
 */
const styles = StyleSheet.create({
  stepper: { width: 112, height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spaced: { gap: 9 },
  pill: { borderRadius: 12, backgroundColor: Colors.stable },
  end: { flex: 1, height: 36, borderRadius: 12, backgroundColor: Colors.stable },
  sign: { width: 13, height: 13 },
  pale: { opacity: 0.3 },
  circle: { width: 30, height: 30, backgroundColor: Colors.positive },
  greyed: { backgroundColor: Colors.stabledark },
  box: { minWidth: 34, height: 28, borderRadius: 8, justifyContent: 'center', backgroundColor: Colors.light },
  count: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
});
