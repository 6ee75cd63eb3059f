/*
 * Shows a form for a delivery address inside an `Overlay`, with one input per key of
 * `ADDRESS_LABELS`. The text lives with the parent: an edit goes out through `onChange` and has to
 * come back in `address` to be seen. Each render checks that address again, and the result decides
 * both what the continue button does and whether a missing entry is named above it.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { ADDRESS_LABELS, checkAddress } from '@/rules/booking/checks';
import { Colors, Fonts, Images } from '@/theme';
import type { DeliveryAddress } from '@/types/ticket';

import { BackButton } from '../buttons/iconButtons';
import { SingleLineButton } from '../buttons/SingleLineButton';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Overlay } from '../modals/Overlay';
import { NewRegistrationInput } from './iconInputs';

/**
 * The inputs stand in the key order of `ADDRESS_LABELS`, so reordering that object reorders the
 * form. `Object.keys` is typed as plain strings, hence the cast.
 */
const ENTRIES = Object.keys(ADDRESS_LABELS) as (keyof DeliveryAddress)[];

type Props = {
  address: DeliveryAddress;
  /**
   * Gets just the entry that was edited, such as `{ [entry]: text }`, so the parent has to merge
   * it into the address it holds.
   */
  onChange: (entries: Partial<DeliveryAddress>) => void;
  /** The back arrow; what was typed stays. */
  closeModal: () => void;
  /** Only our own tickets are delivered by us. For others nothing of the address is sent, so it may stay empty. */
  isOptional?: boolean;
  /** Only once the required entries are filled. */
  onPressContinue: () => void;
};

function Form({ address, isOptional, onChange, closeModal, onPressContinue }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // Turns true on the first press of continue with an entry missing, and nothing here turns it
  // back. From then on the message follows `missing` as the user types: it goes once the check
  // passes and returns if a needed entry is emptied.
  const [wasRefused, setRefused] = useState(false);
  // While this holds a key, the button records a refusal in place of calling `onPressContinue`. An
  // optional address skips the check, so its button continues at once.
  const missing = isOptional ? undefined : checkAddress(address).key;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Image aria-hidden source={Images.registerBg.src} resizeMode="stretch" style={styles.background} />
      <View style={styles.bar}>
        <BackButton onPress={closeModal} />
        <Icon icon={Images.tavo} style={styles.wordmark} />
      </View>
      <KeyboardAwareScrollView contentContainerStyle={[styles.form, { paddingBottom: bottom + 24 }]}>
        <Text role="heading" style={styles.title}>
          {t('tickets.delivery.title')}
        </Text>
        {ENTRIES.map((entry) => (
          <NewRegistrationInput
            key={entry}
            label={t(ADDRESS_LABELS[entry])}
            value={address[entry]}
            onChangeText={(text) => onChange({ [entry]: text })}
          />
        ))}
        <Text role="alert" style={styles.missing}>
          {wasRefused &&
            missing &&
            t('tickets.delivery.missing', { field: t(ADDRESS_LABELS[missing]).replace('*', '') })}
        </Text>
        <SingleLineButton
          title={t('shared.continue')}
          onPress={missing ? () => setRefused(true) : onPressContinue}
          style={styles.button}
        />
      </KeyboardAwareScrollView>
    </View>
  );
}

/** Asks where an order's goods go. The phone's back button doesn't close it. */
export function DeliveryAddressModal({ visible, ...form }: Props & { visible: boolean }) {
  return (
    <Overlay visible={visible}>
      <Form {...form} />
    </Overlay>
  );
}

/**
 * `missing` keeps a minimum height of 30 even without a message, so a short one can appear without
 * pushing the button down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.light },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  bar: { height: 64, flexDirection: 'row', alignItems: 'center', paddingStart: 4, paddingEnd: 48 },
  wordmark: { width: 100, height: 40, marginHorizontal: 'auto' },
  form: { paddingHorizontal: 24 },
  title: { marginVertical: 20, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  missing: { minHeight: 30, fontSize: Fonts.s, color: Colors.assertive },
  button: { borderRadius: 30 },
});
