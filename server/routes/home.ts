/*
 * Feeds the home screen: its main data, a paged list of personal deals, one configuration flag and
 * the survey. Handlers with a schema refuse bad input before they build or store anything. Only
 * the survey handler writes, by appending a set of answers to the shared world.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import { homeDataOf, personalDealsOf } from '../catalogue/home';
import { anonymousViewOf, viewOf } from '../catalogue/view';
import { survey } from '../data/survey';
import { visitorOf } from '../support/auth';
import { bodyOf, checked, Refusal } from '../support/http';
import type { World } from '../world';

export const homeQuery = z.object({
  plateform: z.enum(['android', 'ios']),
  app_version: z.string(),
  latitude: z.coerce.number().optional(),
  longitude: z.coerce.number().optional(),
});
export const homeBody = z.object({ user: z.object({ ages: z.array(z.number()) }) });
/**
 * Pages count from 1: "2" is read as 2, while "0", "1.5" and a missing page are refused.
 */
export const pageQuery = z.object({ page: z.coerce.number().int().positive() });

/**
 * Query values arrive as text, so the survey's id is turned into text to be compared.
 */
const surveyQuery = z.object({ survey_event_id: z.literal(String(survey.id)) });
const surveyBody = z.object({
  survey_user_answers: z.array(
    z.object({
      survey_question_id: z.number(),
      survey_answer_option_id: z.number().optional(),
      content: z.string(),
      question_type: z.enum(['multiple_choice', 'radio_button', 'text']),
    }),
  ),
});

export const homeRoutes = (world: World) =>
  new Hono()
    .post('/api/v1/home_data', async (c) => {
      // The parsed query is dropped; the call stands here to refuse a bad one before the body is
      // read.
      checked(c.req.query(), homeQuery);
      const { user } = await bodyOf(c, homeBody);
      return c.json(homeDataOf(await viewOf(c, world), user.ages));
    })

    .get('/api/v1/personal_deals.json', (c) => {
      const { page } = checked(c.req.query(), pageQuery);
      return c.json({ personal_deals: personalDealsOf(anonymousViewOf(c, world), page) });
    })

    .get('/api/v1/configurations/pre_home_configuration', (c) => c.json({ AB_home: world.config.home_screen !== 1 }))

    .post('/api/v2/survey_user_answers', async (c) => {
      checked(c.req.query(), surveyQuery);
      const answers = (await bodyOf(c, surveyBody)).survey_user_answers;
      for (const { survey_question_id, survey_answer_option_id } of answers) {
        const options = survey.survey_questions.find(({ id }) => id === survey_question_id)?.survey_answer_options;
        // An unknown question has no options, so it fails like an option of another question. The
        // push waits until the loop is over, so one bad answer keeps the whole set out.
        if (!options?.some(({ id }) => id === survey_answer_option_id)) throw new Refusal(422, 'Unknown answer');
      }
      world.home.surveyAnswers.push({ userId: (await visitorOf(c, world))?.id ?? null, answers });
      return c.json({ message: 'Thank you' }, 201);
    });
