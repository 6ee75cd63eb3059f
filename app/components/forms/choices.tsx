/*
 * Draws checkboxes and radio buttons as an icon with an optional label. None of them holds a
 * state: the parent passes `checked`, and a tap merely calls its callback, so the icon changes
 * when the parent does. `CheckboxNew` is `Checkbox` with other icons and the box in front.
 */
import { StyleSheet, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Colors, type IconName, type Picture } from '@/theme';

import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { field } from './field';

type CheckboxProps = {
  label?: string;
  /** Needed where the label is empty. */
  'aria-label'?: string;
  checked?: boolean;
  /**
   * True unless given, so a plain `Checkbox` has its box after the label.
   */
  labelBefore?: boolean;
  /** Without it the box only shows. */
  checkedCallback?: () => void;
  checkedIcon?: IconName | Picture;
  unCheckedIcon?: IconName | Picture;
  checkboxStyle?: StyleProp<ImageStyle>;
  /**
   * `labelStyle` and `containerStyle` come last in their lists and so win over the look set here.
   */
  styles?: { labelStyle?: StyleProp<TextStyle>; containerStyle?: StyleProp<ViewStyle> };
};

/**
 * The box comes first in the markup and `boxLast` reverses the row to put it behind the label.
 * Without a label the row is just the icon, so `hitSlop` widens the area that takes a tap.
 */
export function Checkbox(props: CheckboxProps) {
  const { label, checked = false, labelBefore = true, checkedCallback, checkboxStyle, styles: own } = props;
  const { checkedIcon = 'checkbox_checked', unCheckedIcon = 'checkbox' } = props;
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={props['aria-label']}
      disabled={!checkedCallback}
      hitSlop={label ? undefined : 10}
      onPress={checkedCallback}
      style={[field.row, !!label && styles.labelled, labelBefore && styles.boxLast, own?.containerStyle]}
    >
      <Icon icon={checked ? checkedIcon : unCheckedIcon} style={checkboxStyle} />
      {!!label && <Text style={[field.text, styles.label, own?.labelStyle]}>{label}</Text>}
    </Touchable>
  );
}

type ChoiceProps = { checked?: boolean; label?: string; 'aria-label'?: string; onPress?: () => void };

/**
 * Without `onPress` no callback is passed on, and the box is disabled like a plain `Checkbox`.
 */
export function CheckboxNew({ onPress, ...props }: ChoiceProps) {
  return (
    <Checkbox
      {...props}
      labelBefore={false}
      checkedCallback={onPress}
      checkedIcon="checked"
      unCheckedIcon="unchecked"
      styles={{ labelStyle: styles.grey }}
    />
  );
}

/** With a `label` the whole row takes the tap; alone it needs an `aria-label`. */
export function Radio({ checked = false, label, ...touch }: ChoiceProps) {
  return (
    <Touchable
      {...touch}
      role="radio"
      aria-checked={checked}
      hitSlop={label ? undefined : 12}
      style={[field.row, !!label && styles.labelled]}
    >
      <Icon icon={checked ? 'radioChecked' : 'radioUnchecked'} />
      {!!label && <Text style={[field.text, styles.label]}>{label}</Text>}
    </Touchable>
  );
}

/**
 * A labelled row is at least 44 high, which gives it a comfortable touch area without `hitSlop`.
 * `flexShrink` lets a long label wrap inside the row.
 */
const styles = StyleSheet.create({
  labelled: { flexShrink: 1, minHeight: 44 },
  boxLast: { flexDirection: 'row-reverse' },
  label: { flexGrow: 1, flexShrink: 1 },
  grey: { color: Colors.darkGey },
});
