import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { countryOfNumber, phoneText } from '@/rules/text/phone';
import { Colors } from '@/theme';
import { countries, countryByCode } from '@/theme/countries';
import type { Country } from '@/types/country';

import { Flag } from '../kit/Flag';
import { Glyph } from '../kit/Glyph';
import { Touchable } from '../kit/Touchable';
import { CountryPicker } from './CountryPicker';
import { field } from './field';
import { Input, type InputProps } from './Input';

export type PhoneInputProps = Omit<InputProps, 'value' | 'style' | 'onChangeText' | 'onBlur'> & {
  /** "" shows the dial code. */
  value?: string | null;
  /** Gets "+", the dial code and the digits. The screen checks the number. */
  onChangePhoneNumber: (number: string) => void;
  onSelectCountry?: (code: string) => void;
  disableSelectCountry?: boolean;
  disabled?: boolean;
  flagStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

type Props = PhoneInputProps & {
  /** The first known one is the country to start with; later changes don't move it. */
  startCodes: (string | null | undefined)[];
};

const firstKnown = (codes: Props['startCodes']) =>
  [...codes, 'ae'].map((code) => countryByCode(code?.toUpperCase())).find(Boolean) as Country;

/** Older accounts hold a mobile of these two countries as "05…", whatever the nationality. */
const isLocal = (code?: string | null) => ['AE', 'SA'].includes(code?.toUpperCase() ?? '');

/** A flag that opens the country picker, and the number. Both read from the left in Arabic too. */
export function PhoneInput({
  startCodes,
  value,
  onChangePhoneNumber,
  onSelectCountry,
  disableSelectCountry,
  disabled,
  flagStyle,
  style,
  ...input
}: Props) {
  const [country, setCountry] = useState(() =>
    firstKnown(value?.startsWith('05') ? startCodes.filter(isLocal) : startCodes),
  );
  const [picking, setPicking] = useState(false);
  // The text stays as typed until the field is left, unless the screen holds another number than it means.
  const [typed, setTyped] = useState({ text: '', number: '' });

  const number = value === '' ? `+${country.dialling_code}` : (value ?? typed.number);
  const text = number === typed.number ? typed.text : number;
  const shown = disableSelectCountry ? country : countryOfNumber(number, country, countries.list);
  const locked = disabled || disableSelectCountry;

  function change(meant: string, as = meant) {
    setTyped({ text: as, number: meant });
    onChangePhoneNumber(meant);
  }

  function edit(changed: string) {
    const meant = phoneText(changed, shown.dialling_code);
    // A code that was typed over comes back at once, so that people see whose number it becomes.
    const isTypedOver = text.includes('+') && !changed.includes('+');
    change(meant, isTypedOver ? meant : changed);
  }

  function pick(picked: Country) {
    setPicking(false);
    setCountry(picked);
    if (value !== '' && picked !== shown) change(`+${picked.dialling_code}`);
    if (!onSelectCountry) return;
    onSelectCountry(picked.country_code.toLowerCase());
    // Screens empty the number then, which only another country should do.
    if (picked === shown) onChangePhoneNumber(value ?? typed.number);
  }

  return (
    <View style={[styles.row, style, disabled && styles.disabled]}>
      <Touchable
        aria-label={`${t('a11y.countryCode')}: ${shown.country_name}`}
        disabled={locked}
        onPress={() => setPicking(true)}
        style={styles.flagButton}
      >
        <Flag code={shown.country_code} style={flagStyle} />
        {!locked && <Glyph name="chevron-down" size={14} color={Colors.royal} />}
      </Touchable>
      <Input
        aria-label={t('first.phone_placeholder')}
        keyboardType="phone-pad"
        autoComplete="tel"
        {...input}
        readOnly={disabled}
        value={text}
        onChangeText={edit}
        onBlur={() => setTyped((last) => ({ ...last, text: last.number }))}
        style={[field.bare, field.digits]}
      />
      {picking && <CountryPicker current={shown} onConfirm={pick} close={() => setPicking(false)} />}
    </View>
  );
}

const fromTheLeft = direction.isRTL ? 'row-reverse' : 'row';

const styles = StyleSheet.create({
  row: { flexDirection: fromTheLeft, height: 45, backgroundColor: Colors.light },
  disabled: { backgroundColor: Colors.stable },
  flagButton: { flexDirection: fromTheLeft, alignItems: 'center', gap: 4, paddingHorizontal: 10 },
});
