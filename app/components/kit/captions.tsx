/*
 * Draws centred captions that become buttons when they are given an `onPress`. `Caption` holds the
 * shared colour and alignment, and puts a variant's style after them, so that a variant can
 * override either.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = { title: string; onPress?: () => void };

function Caption({ title, onPress, style }: Props & { style: StyleProp<TextStyle> }) {
  const text = <Text style={[styles.caption, style]}>{title}</Text>;
  // A caption with nothing to do stays a bare text, so screen readers don't announce a button that
  // does nothing.
  if (!onPress) return text;
  return (
    <Touchable hitSlop={6} onPress={onPress}>
      {text}
    </Touchable>
  );
}

export const GreySectionText = (props: Props) => <Caption {...props} style={styles.band} />;

/**
 * The view may shrink, so in a row a long link wraps instead of pushing its neighbours out.
 */
export const LinkText = ({ noPadding, ...props }: Props & { noPadding?: boolean }) => (
  <View style={styles.freeWidth}>
    <Caption {...props} style={[styles.link, !noPadding && styles.padded]} />
  </View>
);

export const SmallGreyText = (props: Props) => <Caption {...props} style={styles.small} />;

/**
 * The caller's style comes last and so wins even over the font size.
 */
export const ExtraSmallText = ({ style, ...props }: Props & { style?: StyleProp<TextStyle> }) => (
  <Caption {...props} style={[styles.extraSmall, style]} />
);

const styles = StyleSheet.create({
  caption: { color: Colors.royal, textAlign: 'center' },
  band: {
    padding: 10,
    fontSize: Fonts.s,
    backgroundColor: Colors.stable,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
  freeWidth: { flexShrink: 1 },
  link: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.positive },
  padded: { paddingVertical: 12 },
  small: { paddingTop: 12, fontSize: Fonts.xs },
  extraSmall: { fontSize: Fonts.xxxxs },
});
