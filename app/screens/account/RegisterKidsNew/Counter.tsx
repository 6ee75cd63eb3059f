/*
 * Shows a number between a minus and a plus button. It holds no state: the count comes from the
 * parent, and the buttons just call remove and add.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Text, Touchable } from '@/components';
import { t } from '@/i18n';

/**
 * At zero the minus button is disabled and greyed, so remove isn't called on an empty list. There
 * is no upper limit here; one would have to come from add.
 */
export function Counter({ count, add, remove }: { count: number; add: () => void; remove: () => void }) {
  return (
    <View style={styles.row}>
      <Touchable
        aria-label={t('a11y.decrease')}
        disabled={count === 0}
        onPress={remove}
        style={[styles.button, count === 0 && styles.idle]}
      >
        <Glyph name="minus" size={20} color={Colors.light} />
      </Touchable>
      <Text aria-live="polite" style={styles.count}>
        {count}
      </Text>
      <Touchable aria-label={t('a11y.increase')} onPress={add} style={styles.button}>
        <Glyph name="plus" size={20} color={Colors.light} />
      </Touchable>
    </View>
  );
}

/**
 * The radius of 22 is half the button's 44 (an icon of 20 plus twice 12), which makes it round.
 * The idle style follows the button style in the array, so its background wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: { padding: 12, borderRadius: 22, backgroundColor: Colors.positive },
  idle: { backgroundColor: Colors.stabledark },
  count: { minWidth: 64, fontSize: Fonts.xxl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
});
