/*
 * Sends a family's reviews, comments, likes, suggestions, messages, survey answers and baskets to
 * the API. What may hold photos or free text is first laid out as parts, then turned into a
 * multipart form; the rest goes out as plain arguments. The account is read from the user state at
 * the moment of sending. Survey answers and baskets also share one busy flag in the data state.
 */
import { files } from '@/platform/files';
import {
  messageParts,
  reviewParts,
  suggestionParts,
  type FormPart,
  type FormPhoto,
  type SuggestionFields,
} from '@/rules/formParts';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Reply } from '@/types/failure';
import type { SurveyAnswers, SurveyEvent } from '@/types/home';

import { accountSync } from '../user/account';
import { user } from '../user/state';
import { dataState } from './state';

const token = () => user.account.authentication_token;

async function formOf(parts: FormPart[]): Promise<FormData> {
  const form = new FormData();
  // Awaited one by one, so the form keeps the order of `parts` even when a file takes time to
  // append.
  for (const [name, value] of parts) {
    if (typeof value === 'string') form.append(name, value);
    else await files.appendTo(form, name, value);
  }
  return form;
}

/**
 * Takes a call that is already under way, raises the flag for its duration and unwraps the reply.
 * The `finally` lowers the flag on both outcomes, which is what lets a failed survey be sent
 * again.
 */
async function submitted<Data>(call: Promise<Reply<Data>>): Promise<Data> {
  dataState.set({ loadingSurvey: true });
  try {
    return (await call).data;
  } catch (error) {
    log('catch', error);
    throw error;
  } finally {
    dataState.set({ loadingSurvey: false });
  }
}

/** All of these hand a failure to their caller. */
export const forms = {
  suggestion: async (fields: SuggestionFields, photos: readonly FormPhoto[] = []) =>
    Api.suggestion(await formOf(suggestionParts(fields, photos, token()))),

  review: async (content: string, stars: number, activityId: number, photos: readonly FormPhoto[] = []) =>
    Api.review(await formOf(reviewParts(content, stars, photos, token())), activityId),

  tutorSendMessage: async (activityId: number, message: string) =>
    Api.tutorSendMessage(await formOf(messageParts(message, token())), activityId),

  comment: (comment: string, reviewId: number) => Api.comment({ comment }, reviewId, accountSync.account_essentials),
  like: (reviewId: number) => Api.like(reviewId, accountSync.account_essentials),
  unlike: (reviewId: number) => Api.unlike(reviewId, accountSync.account_essentials),

  /** `event` is the survey that was shown. */
  sendSurveryAnswers: (answers: SurveyAnswers, event: Pick<SurveyEvent, 'id'>) =>
    submitted(Api.sendSurveyAnswers(answers, accountSync.account_essentials, user.account.tenant.id, event.id)),

  createBasket: (basket: object) =>
    submitted(Api.createBasket(basket, accountSync.account_essentials, user.account.tenant.id)),
};
