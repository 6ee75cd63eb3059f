import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { countryOfNumber, cursorIn, phoneText } from '@/rules/text/phone';
import { Colors } from '@/theme';
import { countries, countryByCode } from '@/theme/countries';
import type { Country } from '@/types/country';

import { Flag } from '../kit/Flag';
import { Glyph } from '../kit/Glyph';
import { Touchable } from '../kit/Touchable';
import { CountryPicker } from './CountryPicker';
import { field } from './field';
import { Input, type InputProps } from './Input';

export type PhoneInputProps = Omit<InputProps, 'value' | 'style' | 'onChangeText'> & {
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
  const [country, setCountry] = useState(() => firstKnown(startCodes));
  const [picking, setPicking] = useState(false);
  // Shown only while the screen hands no number back.
  const [typed, setTyped] = useState('');

  const text = value === '' ? `+${country.dialling_code}` : (value ?? typed);
  const shown = disableSelectCountry ? country : countryOfNumber(text, country, countries.list);
  const locked = disabled || disableSelectCountry;

  // Phones lose the cursor's place in a text that isn't the typed one. Set once, and if the screen takes it, it's free.
  const [corrected, setCorrected] = useState<{ number: string; cursor: number }>();
  const cursor = corrected?.number === text ? { start: corrected.cursor, end: corrected.cursor } : undefined;

  function change(number: string) {
    setTyped(number);
    onChangePhoneNumber(number);
  }

  function edit(changed: string) {
    const number = phoneText(changed, country.dialling_code, text);
    setCorrected(number === changed ? undefined : { number, cursor: cursorIn(number, changed, text) });
    change(number);
  }

  function pick(picked: Country) {
    setPicking(false);
    setCountry(picked);
    if (value !== '' && picked !== shown) change(`+${picked.dialling_code}`);
    onSelectCountry?.(picked.country_code.toLowerCase());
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
        selection={cursor}
        onSelectionChange={cursor && (() => setCorrected(undefined))}
        onChangeText={edit}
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
