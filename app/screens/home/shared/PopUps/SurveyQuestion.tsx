/*
 * Draws one survey question with the input that its type calls for. The answers belong to the
 * survey form: choices are read from the list it passes in, and each tap or keystroke goes back as
 * a function from the old list to the new one. A question of an unknown type draws nothing at all.
 */
import { StyleSheet, View } from 'react-native';

import { CheckboxNew, Colors, Radio, Text, TextArea } from '@/components';
import { direction } from '@/platform/direction';
import { isChosen, withBoxToggled, withChoice, withText } from '@/rules/home/survey';
import { listOf } from '@/rules/records';
import { QuestionType, type SurveyAnswer, type SurveyOption, type SurveyQuestion } from '@/types/home';

/**
 * Serves options and questions alike, as both carry the two names. There is no fallback to the
 * other language: a missing name gives an empty string.
 */
const nameOf = ({ name_en, name_ar }: SurveyOption) => (direction.isRTL ? name_ar : name_en) ?? '';

type Props = {
  question: SurveyQuestion;
  answers: SurveyAnswer[];
  /**
   * Takes a function instead of a finished list, so that the edit applies to the newest answers.
   * The second argument leaves the form's message standing.
   */
  onChange: (edit: (answers: SurveyAnswer[]) => SurveyAnswer[], keepsMessage?: boolean) => void;
};

function inputOf({ question, answers, onChange }: Props) {
  const options = listOf(question.survey_answer_options);
  // Works out the checked state from `answers` on each render; the options hold none of their own.
  const choiceOf = (option: SurveyOption) => ({
    label: nameOf(option),
    checked: isChosen(answers, question, option.id),
  });

  switch (question.question_type) {
    case QuestionType.MultipleChoice:
      return options.map((option) => (
        <CheckboxNew
          key={option.id}
          {...choiceOf(option)}
          onPress={() => onChange((before) => withBoxToggled(before, question, option.id), !choiceOf(option).checked)}
        />
      ));
    case QuestionType.RadioButton:
      return options.map((option) => (
        <Radio
          key={option.id}
          {...choiceOf(option)}
          onPress={() => onChange((before) => withChoice(before, question, option.id))}
        />
      ));
    case QuestionType.Text:
      // The field gets no value from `answers`, so text flows one way, from the field to the list.
      return (
        <TextArea
          aria-label={nameOf(question)}
          placeholder="Add your openion here"
          onChangeText={(text) => onChange((before) => withText(before, question, text))}
          style={styles.text}
        />
      );
    default:
      return null;
  }
}

export function Question(props: Props) {
  const input = inputOf(props);
  // An unknown type gives null, and then the name is left out too. An empty list of options is not
  // null, so its name is still drawn.
  if (!input) return null;
  return (
    <View style={styles.question}>
      <Text style={styles.name}>{nameOf(props.question)}</Text>
      {input}
    </View>
  );
}

const styles = StyleSheet.create({
  question: {
    paddingHorizontal: 14,
    paddingTop: 14,
    paddingBottom: 6,
    borderBottomWidth: 2,
    borderColor: Colors.stable,
  },
  name: { marginBottom: 4, fontSize: 14, fontWeight: 'bold', color: Colors.dark },
  text: { marginTop: 6 },
});
