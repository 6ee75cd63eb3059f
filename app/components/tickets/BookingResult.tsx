/*
 * Shows the outcome of a payment as a dialog, built on one shared box with a face, a title, an
 * optional text and a close button. The outcome is read from the purchase: without one nothing is
 * drawn, an unpaid one gives the frowning box, a paid one the smiling box. Both ways out of the
 * success box first close the result on the purchase and then run the caller's callback. Its
 * second button goes on to the rating for a member or to the registration for a guest.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { openGuestRegistration } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { rateApp } from '@/services/rating';
import { UserStore, type Purchase } from '@/stores';
import { Colors, Fonts, settings } from '@/theme';

import { SingleLineButton } from '../buttons/SingleLineButton';
import { Glyph } from '../kit/Glyph';
import { Text } from '../kit/Text';
import { Dialog } from '../modals/Dialog';

/**
 * The keys double as glyph names, so a new face needs a glyph of the same name.
 */
const FACES = { smile: Colors.positivedark, frown: Colors.assertive };

type BoxProps = PropsWithChildren<{ face: keyof typeof FACES; title: string; text: string; close: () => void }>;

/**
 * Children land in the button row after the close button, which is how the success box adds its
 * second button. An empty text leaves out its line. Dismissing the dialog and pressing the button
 * run the same close.
 */
export function ResultBox({ face, title, text, close, children }: BoxProps) {
  return (
    <Dialog visible onRequestClose={close}>
      <Glyph name={face} size={56} color={FACES[face]} style={styles.face} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {!!text && <Text style={styles.text}>{text}</Text>}
      <View style={styles.buttons}>
        <SingleLineButton title={t('shared.close')} color={Colors.royal} onPress={close} style={styles.close} />
        {children}
      </View>
    </Dialog>
  );
}

type Props = {
  purchase: Pick<Purchase, 'result' | 'closeResult'>;
  /** After the success box was closed by its "Close". */
  onClose?: () => void;
  /** After it was closed by its other button, before the rating or the account's form opens. */
  onMoveOn?: () => void;
  /** The success box has no other button. */
  onlyClose?: boolean;
};

/** How a payment ended, on the screens that pay by themselves. It waits until the payment page is gone. */
export const BookingResult = observer(function BookingResult({ purchase, onClose, onMoveOn, onlyClose }: Props) {
  // The hook stands before the early returns, because React needs the same hooks on every render.
  const nav = useNav();
  const { result } = purchase;
  if (!result) return null;

  // Callers wrap this in an arrow function, so that an argument from a press handler is never
  // taken for the callback.
  function closeFor(next?: () => void) {
    purchase.closeResult();
    next?.();
  }

  // No callback is passed here, so onClose does not run after a failed payment.
  if (!result.paid)
    return <ResultBox face="frown" title={t('reservation.oops')} text={result.message} close={() => closeFor()} />;

  const { is_guest, tenant } = UserStore.account;
  // Compared with false on purpose of the result: an account where is_guest is undefined or null
  // counts as a guest and is sent to the registration.
  const isMember = is_guest === false;

  function moveOn() {
    // The result is closed before the next step opens, so the dialog's state is dealt with first.
    closeFor(onMoveOn);
    if (isMember) void rateApp();
    else openGuestRegistration(nav);
  }

  return (
    <ResultBox
      face="smile"
      title={t('rayna.success')}
      text={t('rayna.success_text', { email: settings.bookingEmails[tenant.country_code === 'SA' ? 'saudi' : 'uae'] })}
      close={() => closeFor(onClose)}
    >
      {!onlyClose && (
        <SingleLineButton
          title={t(isMember ? 'profile.leave_a_review' : 'login.Complete')}
          onPress={moveOn}
          style={styles.onward}
        />
      )}
    </ResultBox>
  );
});

const styles = StyleSheet.create({
  face: { alignSelf: 'center' },
  title: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  text: { fontSize: Fonts.m, lineHeight: 22, color: Colors.royal, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 4 },
  close: { flexGrow: 1, backgroundColor: Colors.stable },
  onward: { flexGrow: 2, flexShrink: 1 },
});
