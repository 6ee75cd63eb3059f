import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts } from '@/theme';

import { Glyph } from '../kit/Glyph';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type StepProps = { glyph: 'minus' | 'plus'; label: string; disabled: boolean; onPress: () => void };

function Step({ glyph, label, disabled, onPress }: StepProps) {
  return (
    <Touchable aria-label={label} disabled={disabled} hitSlop={4} onPress={onPress} style={styles.step}>
      <Glyph name={glyph} size={18} color={disabled ? Colors.stabledark : Colors.positivedarker} />
    </Touchable>
  );
}

type Props = {
  /** What is counted, for screen readers. */
  name: string;
  count: number;
  /** Without it the count is fixed and has no buttons. */
  onChange?: (count: number) => void;
};

/** Minus, a count and plus in one pill. It goes down to 0 and has no upper limit. */
export function Stepper({ name, count, onChange }: Props) {
  const step = (by: 1 | -1) =>
    onChange && (
      <Step
        glyph={by > 0 ? 'plus' : 'minus'}
        label={`${t(by > 0 ? 'a11y.increase' : 'a11y.decrease')}: ${name}`}
        disabled={count + by < 0}
        onPress={() => onChange(count + by)}
      />
    );
  return (
    <View style={[styles.pill, onChange && styles.filled]}>
      {step(-1)}
      <View accessible role="status" aria-label={`${name}: ${count}`} style={styles.box}>
        <Text style={styles.count}>{count}</Text>
      </View>
      {step(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { width: 112, height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  filled: { borderRadius: 12, backgroundColor: Colors.stable },
  step: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  box: { minWidth: 34, height: 28, borderRadius: 8, justifyContent: 'center', backgroundColor: Colors.light },
  count: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
});
