/*
 * Draws tiles with a photo, an icon and up to two lines of text, and the grid that sets them in
 * rows. `PER_ROW` ties the two together: the tile's height and the grid's count of empty cells
 * both come from it, and the cell's basis of 25% has to agree with it.
 */
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Constants, Fonts } from '@/theme';

import { Icon, iconNamed } from '../kit/Icon';
import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = {
  title?: string;
  subtitle?: string;
  /** Draws the subtitle first. */
  inverted?: boolean;
  selected?: boolean;
  /** Selected in the brand colour instead of red. */
  secondary?: boolean;
  small?: boolean;
  /** A name that `Icons` lacks draws nothing. */
  icon?: string;
  photo?: string;
  /** Shows a spinner for the icon, and blocks no press. */
  loading?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

/** A tile, four to a row. */
export function SquareButton(props: Props) {
  // The photo fills the face absolutely and comes first, so icon or spinner and text are drawn
  // over it.
  const { title, subtitle, inverted, selected, secondary, small, icon, photo, loading, onPress, style } = props;
  // The lines are rendered as an array, so each needs a key. Keying by kind lets React recognise
  // them when `inverted` swaps their order.
  const line = (text: string | undefined, kind: 'title' | 'subtitle') =>
    !!text && (
      <Text key={kind} style={[styles[kind], small && styles.small, selected && styles.selectedText]}>
        {text}
      </Text>
    );
  // Made afresh in each render, which is why `reverse` may turn it round in place below.
  const lines = [line(title, 'title'), line(subtitle, 'subtitle')];
  const picture = iconNamed(icon);
  // On a selected tile the light tint fills the frame and the strong colour the face, so the
  // frame's padding of 3 shows as a ring.
  const [tint, color] = secondary ? [Colors.positivelight, Colors.positive] : [Colors.assertivelight, Colors.assertive];

  const tile = (
    <View style={[styles.frame, selected && { backgroundColor: tint }]}>
      <View style={[styles.face, selected && { backgroundColor: color }]}>
        {!!photo && <RemoteImage uri={photo} style={StyleSheet.absoluteFill} />}
        {loading ? <ActivityIndicator color={Colors.positive} /> : picture && <Icon icon={picture} />}
        {inverted ? lines.reverse() : lines}
      </View>
    </View>
  );
  // Without a handler the tile is a plain view, which isn't offered as a button and doesn't take
  // the `aria-label`.
  if (!onPress) return <View style={[styles.cell, style]}>{tile}</View>;
  return (
    <Touchable
      aria-label={props['aria-label']}
      aria-selected={selected}
      aria-busy={loading}
      onPress={onPress}
      style={[styles.cell, style]}
    >
      {tile}
    </Touchable>
  );
}

const PER_ROW = 4;

/** Rows of tiles; empty cells keep those of the last row from growing. */
export function TileGrid({ children }: { children: ReactElement[] }) {
  // Six tiles leave a remainder of 2 and get 4 - 2 = 2 fillers. Eight leave 0, and the outer
  // remainder turns the resulting 4 into 0 instead of adding an empty row; no tiles give 0
  // likewise.
  const fillers = (PER_ROW - (children.length % PER_ROW)) % PER_ROW;
  return (
    <View style={styles.grid}>
      {children}
      {Array.from({ length: fillers }, (_, index) => (
        <View key={index} style={styles.cell} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { flexBasis: '25%', flexGrow: 1, padding: 1 },
  frame: { height: (Constants.width - 20) / PER_ROW, padding: 3, borderRadius: 12 },
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: Colors.stable,
  },
  title: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  subtitle: { fontSize: Fonts.s, color: Colors.royal, textAlign: 'center' },
  small: { fontSize: Fonts.s },
  selectedText: { color: Colors.light },
});
