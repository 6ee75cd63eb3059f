import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, leftToRight, Text } from '@/components';
import { t } from '@/i18n';
import { NewPaymentsStore } from '@/stores';
import type { SavedCard } from '@/types/account';

import { Control } from './Control';
import { NumberField } from './Field';

/** One of the account's cards. Only the selected one takes a CVV. */
export const SavedCardRow = observer(function SavedCardRow({ card }: { card: SavedCard }) {
  const isSelected = NewPaymentsStore.selectedCard?.id === card.id;
  const name = `****${card.last4 ?? ''}`;
  const remove = t('reservation.saveCard.remove_card');
  const select = () => NewPaymentsStore.selectCard(card.id);
  return (
    <View style={[styles.row, isSelected && styles.selectedRow]}>
      <Control role="radio" aria-checked={isSelected} onPress={select} style={styles.choice}>
        <View style={[styles.ring, isSelected && styles.selectedRing]} />
        <Text style={styles.name}>{leftToRight(name)}</Text>
      </Control>
      <NumberField
        aria-label={`CVV ${name}`}
        placeholder="CVV"
        autoComplete="cc-csc"
        secureTextEntry
        maxLength={3}
        readOnly={!isSelected}
        value={isSelected ? NewPaymentsStore.cvv : ''}
        onChangeText={NewPaymentsStore.setCvv}
        style={[styles.cvv, !isSelected && styles.resting]}
      />
      <Control
        aria-label={`${remove} ${name}`}
        onPress={() => NewPaymentsStore.deleteSavedCard(card.id)}
        style={styles.remove}
      >
        <Glyph name="closecircleo" size={16} color={Colors.assertive} />
        <Text style={styles.removeText}>{remove}</Text>
      </Control>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.greyBoarder,
    backgroundColor: Colors.light,
  },
  selectedRow: { borderColor: Colors.positive, backgroundColor: Colors.stablepositivelight },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, height: 60, paddingHorizontal: 12 },
  ring: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: Colors.stabledark,
    backgroundColor: Colors.light,
  },
  selectedRing: { borderWidth: 4, borderColor: Colors.positive },
  name: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  // It lies over the choice, so that a tap on a resting field selects its card.
  cvv: { width: 68, marginStart: -68 },
  resting: { opacity: 0.4, pointerEvents: 'none' },
  remove: { alignItems: 'center', justifyContent: 'center', gap: 2, minWidth: 64, height: 60 },
  removeText: { fontSize: Fonts.xxs, color: Colors.royal },
});
