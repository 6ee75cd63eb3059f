/*
 * Builds labelled text fields on top of `Input`. `TextInputBlock` is one of two things: an input
 * that keeps its own text after the first render, or, with `onPress`, a button that shows the
 * current `value`. `TextArea` is a taller input that counts what is typed. Both report edits
 * through `onChangeText`.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Colors, Fonts, type ColorName } from '@/theme';

import { ExplanationButton } from '../buttons/iconButtons';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { field } from './field';
import { Input, type InputProps } from './Input';
import { Label } from './Label';

type Handed =
  | 'placeholder'
  | 'onChangeText'
  | 'autoCapitalize'
  | 'keyboardType'
  | 'returnKeyType'
  | 'editable'
  | 'testID'
  | 'onSubmitEditing'
  | 'aria-label';

type Props = Pick<InputProps, Handed> & {
  /**
   * `false` is allowed so that a caller can write a condition in place; no label is drawn then.
   */
  label?: string | false;
  align?: TextStyle['textAlign'];
  labelColor?: ColorName;
  /** Only the first text of an input: to control it, pass `inputProps.value`. */
  value?: string | null;
  /** Makes it a button that looks like a field. */
  onPress?: () => void;
  /**
   * Hides the typed characters. It has no effect with `onPress`, where the value is shown as plain
   * text.
   */
  password?: boolean;
  multiline?: boolean;
  /**
   * Adds the shadow and also changes the colour of the hint.
   */
  shadow?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  inputRef?: InputProps['ref'];
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /**
   * Spread last onto the input, so it beats the props above. A `style` in here replaces the whole
   * look, box included; `inputStyle` adds to it.
   */
  inputProps?: InputProps;
  explanation_title?: string;
  explanation_msg?: string;
};

export function TextInputBlock(props: Props) {
  const {
    label,
    align,
    labelColor,
    value,
    onPress,
    password,
    multiline,
    shadow,
    inputRef,
    style,
    inputStyle,
    inputProps,
    explanation_title,
    explanation_msg,
    ...handed
  } = props;
  // Kept from the first render, so a later `value` doesn't reach the input. To start it with
  // another text, the parent has to mount the block anew, for example with a new `key`.
  const [firstText] = useState(value ?? '');
  // Empty texts are passed over too, hence `||`: with a label of `false` and the placeholder
  // "Street", the name is "Street". The button variant adds its value, as in "Street, Main Road".
  const name = handed['aria-label'] || label || handed.placeholder;
  // Shared by the button and the input, so that the two look alike in a form.
  const box = [field.box, multiline && styles.multiline, shadow && field.shadow];
  const alignment = align && { textAlign: align };
  // Colours the placeholder in both variants; the button needs it set by hand, because it draws a
  // plain text.
  const hint = shadow ? Colors.royal : Colors.stabledark;
  return (
    <View style={[styles.block, style]}>
      {!!label && <Label text={label} align={align} color={labelColor} />}
      {onPress ? (
        <Touchable
          aria-label={[name, value].filter(Boolean).join(', ')}
          testID={handed.testID}
          onPress={onPress}
          onFocus={handed.onFocus}
          onBlur={handed.onBlur}
          style={[box, !multiline && styles.centred]}
        >
          <Text numberOfLines={multiline ? 6 : 1} style={[field.text, alignment, !value && { color: hint }]}>
            {value || handed.placeholder}
          </Text>
        </Touchable>
      ) : (
        <Input
          {...handed}
          ref={inputRef}
          aria-label={name}
          defaultValue={inputProps?.value === undefined ? firstText : undefined}
          autoCapitalize={handed.autoCapitalize ?? 'none'}
          placeholderTextColor={hint}
          secureTextEntry={!!password}
          multiline={!!multiline}
          blurOnSubmit
          style={[box, multiline && styles.fromTop, handed.editable === false && styles.fixed, alignment, inputStyle]}
          {...inputProps}
        />
      )}
      {!!explanation_title && !!explanation_msg && (
        <ExplanationButton title={explanation_title} message={explanation_msg} />
      )}
    </View>
  );
}

type AreaProps = Pick<InputProps, 'onChangeText' | 'placeholder' | 'defaultValue' | 'aria-label'> & {
  /**
   * Sets when the counter changes colour; it doesn't shorten the text, so whoever must keep to a
   * limit has to check it.
   */
  maxCharLimit?: number;
  defaultCharCountColor?: string;
  exceedCharCountColor?: string;
  textInputStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A long text with a counter. Past the limit the counter changes colour; typing goes on. */
export function TextArea(props: AreaProps) {
  const {
    maxCharLimit = 200,
    defaultCharCountColor = Colors.royalLight,
    exceedCharCountColor = Colors.assertive,
    textInputStyle,
    style,
    onChangeText,
    ...input
  } = props;
  // Starts from the default text, so the counter is right before the first edit; without one it
  // starts at 0. At the standard limit, 200 still has the normal colour and 201 the other.
  const [length, setLength] = useState(input.defaultValue?.length ?? 0);
  return (
    <View style={style}>
      <Input
        {...input}
        multiline
        placeholderTextColor={Colors.royalLight}
        onChangeText={(text) => {
          // Counts UTF-16 units, as JavaScript strings do, so many emoji add 2 or more.
          setLength(text.length);
          onChangeText?.(text);
        }}
        style={[field.box, styles.area, styles.fromTop, textInputStyle]}
      />
      <Text style={[styles.counter, { color: length > maxCharLimit ? exceedCharCountColor : defaultCharCountColor }]}>
        {`${length}/${maxCharLimit}`}
      </Text>
    </View>
  );
}

/**
 * On Android `textAlignVertical` is needed to start a tall field's text at the top instead of
 * halfway down.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 14 },
  centred: { justifyContent: 'center' },
  multiline: { height: 150, paddingTop: 12 },
  fromTop: { paddingVertical: 12, textAlignVertical: 'top' },
  fixed: { backgroundColor: Colors.stable },
  area: { height: 110 },
  counter: { alignSelf: 'flex-end', marginTop: 4, fontSize: Fonts.xs },
});
