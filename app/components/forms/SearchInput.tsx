/*
 * Draws a search field with an optional button beside it and a list of suggestions below. Focus
 * opens the list, and leaving the field closes it after a short delay that a new focus cancels.
 * The text belongs to the parent: typing and a tap on a suggestion both go out through
 * `onChangeText`. When disabled, a touch layer covers the whole field and sends taps to
 * `onDisabledPress`.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Constants, Fonts, type IconName } from '@/theme';

import { Glyph } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { field } from './field';
import { Input, type InputProps } from './Input';

/**
 * These go on to `Input` as they are. What the component sets itself, such as the return key,
 * `editable` and the blur handler, isn't open to the caller.
 */
type Handed = 'value' | 'onChangeText' | 'placeholder' | 'onSubmitEditing' | 'keyboardType' | 'autoFocus' | 'testID';

type Props = Pick<InputProps, Handed> & {
  /**
   * Serve as React keys, so they should be distinct. An empty list shows no panel.
   */
  keywords?: readonly string[];
  /**
   * Hides the suggestions while true, even with the field in focus.
   */
  loading?: boolean;
  /** A screen that takes the focus itself gets no suggestions. */
  onFocus?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Affects just the padding, and that only together with `splite`: any text here widens the start
   * of the field from 15 to 25.
   */
  type?: string;
  /** The button stands apart from the field. */
  splite?: boolean;
  /**
   * Switches the button on; without it the icon, title and handler below have no effect.
   */
  buttonInputRight?: boolean;
  buttonInputRightType?: IconName;
  buttonInputRightTitle?: string;
  buttonInputRightOnpress?: () => void;
  disabled?: boolean;
  onDisabledPress?: () => void;
};

// In a browser the field loses its focus before the press on a suggestion is over.
const LINGER = 200;

export function SearchInput(props: Props) {
  const {
    keywords = [],
    loading,
    onFocus,
    style,
    type,
    splite,
    disabled,
    onDisabledPress,
    buttonInputRight,
    buttonInputRightType,
    buttonInputRightTitle,
    buttonInputRightOnpress,
    ...input
  } = props;
  // Stays false where `onFocus` is given, which is what keeps the suggestions away there.
  const [isFocused, setFocused] = useState(false);
  // The pending timer that will hide the suggestions. It is a ref because changing it needs no new
  // render.
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops the timer on unmount, so that it doesn't set state on a field that is gone.
  useEffect(() => () => clearTimeout(leaving.current), []);

  // The timer has to be cleared first: if the field is left and entered again within the 200 ms,
  // the old timer would otherwise hide the list under a focused field.
  function focus() {
    clearTimeout(leaving.current);
    if (onFocus) onFocus();
    else setFocused(true);
  }

  return (
    <View style={styles.frame}>
      <View aria-hidden={disabled} style={[styles.row, style, splite && styles.splitRow]}>
        <View style={[styles.field, splite && styles.splitField, splite && !!type && styles.capped]}>
          <Input
            {...input}
            returnKeyType="search"
            editable={!disabled}
            onFocus={focus}
            onBlur={() => {
              // Waits so that a press on a suggestion can finish; hiding the list at once would
              // remove the row under the finger.
              leaving.current = setTimeout(() => setFocused(false), LINGER);
            }}
            style={[field.bare, styles.input]}
          />
        </View>
        {buttonInputRight && (
          <Touchable onPress={buttonInputRightOnpress} style={[styles.button, splite && styles.splitButton]}>
            {buttonInputRightType && <Icon icon={buttonInputRightType} tint={Colors.positive} />}
            <Text style={styles.buttonTitle}>{buttonInputRightTitle}</Text>
          </Touchable>
        )}
      </View>
      {disabled && (
        <Touchable aria-label={input.placeholder} onPress={onDisabledPress} style={StyleSheet.absoluteFill} />
      )}
      {isFocused && !loading && keywords.length > 0 && (
        <ScrollView keyboardShouldPersistTaps="always" style={styles.suggestions}>
          {keywords.map((keyword) => (
            <Touchable
              key={keyword}
              onPress={() => input.onChangeText?.(keyword)}
              style={[field.row, styles.suggestion]}
            >
              <Glyph name="search" size={18} color={Colors.royalLight} />
              <Text numberOfLines={2} style={[field.text, styles.keyword]}>
                {keyword}
              </Text>
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Joined, the row is one card around field and button. Split, the field takes this look itself and
 * `splitRow` has to take background and shadow off the row again.
 */
const card = { borderRadius: 12, backgroundColor: Colors.light, boxShadow: `0 2px 8px ${Colors.shadow}` };

/**
 * The suggestions hang below the frame at `top: '100%'` without taking up room, so they lie over
 * what follows. The frame's `zIndex` lifts them above its siblings.
 */
const styles = StyleSheet.create({
  frame: { zIndex: 1 },
  row: { ...card, flexDirection: 'row' },
  splitRow: { gap: 8, backgroundColor: 'transparent', boxShadow: 'none' },
  field: { flex: 1, flexDirection: 'row', height: 55, paddingHorizontal: 15 },
  splitField: card,
  capped: { paddingStart: 25 },
  input: { color: Colors.royal },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minWidth: 62,
    paddingHorizontal: 8,
    borderStartWidth: 1,
    borderColor: Colors.positive10,
  },
  splitButton: { borderRadius: 12, backgroundColor: Colors.positive10 },
  buttonTitle: { fontSize: Fonts.xxs, color: Colors.positive },
  suggestions: {
    ...card,
    position: 'absolute',
    top: '100%',
    start: 0,
    end: 0,
    marginTop: 4,
    maxHeight: Constants.height / 4,
  },
  suggestion: { minHeight: 44, paddingHorizontal: 15 },
  keyword: { flexShrink: 1, fontWeight: 'bold' },
});
