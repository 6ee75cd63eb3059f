/*
 * Provides form fields that hold no value of their own: what is picked or typed goes straight to
 * the caller's function, and the form keeps it. `Labelled` sets the label and spacing, `Chooser`
 * adds a pressable box to it, and `ActivityChooser` ties that box to the search page.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoosePhotos, field, Icon, Label, PhoneInputField, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import type { Activity } from '@/types/activity';

export function Labelled({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View style={styles.block}>
      <Label text={label} />
      {children}
    </View>
  );
}

/** A field that opens a picker. */
export function Chooser({ label, text, onPress }: { label: string; text: string; onPress: () => void }) {
  // The text takes the free width and is cut to one line, so a long one can't push the arrow out
  // of the box.
  return (
    <Labelled label={label}>
      <Touchable onPress={onPress} style={[field.box, field.row]}>
        <Text numberOfLines={1} style={[field.text, styles.choice]}>
          {text}
        </Text>
        <Icon icon="chevron_right_dark" />
      </Touchable>
    </Labelled>
  );
}

/**
 * The box keeps its prompt after a pick, since no chosen activity is passed in. `callback` travels
 * in the route's params and is run by the search page.
 */
export function ActivityChooser({ label, callback }: { label: string; callback: (activity: Activity) => void }) {
  const nav = useNav();
  return (
    <Chooser
      label={label}
      text={t('add.choose_title')}
      onPress={() => nav.open('SimpleLocationSearch', { callback })}
    />
  );
}

/**
 * The type of `callback` is taken from `ChoosePhotos`, so the two can't drift apart.
 */
export function PhotosField({ label, callback }: { label: string } & ComponentProps<typeof ChoosePhotos>) {
  return (
    <Labelled label={label}>
      <ChoosePhotos callback={callback} />
    </Labelled>
  );
}

type PhoneProps = { phone: string; onChange: (phone: string) => void; onFocus?: () => void };

/**
 * Choosing another country empties the number through the same `onChange`, so the form must accept
 * '' at any time.
 */
export function PhoneField({ phone, onChange, onFocus }: PhoneProps) {
  return (
    <PhoneInputField
      label={{ color: 'royal' }}
      input={phone}
      onChangePhoneNumber={onChange}
      onSelectCountry={() => onChange('')}
      onFocus={onFocus}
    />
  );
}

const styles = StyleSheet.create({ block: { marginBottom: 14 }, choice: { flex: 1 } });
