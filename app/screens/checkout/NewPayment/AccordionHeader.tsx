/*
 * Draws one payer's row in the payment panel as a checkbox with a title, an amount and a glyph. It
 * keeps no state: the caller says whether it is ticked and handles the press.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Icon, Text, type GlyphName } from '@/components';

import { Control } from '../shared/Control';
import type { MethodView } from './views';

type Props = {
  title: string;
  glyph: GlyphName;
  /** What this row pays; shown while it is ticked. */
  amount: string;
  isTicked: boolean;
  /** Nothing is left for this row to pay. */
  isNeedless?: boolean;
  /**
   * Colours of the chosen payment method, which a row wears only while it is ticked.
   */
  view: MethodView;
  /** Without it the row only shows. */
  onPress?: () => void;
};

export function AccordionHeader({ title, glyph, amount, isTicked, isNeedless, view, onPress }: Props) {
  const color = isTicked ? view.fontColor : Colors.royal;
  // The order of the styles matters: `needless` comes last, so its grey would win over the ticked
  // background if both applied.
  return (
    <Control
      role="checkbox"
      aria-checked={isTicked}
      disabled={isNeedless || !onPress}
      onPress={onPress}
      style={[styles.card, isTicked && { backgroundColor: view.mainColor }, isNeedless && styles.needless]}
    >
      <Icon icon={isTicked ? 'checkedRed' : 'unCheckedRed'} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </Text>
        {isTicked && <Text style={[styles.amount, { color }]}>{amount}</Text>}
      </View>
      <Glyph name={glyph} size={25} color={color} />
    </Control>
  );
}

/**
 * The fixed height keeps the row from growing when the amount appears under the title.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 60,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: Colors.light,
    boxShadow: `0 1px 6px ${Colors.shadow}`,
  },
  needless: { opacity: 0.6, backgroundColor: Colors.greyBoarder },
  texts: { flex: 1, alignItems: 'flex-start' },
  title: { fontSize: Fonts.m, fontWeight: 'bold' },
  amount: { fontSize: 14, fontWeight: 'bold' },
});
