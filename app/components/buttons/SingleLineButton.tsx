/*
 * Draws a button with one line of content: a text, a spinner or an element of the caller's, with
 * an optional icon. `SingleLineButton` sets up the touch area and the icon and hands all its props
 * to `Title`, which chooses the content. `ApplePayButton` is the same button with other default
 * styles.
 */
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { direction } from '@/platform/direction';
import { Colors, type Picture } from '@/theme';

import { Glyph, type GlyphName } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { look, type ButtonProps } from './look';

type Props = ButtonProps & {
  /** `false` makes a button of the icon alone, which then needs an `aria-label`. */
  title?: string | false | ReactElement;
  /** Doesn't block presses: pass `disabled` with it where a second press would do harm. */
  loading?: boolean;
  disabled?: boolean;
  color?: string;
  /**
   * A string names a glyph, drawn in `Colors.light` whatever `color` says. A `Picture` goes to
   * `Icon`, and `iconSize` has no effect on it.
   */
  icon?: Picture | GlyphName;
  iconSize?: number;
  underlayColor?: string;
  textStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

function Title({ title, loading, color, textStyle, titleStyle }: Props) {
  // Tested before `loading`, so an element of the caller's stays in place during loading and no
  // spinner replaces it.
  if (title !== false && typeof title !== 'string') return <View style={[styles.titleBox, titleStyle]}>{title}</View>;
  if (loading) return <ActivityIndicator color={color ?? Colors.light} />;
  // `color` stands last and so wins over a colour in `textStyle`. An empty title draws nothing.
  return title ? <Text style={[look.label, textStyle, !!color && { color }]}>{title}</Text> : null;
}

/** The main action of a screen. */
export function SingleLineButton(props: Props) {
  const { title, loading, disabled, icon, iconSize, underlayColor, onPress, style, testID } = props;
  // A text title doubles as the label, so the button keeps its name while the spinner hides the
  // text. The dimming is skipped during loading: a button that is disabled only while it works
  // keeps its full strength.
  return (
    <Touchable
      aria-label={props['aria-label'] ?? (typeof title === 'string' ? title : undefined)}
      aria-busy={loading}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={[look.face, styles.button, style, disabled && !loading && look.disabled]}
      pressedStyle={underlayColor ? { backgroundColor: underlayColor } : styles.highlight}
    >
      <Title {...props} />
      {icon &&
        !loading &&
        (typeof icon === 'string' ? <Glyph name={icon} size={iconSize} color={Colors.light} /> : <Icon icon={icon} />)}
    </Touchable>
  );
}

export function ApplePayButton({ style, textStyle, ...props }: Props) {
  // The caller's styles come second in both lists, so they can override the Apple ones.
  return <SingleLineButton {...props} style={[styles.apple, style]} textStyle={[styles.appleLabel, textStyle]} />;
}

const styles = StyleSheet.create({
  button: { minHeight: 46, paddingHorizontal: 15, backgroundColor: Colors.assertive },
  highlight: { opacity: 0.75 },
  titleBox: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  // The apple stands left of "Pay" in Arabic too.
  apple: { flexDirection: direction.isRTL ? 'row' : 'row-reverse', gap: 4, backgroundColor: Colors.black },
  appleLabel: { fontSize: 20 },
});
