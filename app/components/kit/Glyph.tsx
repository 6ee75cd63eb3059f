import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, type IconName } from '@/theme';

import { Icon } from './Icon';
import { mirrored } from './mirror';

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
  wallet: 'credit-card',
} as const satisfies Record<string, FontName>;

const PICTURES = { apple: 'apple', ticket: 'ticket_light' } as const satisfies Record<string, IconName>;

export type GlyphName = FontName | keyof typeof ALIASES | keyof typeof PICTURES;

type Props = {
  name: GlyphName;
  size?: number;
  color?: string;
  /** Turns it round in Arabic: for arrows and chevrons. */
  mirror?: boolean;
  style?: StyleProp<ViewStyle>;
};

const isIn = <Table extends object>(table: Table, name: PropertyKey): name is keyof Table => name in table;

/** A decorative symbol in any colour. It keeps its square while the font loads, so nothing jumps. */
export function Glyph({ name, size = 20, color = Colors.dark, mirror, style }: Props) {
  return (
    <View aria-hidden style={[styles.square, { width: size, height: size }, mirror && mirrored, style]}>
      {isIn(PICTURES, name) ? (
        <Icon icon={PICTURES[name]} size={size} tint={color} />
      ) : (
        <Feather name={isIn(ALIASES, name) ? ALIASES[name] : name} size={size} color={color} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ square: { alignItems: 'center', justifyContent: 'center' } });
