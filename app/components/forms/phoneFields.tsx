/*
 * Puts a caption and a frame around `PhoneInput`, once boxed and once underlined. Both hand it an
 * ordered list of country codes, made from the `country_code` prop and the account in `UserStore`,
 * and spread the remaining props into it. They read the account while rendering, so they have to
 * stay observers to follow a change in it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { t } from '@/i18n';
import { UserStore } from '@/stores';
import { Colors, type ColorName } from '@/theme';

import { Text } from '../kit/Text';
import { field } from './field';
import { Label } from './Label';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';

type FieldProps = PhoneInputProps & { country_code?: string; hideLabel?: boolean };

/**
 * The number comes in as `input`, so `value` is taken out of the type to leave one way of passing
 * it.
 */
type BoxedProps = Omit<FieldProps, 'value'> & {
  input?: string | null;
  label?: { align?: 'left' | 'center' | 'right'; color?: ColorName };
};

/** The boxed field of the older forms. It starts in the given country, else the nationality's, else the city's. */
export const PhoneInputField = observer(function PhoneInputField({
  input,
  country_code,
  hideLabel,
  label,
  style,
  ...phone
}: BoxedProps) {
  const { nationality, tenant } = UserStore.account;
  return (
    <View style={[styles.block, style]}>
      {!hideLabel && <Label text={t('first.phone_placeholder')} align={label?.align} color={label?.color ?? 'dark'} />}
      <PhoneInput
        {...phone}
        value={input}
        startCodes={[country_code, nationality?.country_code, tenant.country_code]}
        style={[field.box, styles.box]}
      />
    </View>
  );
});

type UnderlinedProps = FieldProps & { lableText?: string; labelStyle?: StyleProp<TextStyle> };

/** The underlined field of the newer forms. The city plays no part in its starting country. */
export const NewPhoneInputField = observer(function NewPhoneInputField({
  country_code,
  hideLabel,
  lableText,
  labelStyle,
  style,
  ...phone
}: UnderlinedProps) {
  // `field.caption` comes after `labelStyle` and wins on size and colour. With `hideLabel` the
  // text still names the input for screen readers.
  return (
    <View style={[styles.block, style]}>
      {!hideLabel && <Text style={[labelStyle, field.caption]}>{lableText}</Text>}
      <PhoneInput
        aria-label={lableText ?? t('first.phone_placeholder')}
        {...phone}
        startCodes={[country_code, UserStore.account.nationality?.country_code]}
        style={styles.underline}
      />
    </View>
  );
});

/**
 * `box` follows `field.box` in the style list, so its zero cancels the side padding of 12.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 14 },
  box: { paddingHorizontal: 0 },
  underline: { borderBottomWidth: 1, borderColor: Colors.stabledark },
});
