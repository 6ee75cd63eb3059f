import { observer } from 'mobx-react-lite';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type TextInputInstance } from 'react-native';

import { Colors, field, Fonts, Input, SingleLineButton, Text } from '@/components';
import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { digitsOf } from '@/rules/text/digits';
import { NewPaymentsStore } from '@/stores';

/** `focusFirstEmpty` answers whether there was one. */
export type OtpBoxesHandle = { focusFirstEmpty(): boolean };

type BoxesProps = {
  ref?: Ref<OtpBoxesHandle>;
  /** Gets the code after every change. */
  setOtp: (code: string) => void;
  /** One box for up to six digits, instead of four for one each. */
  oneInput?: boolean;
};

/** The boxes with what came in at `place`. Several digits spread from there on, a whole code from the first box on. */
function filledIn(boxes: string[], place: number, digits: string): string[] {
  if (boxes.length === 1) return [digits];
  // The box's own digit may still stand before the code.
  if (digits.length >= boxes.length) return [...digits.slice(-boxes.length)];
  return boxes.map((old, index) => (index === place ? digits.charAt(0) : digits.charAt(index - place) || old));
}

/** The boxes alone. The first is the leftmost in Arabic too. */
export function OtpBoxes({ ref, setOtp, oneInput }: BoxesProps) {
  const [texts, setTexts] = useState(oneInput ? [''] : ['', '', '', '']);
  // A phone may fill in several boxes before the next render.
  const latest = useRef(texts);
  const boxes = useRef<(TextInputInstance | null)[]>([]);
  useImperativeHandle(ref, () => ({
    focusFirstEmpty() {
      boxes.current[texts.indexOf('')]?.focus();
      return texts.includes('');
    },
  }));

  function change(place: number, text: string) {
    const digits = digitsOf(text);
    const changed = filledIn(latest.current, place, digits);
    latest.current = changed;
    setTexts(changed);
    setOtp(changed.join(''));
    boxes.current[place + (digits.length || 1)]?.focus();
  }

  return (
    <View style={styles.boxes}>
      {texts.map((text, place) => (
        <Input
          key={place}
          ref={(box) => void (boxes.current[place] = box)}
          aria-label={oneInput ? t('loyalty.FillOTP') : t('a11y.codeDigit', { number: place + 1 })}
          inputMode="numeric"
          autoComplete={place === 0 ? 'one-time-code' : 'off'}
          maxLength={6}
          selectTextOnFocus={!oneInput}
          value={text}
          onChangeText={(typed) => change(place, typed)}
          style={[field.box, styles.box, oneInput && styles.onlyBox]}
        />
      ))}
    </View>
  );
}

type Props = Pick<BoxesProps, 'oneInput'> & {
  selectedProgram: 'Mobily' | 'mokafaa' | 'QitafName' | 'Stc';
  /** Gets the code as it stands, complete or not: the server judges it. */
  handlePress: (code: string) => void;
};

/** The entry of a one-time code, with the button that sends it. */
export const Otp = observer(function Otp({ selectedProgram, handlePress, oneInput }: Props) {
  const [code, setOtp] = useState('');
  return (
    <View style={styles.entry}>
      <Text style={styles.caption}>{t('loyalty.FillOTP')}</Text>
      <OtpBoxes setOtp={setOtp} oneInput={oneInput} />
      <SingleLineButton
        title={`${t('newLoyalty.payWith')} ${t(`newLoyalty.${selectedProgram}`)}`}
        color={Colors.positivedarker}
        loading={NewPaymentsStore.loading}
        onPress={() => handlePress(code)}
        style={styles.button}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  entry: { gap: 12 },
  caption: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.royal, textAlign: 'center' },
  boxes: { flexDirection: direction.isRTL ? 'row-reverse' : 'row', justifyContent: 'center', gap: 12 },
  box: { width: 48, height: 52, paddingHorizontal: 0, fontSize: Fonts.xxl, textAlign: 'center' },
  onlyBox: { width: '50%', letterSpacing: 4 },
  button: {
    alignSelf: 'center',
    minWidth: '56%',
    borderWidth: 1,
    borderColor: Colors.positive,
    backgroundColor: Colors.light,
  },
});
