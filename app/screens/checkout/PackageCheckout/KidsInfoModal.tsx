/*
 * Collects the details of several participants, one page at a time, and submits them together.
 * `entered` holds the pages already left behind and `current` the one being edited; the page
 * number follows from the length of `entered`, so the two can't disagree. Going forward appends
 * `current`, going back takes the last one out for editing again, and saving on the last page
 * submits both. Each turn of a page also offers the account's saved children, to fill the page
 * from.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionSheet, Colors, Fonts, Glyph, Images, Overlay, SingleLineButton, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { isCompleteParticipant, participantFrom, type Participant } from '@/rules/payment/participants';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

import { look } from './look';
import { ParticipantFields } from './ParticipantFields';

/**
 * How long a page is on screen before the list of saved children opens over it.
 */
const CHILD_CHOICE_DELAY_MS = 500;

type Props = {
  numberOfChildren: number;
  /**
   * Gets the participants in page order, the last page's included.
   */
  onSubmit: (participants: Participant[]) => void;
  /** The phone's back button. */
  closeModal: () => void;
  /** The cross. */
  onPressBack: () => void;
};

/** One page for each person who comes along. It is open for as long as it is mounted. */
export function KidsInfoModal({ numberOfChildren, onSubmit, closeModal, onPressBack }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // Read once, when the dialog mounts. The list then stays the same array, so a later render
  // doesn't restart the timer below.
  const [savedChildren] = useState(UserStore.account.children);
  const [entered, setEntered] = useState<Participant[]>([]);
  // `participantFrom` is passed and not called: React calls it without an argument for the first
  // render only, which gives the same start as `participantFrom()` in `next`.
  const [current, setCurrent] = useState(participantFrom);
  const [isChoosing, setChoosing] = useState(false);
  // Counts from zero: with two participants entered this is 2, and the text on the page says 3.
  const page = entered.length;
  const isFirst = page === 0;
  // For three children the last page is 2. For a single child page 0 is both first and last, so
  // back and next are both disabled and only save is left.
  const isLast = page === numberOfChildren - 1;

  // Runs on mount and on each change of page, backwards too, so the list is offered again on a
  // page that was filled before. The cleanup drops a timer that is still waiting, so quick page
  // turns don't open the list for a page already left. Without saved children the list stays
  // closed.
  useEffect(() => {
    const timer = setTimeout(() => setChoosing(savedChildren.length > 0), CHILD_CHOICE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [page, savedChildren]);

  // The longer `entered` is what turns the page; the new array, in place of a push, lets React see
  // the change.
  function next() {
    setEntered([...entered, current]);
    setCurrent(participantFrom());
  }

  // The last participant moves from `entered` into the editor, so that `next` appends it once and
  // not twice. What the page being left held is not kept. The button is disabled on the first
  // page, so there is one to take.
  function back() {
    setCurrent(participantFrom(entered.at(-1)));
    setEntered(entered.slice(0, -1));
  }

  // An incomplete last page brings up an alert and submits nothing. `current` isn't part of
  // `entered` yet, so it is added here: for three children, two entered and this one.
  function save() {
    if (!isCompleteParticipant(current)) return tell(t('reservation.alert_title'), t('reservation.alert_message'));
    onSubmit([...entered, current]);
  }

  // The fields report just the entries that changed. They are merged through an updater function,
  // so two changes before the next render both survive.
  return (
    <Overlay visible onRequestClose={closeModal}>
      <View style={[styles.backdrop, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}>
        <View style={styles.card}>
          <Image aria-hidden source={Images.registerBg.src} resizeMode="stretch" style={styles.background} />
          <View style={styles.header}>
            <Text role="heading" style={styles.title}>
              {t('newTicketCheckout.childInfoTitle')}
            </Text>
            <Touchable aria-label={t('a11y.close')} onPress={onPressBack} style={styles.close}>
              <Glyph name="close" size={25} color={Colors.black} />
            </Touchable>
          </View>
          <Text aria-live="polite" style={styles.page}>{`${t('newTicketCheckout.childNumber')}: ${page + 1} `}</Text>
          {/* With the buttons, which a small phone's keyboard leaves no room for. */}
          <KeyboardAwareScrollView extraScrollHeight={bottom} contentContainerStyle={styles.body}>
            <View style={styles.fields}>
              <ParticipantFields
                participant={current}
                onChange={(entries) => setCurrent((before) => ({ ...before, ...entries }))}
              />
            </View>
            <View style={styles.footer}>
              <View style={look.pair}>
                <SingleLineButton
                  title={t('shared.back')}
                  disabled={isFirst}
                  onPress={back}
                  style={[styles.button, look.half, isFirst && look.off]}
                />
                <SingleLineButton
                  title={t('shared.next')}
                  disabled={isLast}
                  onPress={next}
                  style={[styles.button, look.half, isLast ? look.off : look.positive]}
                />
              </View>
              {isLast && (
                <SingleLineButton title={t('shared.save')} onPress={save} style={[styles.button, look.positive]} />
              )}
            </View>
          </KeyboardAwareScrollView>
        </View>
      </View>
      <ActionSheet
        visible={isChoosing}
        title={t('reservation.choose_child')}
        cancelTitle="Cancel"
        close={() => setChoosing(false)}
        actions={savedChildren.map((child) => ({
          title: [child.firstname, child.lastname].filter(Boolean).join(' '),
          // Replaces the whole page, including anything typed before the child was picked.
          onPress: () => setCurrent(participantFrom(child)),
        }))}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', backgroundColor: 'rgba(52, 52, 52, 0.8)' },
  card: { flex: 1, width: '90%', borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.backgroudGrey },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  header: { height: 60, flexDirection: 'row', alignItems: 'center', paddingStart: 52, paddingEnd: 4 },
  title: { flex: 1, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.assertive, textAlign: 'center' },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  page: { paddingHorizontal: 20, paddingTop: 8, fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  body: { flexGrow: 1, justifyContent: 'space-between' },
  fields: { padding: 20 },
  footer: { gap: 12, padding: 16, backgroundColor: Colors.light },
  button: { borderRadius: 10 },
});
