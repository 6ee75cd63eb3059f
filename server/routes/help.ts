/*
 * Serves the help texts in the caller's language and takes in messages for support. The two reads
 * pick their language from the request, while the reply to a message follows the sender's own
 * locale.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import { contentTexts, messageReceived, questions } from '../data/help';
import { visitorOf } from '../support/auth';
import { bodyOf, checked, found, localeOf } from '../support/http';
import type { World } from '../world';

const messageBody = z.object({ subject: z.string(), content: z.string() });

export const helpRoutes = (world: World) =>
  new Hono()
    .get('/api/v1/frequently_asked_questions', (c) => {
      const locale = localeOf(c);
      return c.json(questions.map(({ question, answer }) => ({ question: question[locale], answer: answer[locale] })));
    })

    .get('/api/v1/translations', (c) => {
      const { key } = checked(c.req.query(), z.object({ key: z.string() }));
      return c.json({ content_text: found(contentTexts[key], 'Text')[localeOf(c)] });
    })

    .post('/api/v2/supports/contact_us', async (c) => {
      const user = await visitorOf(c, world);
      // Someone without an account may write too: the message then keeps a null userId and the
      // reply is English.
      world.accounts.messages.push({ ...(await bodyOf(c, messageBody)), userId: user?.id ?? null });
      return c.json({ msg: messageReceived[user?.locale ?? 'en'] });
    });
