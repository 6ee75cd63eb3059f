/*
 * Offers the account's children in an overlay, with a last row for filling in the details by hand.
 * It keeps no state: the parent decides when it is visible and what a pick means.
 */
import { StyleSheet } from 'react-native';

import { childName, Colors, ModalContent, orderLook as look, Overlay, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import type { Child } from '@/types/account';

/**
 * Picking a child calls onPick and not close, so the parent has to hide the overlay itself in that
 * handler. The manual row and the dialog's own close control both call close, and no child is
 * reported.
 */
type Props = {
  visible: boolean;
  choices: readonly Child[];
  onPick: (child: Child) => void;
  close: () => void;
};

/** The phone's back button doesn't close it. */
export function ChildPicker({ visible, choices, onPick, close }: Props) {
  return (
    <Overlay visible={visible}>
      <ModalContent title={t('reservation.choose_child')} close={close}>
        {choices.map((child, position) => (
          <Touchable key={position} onPress={() => onPick(child)} style={[styles.row, styles.divided]}>
            <Text style={look.value}>{childName(child, position)}</Text>
            {!!child.date_of_birth && <Text style={[look.note, styles.date]}>{child.date_of_birth}</Text>}
          </Touchable>
        ))}
        <Touchable onPress={close} style={styles.row}>
          <Text style={[look.value, styles.manually]}>{t('reservation.add_manually')}</Text>
        </Touchable>
      </ModalContent>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, justifyContent: 'center', gap: 2, paddingHorizontal: 16 },
  divided: { borderBottomWidth: 1, borderColor: Colors.greyBoarder },
  date: { color: Colors.royal },
  manually: { fontWeight: 'bold', color: Colors.positivedarker },
});
