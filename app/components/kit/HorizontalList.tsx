/*
 * Shows choices as chips in a sideways scroller and reports the pressed item to the caller, which
 * owns the selection. `type` decides how the items are split into rows and which of two chip
 * drawings is used. What the list keeps itself is whether the loyalty marks are shrunken: a press
 * shrinks them all, and `onClose` turning true restores them.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * The fields a chip is drawn from. In plain chips an empty `title` falls back to `name`; loyalty
 * chips show `title` alone and take their colour from `type`.
 */
type Chip = {
  id: number | string;
  title?: string | null;
  name?: string | null;
  /** Decides alone where it is given. */
  selected?: boolean | null;
  type?: string | null;
};

type Props<Item> = {
  data?: readonly Item[] | null;
  selectedItem?: Pick<Chip, 'id'> | null;
  onSelect: (item: Item) => void;
  /** "random" makes two rows, "loyalty" shows the programmes' marks; anything else is one row. */
  type?: string;
  /** Turning true, it lets the shrunken loyalty chips grow again. */
  onClose?: boolean;
};

/**
 * Keyed by the exact value of an item's `type`, capitals included.
 */
export const PROGRAMME_COLORS = { Qitaf: Colors.qitaf, Alrajhi: Colors.alrajhi, Mobily: Colors.mobily };

export function HorizontalList<Item extends Chip>({ data, selectedItem, onSelect, type, onClose }: Props<Item>) {
  const [pressed, setPressed] = useState(false);
  const [closed, setClosed] = useState(onClose);
  // Compared during render, so the reset happens before the chips are painted, and only when
  // `onClose` changes. A press while it stays true therefore still shrinks the marks.
  if (onClose !== closed) {
    setClosed(onClose);
    if (onClose) setPressed(false);
  }

  function programme(item: Item) {
    // An item of another `type` finds no colour, so its chip is drawn without a mark but can still
    // be pressed.
    const color = Object.entries(PROGRAMME_COLORS).find(([name]) => name === item.type)?.[1];
    const selected = item.id === selectedItem?.id;
    const press = () => {
      onSelect(item);
      setPressed(true);
    };
    return (
      <Touchable
        key={item.id}
        aria-label={item.title ?? undefined}
        aria-selected={selected}
        onPress={press}
        style={[styles.chip, styles.programme, selected && { borderColor: color }]}
      >
        {!!color && <Text style={[styles.mark, pressed && styles.shrunkenMark, { color }]}>{item.title}</Text>}
      </Touchable>
    );
  }

  function chip(item: Item, index: number) {
    // An explicit false wins over a matching id; only null or undefined falls back to comparing
    // ids.
    const selected = item.selected ?? item.id === selectedItem?.id;
    return (
      <Touchable
        key={index}
        aria-selected={selected}
        onPress={() => onSelect(item)}
        style={[styles.chip, selected && styles.selected]}
      >
        <Text style={[styles.label, selected && styles.selectedLabel]}>{item.title || item.name}</Text>
      </Touchable>
    );
  }

  const items = data ?? [];
  // Seven "random" items give 4 columns, so rows of 4 and 3. For other types the first slice takes
  // everything and the second is empty.
  const columns = type === 'random' ? Math.ceil(items.length / 2) : items.length;
  // Empty rows are dropped, so without data there are neither rows nor the padding around them.
  const rows = [items.slice(0, columns), items.slice(columns)].filter((row) => row.length > 0);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={type === 'random' && styles.centred}
    >
      <View style={rows.length > 0 && styles.rows}>
        {rows.map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map(type === 'loyalty' ? programme : chip)}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  centred: { flexGrow: 1, justifyContent: 'center' },
  rows: { gap: 10, paddingVertical: 10, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chip: {
    minWidth: 44,
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.light,
    backgroundColor: Colors.light,
    boxShadow: `0 1px 6px ${Colors.shadow}`,
  },
  selected: { borderColor: Colors.positivedarker, backgroundColor: Colors.positive },
  label: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.positivedarker, textAlign: 'center' },
  selectedLabel: { color: Colors.light },
  // Tight, so that the third one shows at the edge.
  programme: { paddingHorizontal: 8 },
  mark: { fontSize: Fonts.xl * 1.1, fontWeight: 'bold', marginVertical: 8 },
  // Sized down rather than scaled, so that the chips close up.
  shrunkenMark: { fontSize: Fonts.xl * 0.95 * 0.8, marginVertical: 0 },
});
