/*
 * Pure rules for filling in a survey: the exported `with…` functions take the list of answers and
 * return a new one, leaving the given list unchanged. Boxes may hold several answers to one
 * question, while a radio choice or a text goes through `withOnly`, which swaps the earlier
 * answer. Answers are matched to questions and options by id alone.
 */
import type { SurveyAnswer, SurveyQuestion } from '@/types/home';

import { listOf } from '../records';

// The answers stay in the order in which they were first given: the server gets them so.
type Answers = readonly SurveyAnswer[];

const isTo = (question: SurveyQuestion) => (answer: SurveyAnswer) => answer.survey_question_id === question.id;

const isOption = (question: SurveyQuestion, optionId: number) => (answer: SurveyAnswer) =>
  isTo(question)(answer) && answer.survey_answer_option_id === optionId;

const answerOf = (
  question: SurveyQuestion,
  question_type: SurveyAnswer['question_type'],
  optionId: number | undefined,
  content = '',
): SurveyAnswer => ({ survey_question_id: question.id, survey_answer_option_id: optionId, content, question_type });

/**
 * Replaces in place, so a changed answer keeps its position: with answers to A and B, a new one to
 * A stays first.
 */
const withOnly = (answers: Answers, question: SurveyQuestion, answer: SurveyAnswer) =>
  answers.some(isTo(question))
    ? answers.map((other) => (isTo(question)(other) ? answer : other))
    : [...answers, answer];

export const isChosen = (answers: Answers, question: SurveyQuestion, optionId: number) =>
  answers.some(isOption(question, optionId));

/**
 * Unticking a box and ticking it again moves its answer to the end.
 */
export const withBoxToggled = (answers: Answers, question: SurveyQuestion, optionId: number) =>
  isChosen(answers, question, optionId)
    ? answers.filter((answer) => !isOption(question, optionId)(answer))
    : [...answers, answerOf(question, 'multiple_choice', optionId)];

export const withChoice = (answers: Answers, question: SurveyQuestion, optionId: number) =>
  withOnly(answers, question, answerOf(question, 'radio_button', optionId));

/** A text counts as the question's first option, and an empty one as no answer. */
export const withText = (answers: Answers, question: SurveyQuestion, text: string) =>
  text
    ? withOnly(answers, question, answerOf(question, 'text', listOf(question.survey_answer_options)[0]?.id, text))
    : answers.filter((answer) => !isTo(question)(answer));

/**
 * True when there are no questions. A text that was emptied makes its question open again, since
 * `withText` drops the answer.
 */
export const isComplete = (answers: Answers, questions: readonly SurveyQuestion[]) =>
  questions.every((question) => answers.some(isTo(question)));
