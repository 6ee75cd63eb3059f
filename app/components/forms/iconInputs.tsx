/*
 * Builds three form controls on the shared `field` styles: a boxed text input with room for an
 * icon and a trailing node, a pressable look-alike that only displays a value, and an underlined
 * input with a caption and an optional icon button. Each takes out the props for its own frame and
 * spreads the rest into `Input` or `Touchable`. They keep no state: the value and the choice of
 * icon come from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { Colors, type IconName } from '@/theme';

import { Glyph, type GlyphName } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { field } from './field';
import { Input, type InputProps } from './Input';

type IconInputProps = Omit<InputProps, 'style'> & {
  type?: IconName;
  button_filter?: ReactNode;
  /** Rounder. */
  new?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * `style` goes to the frame, not to the text: the inner style is set after the spread.
 * `returnKeyType` stands before the spread, so a caller can replace `search`.
 */
export function IconInput({ type, button_filter, new: isRound, style, ...input }: IconInputProps) {
  return (
    <View style={[field.box, field.row, styles.soft, isRound && styles.round, style]}>
      {type && <Icon icon={type} />}
      <Input returnKeyType="search" {...input} style={[field.bare, styles.grey]} />
      {button_filter}
    </View>
  );
}

type IconInputButtonProps = {
  type?: IconName;
  value?: string | null;
  placeholder?: string;
  onPress?: () => void;
  disabled?: boolean;
};

/**
 * An empty string counts as no value: `||` shows the placeholder instead, and `!value` greys it.
 */
export function IconInputButton({ type, value, placeholder, ...touch }: IconInputButtonProps) {
  return (
    <Touchable {...touch} style={[field.box, field.row, styles.soft]}>
      {type && <Icon icon={type} />}
      <Text numberOfLines={1} style={[field.text, styles.shrinking, !value && styles.grey]}>
        {value || placeholder}
      </Text>
    </Touchable>
  );
}

type RegistrationProps = InputProps & {
  label: string;
  hasIcon?: boolean;
  icon?: GlyphName;
  onIconPress?: () => void;
};

/**
 * The glyph stands for the present state and the label for what a press does: `eye` reads as
 * hiding the password. Other glyphs fall back to the field's label.
 */
function iconLabel({ icon, label }: Pick<RegistrationProps, 'icon' | 'label'>) {
  if (icon === 'eye') return t('a11y.hidePassword');
  return icon === 'eye-with-line' ? t('a11y.showPassword') : label;
}

/** The underlined field of the newer forms. */
export function NewRegistrationInput({ label, hasIcon, icon, onIconPress, style, ...input }: RegistrationProps) {
  // Here `style` reaches the input itself, after `field.bare`, and not the underlined frame.
  return (
    <View style={styles.underlined}>
      <Text style={field.caption}>{label}</Text>
      <View style={styles.line}>
        <Input aria-label={label} placeholderTextColor={Colors.royalLight} {...input} style={[field.bare, style]} />
        {hasIcon && icon && (
          <Touchable aria-label={iconLabel({ icon, label })} onPress={onIconPress} style={styles.icon}>
            <Glyph name={icon} size={18} color={Colors.darkGey} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  soft: { borderColor: Colors.greyBoarder },
  round: { borderRadius: 23, paddingHorizontal: 16 },
  grey: { color: Colors.royal },
  shrinking: { flexShrink: 1 },
  underlined: { marginBottom: 18, borderBottomWidth: 1, borderColor: Colors.stabledark },
  line: { flexDirection: 'row', height: 40 },
  icon: { width: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
