/*
 * Sample data: one survey whose three questions cover a single choice, several choices and free
 * text.
 */
import type { SurveyEvent } from '../../app/types/home';

/**
 * Questions and options both use this shape: a question spreads it and adds its own fields, an
 * option is nothing more.
 */
const named = (id: number, name_en: string, name_ar: string) => ({ id, name_en, name_ar });

/**
 * `satisfies` checks the object against SurveyEvent without widening its own type.
 */
export const survey = {
  id: 31,
  survey_questions: [
    {
      ...named(1, 'How often do you go out with the children?', 'كم مرة تخرجون مع الأطفال؟'),
      question_type: 'radio_button',
      survey_answer_options: [named(11, 'Every week', 'كل أسبوع'), named(12, 'Every month', 'كل شهر')],
    },
    {
      ...named(2, 'What do they like most?', 'ما الذي يفضلونه؟'),
      question_type: 'multiple_choices',
      survey_answer_options: [
        named(21, 'Water', 'الماء'),
        named(22, 'Animals', 'الحيوانات'),
        named(23, 'Art', 'الفنون'),
      ],
    },
    {
      ...named(3, 'What could we do better?', 'ما الذي يمكننا تحسينه؟'),
      question_type: 'text',
      survey_answer_options: [named(31, 'Your answer', 'إجابتك')],
    },
  ],
} satisfies SurveyEvent;
