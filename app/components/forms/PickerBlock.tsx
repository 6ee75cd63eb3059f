/*
 * Shows a box that opens a sheet with a list of texts to pick one from. A tap in the list just
 * marks an entry; confirming hands it to `callback` and closes the sheet, and cancelling drops it.
 * The confirmed choice isn't kept here, so the box changes when the screen passes a new
 * `placeholder`.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts } from '@/theme';

import { ExplanationButton } from '../buttons/iconButtons';
import { SingleLineButton } from '../buttons/SingleLineButton';
import { Footer } from '../frames/Footer';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { Sheet } from '../modals/Sheet';
import { field } from './field';
import { Label } from './Label';

type Props = {
  label?: string;
  /** What the box shows: the screen puts the current choice here. */
  placeholder: string;
  /**
   * Goes to the text in the box, not to the box itself.
   */
  style?: StyleProp<TextStyle>;
  /**
   * Entries should differ even once capitalised, since that text is both the React key and what
   * marks the picked one: "red" and "Red" would clash.
   */
  data: readonly string[];
  title?: string;
  cancel?: string;
  confirm?: string;
  /** Gets the choice as it was listed, with a capital; the untouched first entry comes as it was given. */
  callback: (choice: [string]) => void;
  /**
   * The explanation button needs this and the message; with one of them missing or empty it isn't
   * shown.
   */
  explanation_title?: string;
  explanation_msg?: string;
};

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export function PickerBlock(props: Props) {
  const { label, placeholder, style, data, title, callback, explanation_title, explanation_msg } = props;
  const [isOpen, setOpen] = useState(false);
  // Holds the capitalised text of the tapped entry. Undefined means that nothing was tapped since
  // the sheet was opened, and the first entry then counts as picked.
  const [picked, setPicked] = useState<string>();

  // Forgets the tap as well, so that the sheet starts at the first entry next time, whatever was
  // confirmed before.
  function close() {
    setOpen(false);
    setPicked(undefined);
  }

  // With `data` of "small" and "large", confirming without a tap gives "small", while a tap on the
  // first entry gives "Small". With an empty list there is no choice, so the sheet closes and
  // `callback` isn't called.
  function confirm() {
    const choice = picked ?? data[0];
    close();
    if (choice !== undefined) callback([choice]);
  }

  return (
    <View>
      {!!label && <Label text={label} style={styles.label} />}
      <Touchable
        aria-label={label && `${label}, ${placeholder}`}
        onPress={() => setOpen(true)}
        style={[field.box, field.row, styles.box]}
      >
        <Text numberOfLines={1} style={[field.text, styles.choice, style]}>
          {placeholder}
        </Text>
        <Icon icon="chevron_down" />
      </Touchable>
      {!!explanation_title && !!explanation_msg && (
        <ExplanationButton title={explanation_title} message={explanation_msg} />
      )}
      <Sheet
        visible={isOpen}
        title={title}
        buttons={[{ title: props.cancel ?? t('shared.cancel'), action: close }]}
        close={close}
        footer={
          <Footer style={styles.footer}>
            <SingleLineButton title={props.confirm ?? t('shared.confirm')} onPress={confirm} />
          </Footer>
        }
      >
        {data.map(capitalised).map((item, index) => {
          // Marks the first entry before any tap, in line with what `confirm` would hand over.
          const isPicked = picked === undefined ? index === 0 : picked === item;
          return (
            <Touchable
              key={item}
              role="radio"
              aria-checked={isPicked}
              onPress={() => setPicked(item)}
              style={isPicked && styles.picked}
            >
              <Text style={styles.item}>{item}</Text>
            </Touchable>
          );
        })}
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: Fonts.s },
  box: { height: 50 },
  choice: { flex: 1 },
  item: { padding: 12, fontSize: 20, color: Colors.dark, textAlign: 'center' },
  picked: { backgroundColor: Colors.positivelight },
  footer: { paddingBottom: 10 },
});
