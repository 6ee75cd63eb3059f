/*
 * Shows a survey as a form and sends its answers. The answers live here as one list; each question
 * gets that list and hands back an edit function, which is applied to the latest state. Confirming
 * checks the list against the questions, and then either shows a message or sends, thanks the user
 * and closes. The buttons and the message stand outside the scrolling part, so they remain in view
 * with a long survey.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import {
  Colors,
  FontFamily,
  Fonts,
  Glyph,
  Icon,
  Images,
  SingleLineButton,
  Text,
  Touchable,
  useBusy,
  useOwnDrags,
} from '@/components';
import { t } from '@/i18n';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { isComplete } from '@/rules/home/survey';
import { listOf } from '@/rules/records';
import { Segment } from '@/services/analytics';
import { tell, tellWhy } from '@/services/tell';
import { DataStore } from '@/stores';
import type { SurveyAnswer, SurveyEvent } from '@/types/home';

import { card } from './card';
import { Question } from './SurveyQuestion';

/** Between the questions and the keyboard. */
const BUTTONS_ROOM = 80;

/**
 * The owner keys this form by the event's id, so another survey starts with no answers.
 */
type Props = { event: SurveyEvent; onClose: () => void };

export function Survey({ event, onClose }: Props) {
  const questions = listOf(event.survey_questions);
  const [answers, setAnswers] = useState<SurveyAnswer[]>([]);
  // Set by a confirmation that fails the check, and cleared by the next edit unless that edit asks
  // to keep it.
  const [isUnfinished, setUnfinished] = useState(false);
  const [busy, run] = useBusy();
  const ownDrags = useOwnDrags();

  // `edit` goes to React as an updater, not as a value. Two quick edits therefore build on each
  // other, where a list computed from the last render could lose the first one.
  function change(edit: (answers: SurveyAnswer[]) => SurveyAnswer[], keepsMessage = false) {
    setAnswers(edit);
    if (!keepsMessage) setUnfinished(false);
  }

  // Tracks the refusal first. The cross in the corner calls `onClose` directly, so it closes
  // without this event.
  function cancel() {
    void Segment.track('surveyCancel');
    onClose();
  }

  async function confirm() {
    const mayBeSent = isComplete(answers, questions);
    setUnfinished(!mayBeSent);
    // A survey without questions is not sent, even if the check lets it pass.
    if (!mayBeSent || questions.length === 0) return;
    // Tracked before the request, so the event counts attempts, including those that fail
    // afterwards.
    void Segment.track('surveySubmit');
    try {
      // Closing has to wait for this reply. If it fails, the form stays with its answers, and the
      // user can confirm again.
      await DataStore.sendSurveryAnswers({ survey_user_answers: answers }, event);
      tell('', t('game.survey.surveyCompleted'));
      onClose();
    } catch (failure) {
      tellWhy('', failure);
    }
  }

  return (
    <View style={[card.box, styles.box]}>
      <Touchable aria-label={t('a11y.close')} hitSlop={13} onPress={onClose} style={styles.close}>
        <Glyph name="close" size={25} />
      </Touchable>
      <View style={styles.header}>
        <Image aria-hidden source={Images.RankingHeader.src} resizeMode="stretch" style={styles.ribbon} />
        <Icon mirror icon={Images.gameQuestionHeader} size={Images.gameCrown.h} style={styles.badge} />
        <Text role="heading" style={styles.title}>
          {t('game.survey.title')}
        </Text>
      </View>
      <KeyboardAwareScrollView {...ownDrags} extraScrollHeight={BUTTONS_ROOM} style={styles.questions}>
        {questions.map((question) => (
          <Question key={question.id} question={question} answers={answers} onChange={change} />
        ))}
      </KeyboardAwareScrollView>
      {isUnfinished && (
        <Text role="alert" style={card.message}>
          {t('game.survey.validationError')}
        </Text>
      )}
      <View style={styles.buttons}>
        <SingleLineButton title={t('game.survey.cancel')} color={Colors.dark} onPress={cancel} style={styles.cancel} />
        <SingleLineButton
          title={t('game.survey.confirm')}
          loading={busy}
          onPress={() => run(confirm)}
          style={styles.confirm}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { maxHeight: '88%', paddingTop: 44 },
  close: { position: 'absolute', top: 0, end: 0, zIndex: 1, padding: 12 },
  header: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', width: 236, height: 85 },
  ribbon: { position: 'absolute', width: '100%', height: '100%' },
  badge: { position: 'absolute', top: -34 },
  title: { fontFamily: FontFamily.showcard, fontSize: Fonts.l, color: Colors.light, textAlign: 'center' },
  questions: { flexGrow: 0, borderWidth: 2, borderRadius: 12, borderColor: Colors.positive10 },
  buttons: { flexDirection: 'row', gap: 12 },
  cancel: { flex: 1, backgroundColor: Colors.stable },
  confirm: { flex: 1 },
});
