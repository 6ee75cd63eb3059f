/*
 * Sends user contributions to the server as forms. Each method starts its request right away and
 * passes the promise to `hand` with the text keys of its alerts and, for some, a `taken` callback.
 * `hand` waits for the answer, so the failure and account rules live in one place. Follow-up work,
 * such as tracking or asking for a reload, belongs in `taken`, which runs only after a success.
 */
import { t, type TextKey } from '@/i18n';
import {
  claimFields,
  editFields,
  feedbackFields,
  photoFields,
  type ActivityNotes,
  type Sender,
} from '@/rules/community/suggestions';
import type { FormPhoto } from '@/rules/formParts';
import { Segment } from '@/services/analytics';
import { events } from '@/services/events';
import { tell, tellWhy } from '@/services/tell';
import type { NamedActivity } from '@/types/routes/community';

import { forms } from '../data/forms';
import { dataState } from '../data/state';
import { thisAccount, user } from '../user/state';

type Photos = readonly FormPhoto[];
type Outcomes = { thanks: [title: TextKey, message: TextKey]; errorTitle: TextKey; taken?: () => void };

async function hand(request: Promise<unknown>, { thanks: [title, message], errorTitle, taken }: Outcomes) {
  // Remembers the account before the first wait, because the user may switch accounts while the
  // request is out.
  const isSame = thisAccount();
  try {
    await request;
  } catch (failure) {
    // A failed request ends as false instead of a rejection, so callers need no catch. After an
    // account switch it stays silent.
    if (isSame()) tellWhy(t(errorTitle), failure);
    return false;
  }
  // The server did take it, so the answer is still true, but the new account gets no alert and
  // `taken` is skipped.
  if (!isSame()) return true;
  taken?.();
  tell(t(title), t(message));
  return true;
}

/** What families send in. Each tells its outcome in an alert, and answers whether the server took it. */
export const Contributions = {
  review: ({ id, name }: NamedActivity, stars: number, content: string, photos: Photos) =>
    hand(forms.review(content, stars, id, photos), {
      thanks: ['review.thanks', 'review.thanks_message'],
      errorTitle: 'shared.error',
      taken() {
        void Segment.track('reviewAdded', { activityname: name, id });
        dataState.set({ needsReload: true });
      },
    }),

  comment: (reviewId: number, content: string) =>
    hand(forms.comment(content, reviewId), {
      thanks: ['comment.thanks', 'comment.thanks_message'],
      errorTitle: 'shared.error',
      taken() {
        // Told through an event as well as the reload flag, and both wait until the server has the
        // comment.
        events.emit('STREAM_ACTIVE', {});
        void Segment.track('commentAdded', { review: { id: reviewId } });
        dataState.set({ needsReload: true });
      },
    }),

  /** Without an activity, the notes propose a new one. */
  suggest: (activity: NamedActivity | undefined, notes: ActivityNotes, photos: Photos) =>
    hand(forms.suggestion(editFields(user.account, notes, activity?.id), photos), {
      thanks: ['add_or_edit.success_title', 'add_or_edit.success_message'],
      errorTitle: 'add_or_edit.error_title',
      // An edit is tracked under the activity's existing name, and a proposal under the name typed
      // in the notes.
      taken: () => void Segment.track('activityAdded', { activityname: activity ? activity.name : notes.activityName }),
    }),

  reviewApp: (feedback: string) =>
    hand(forms.suggestion(feedbackFields(user.account, user.account.tenant.id, feedback)), {
      thanks: ['review.thanks', 'review.app_review_thanks'],
      errorTitle: 'add_or_edit.error_title',
    }),

  // The sender's details come from the `owner` passed in, not from `user.account` as in the other
  // suggestions.
  claim: (activityId: number, owner: Sender & { phone: string }) =>
    hand(forms.suggestion(claimFields(owner, activityId)), {
      thanks: ['claim.success_title', 'claim.success_message'],
      errorTitle: 'claim.error_title',
    }),

  addPhotos: (activityId: number, photos: Photos) =>
    hand(forms.suggestion(photoFields(user.account, activityId), photos), {
      thanks: ['add.success_title', 'add.success_message'],
      errorTitle: 'add_or_edit.error_title',
    }),
};
