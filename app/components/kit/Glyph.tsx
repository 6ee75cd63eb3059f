/*
 * Draws a symbol by name from one of three sources: the app's own ticket picture, two inline SVG
 * paths, or the Feather font, which some names reach through an alias. `Glyph` sets the square,
 * its mirroring and the caller's style, and hides it from screen readers. `Shape` only picks the
 * source and draws it in the same size and colour.
 */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/theme';

import { Icon } from './Icon';
import { mirrored } from './mirror';

/**
 * Taken from the font's own map, so an alias that points at a missing glyph fails the type check.
 */
type FontName = keyof typeof Feather.glyphMap;

// One font of 56 KB draws every glyph. The other families in which these names are at home weigh over 2 MB.
const ALIASES = {
  'chevron-small-down': 'chevron-down',
  'close-circle': 'x-circle',
  'eye-with-line': 'eye-off',
  'location-pin': 'map-pin',
  'newspaper-o': 'file-text',
  'time-slot': 'clock',
  'user-o': 'user',
  close: 'x',
  closecircleo: 'x-circle',
  email: 'mail',
  left: 'chevron-left',
  logout: 'log-out',
  pausecircle: 'pause-circle',
  replay: 'rotate-ccw',
  right: 'chevron-right',
  search1: 'search',
} as const satisfies Record<string, FontName>;

/**
 * Drawn on a 24 by 24 grid, the same as the viewBox it is shown in. Both outlines are closed, as
 * this one is filled.
 */
const APPLE =
  'M12 7.6C9 5 3.5 6.3 3.5 12.5 3.5 17.5 6.5 23 9.2 23c1.2 0 1.7-.7 2.8-.7s1.6.7 2.8.7c2.7 0 5.7-5.5 5.7-10.5C20.5 6.3 15 5 12 7.6zM12 5.8C12 3 13.6 1.2 16.2 1c0 2.8-1.6 4.6-4.2 4.8z';

/**
 * Lines on the same grid, stroked rather than filled. The stroke is 2 of 24 units, so at size 48
 * it is 4 wide.
 */
const WALLET = 'M18 8V4H5a2 2 0 0 0 0 4h14a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V6M21 12h-4a2 2 0 0 0 0 4h4';

export type GlyphName = FontName | keyof typeof ALIASES | 'apple' | 'ticket' | 'wallet';

type Props = {
  name: GlyphName;
  size?: number;
  color?: string;
  /** Turns it round in Arabic: for arrows and chevrons. */
  mirror?: boolean;
  style?: StyleProp<ViewStyle>;
};

const isAlias = (name: string): name is keyof typeof ALIASES => name in ALIASES;

function Shape({ name, size, color }: Required<Pick<Props, 'name' | 'size' | 'color'>>) {
  if (name === 'ticket') return <Icon icon="ticket_light" size={size} tint={color} />;
  if (name === 'apple') {
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Path d={APPLE} fill={color} />
      </Svg>
    );
  }
  if (name === 'wallet') {
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Path d={WALLET} fill="none" stroke={color} strokeWidth={2} strokeLinejoin="round" />
      </Svg>
    );
  }
  // Only aliases and the font's own names are left here: `close` is drawn as `x`, while `x` goes
  // through unchanged.
  return <Feather name={isAlias(name) ? ALIASES[name] : name} size={size} color={color} />;
}

/** A decorative symbol in any colour. It keeps its square while the font loads, so nothing jumps. */
export function Glyph({ name, size = 20, color = Colors.dark, mirror, style }: Props) {
  // The caller's `style` comes last, so it can override the square.
  return (
    <View aria-hidden style={[styles.square, { width: size, height: size }, mirror && mirrored, style]}>
      <Shape name={name} size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ square: { alignItems: 'center', justifyContent: 'center' } });
