/*
 * Takes in reviews, messages and suggestions sent as multipart forms, with photos where a form
 * allows them. formOf splits a form into text fields, files and the user whose token is among the
 * fields; the handlers then check the fields, refuse what is incomplete, and store the rest in the
 * world's catalogue. Reviews and messages need a user, while a suggestion may be anonymous. Photos
 * are kept only after the checks on the fields have passed.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';

import { awardPoints } from '../accounts/points';
import { newPost, reviewRecord } from '../catalogue/reviews';
import { activityById } from '../catalogue/summary';
import { anonymousViewOf } from '../catalogue/view';
import { checked, Malformed, Refusal } from '../support/http';
import type { World } from '../world';

// The review's photo part has one bracket less than the suggestion's, and is right so.
const REVIEW_PHOTO = /^review\[review_attachments_attributes\[\d+\]\[attachment_attributes\]\[image\]$/;
const SUGGESTION_PHOTO = /^suggestion\[suggestion_attachments_attributes\[\d+\]\]\[attachment_attributes\]\[image\]$/;

/**
 * Zero stars are let through, and an empty value converts to 0, so that the route can answer with
 * its own message about choosing a rating.
 */
const reviewForm = z.object({ 'review[content]': z.string(), 'review[stars]': z.coerce.number().int().min(0).max(5) });
const messageForm = z.object({ message: z.string() });
const suggestionFields = z.looseObject({ kind: z.string().min(1) });

/** Reviews, suggestions and messages: all that families send as multipart forms. */
export function contributionRoutes(world: World) {
  // Without a photoPart no file is accepted, so a form with a file part is malformed. The user may
  // be undefined; whether that matters is left to the caller.
  async function formOf(c: Context, photoPart?: RegExp) {
    const form = await c.req.formData().catch(() => {
      throw new Malformed('Expected a multipart form');
    });
    const fields: Record<string, string> = {};
    const files: File[] = [];
    // A text field sent twice keeps its last value. A file must have an expected part name and be
    // a JPEG, or the whole form is refused.
    form.forEach((value, name) => {
      if (typeof value === 'string') fields[name] = value;
      else if (photoPart?.test(name) && value.type === 'image/jpeg') files.push(value);
      else throw new Malformed(`Unexpected file part ${name}`);
    });
    const user = world.users.find((entry) => entry.authentication_token === fields['user[authentication_token]']);
    return { fields, files, user };
  }

  // Stores the files and returns their addresses in the order given.
  const keep = (files: File[]) =>
    Promise.all(
      files.map(async (file) => {
        const upload = { type: file.type, bytes: await file.arrayBuffer() };
        // push returns the new length, so one less is the index: the fifth upload gets 4. The
        // address relies on that index, so uploads must not be removed or reordered.
        return `/pictures/uploads/${world.catalogue.uploads.push(upload) - 1}`;
      }),
    );

  return new Hono()
    .post('/api/v1/activities/:id/reviews', async (c) => {
      const { fields, files, user } = await formOf(c, REVIEW_PHOTO);
      const { 'review[content]': content, 'review[stars]': stars } = checked(fields, reviewForm);
      if (!user) throw new Refusal(401, 'Please log in first');
      if (!stars) throw new Refusal(422, 'Please choose a rating');
      // The review is put together in full, photos included, before it joins the catalogue, so an
      // unknown activity leaves no review behind and earns no points.
      const review = {
        ...newPost(world, user, content.trim()),
        activityId: activityById(world, c.req.param('id')).id,
        stars,
        createdAt: new Date(),
        photos: await keep(files),
        otherLikes: 0,
        comments: [],
      };
      world.catalogue.reviews.push(review);
      awardPoints(user, 'review');
      return c.json(reviewRecord(review, anonymousViewOf(c, world)), 201);
    })

    .post('/api/v1/activities/:id/activity_messages', async (c) => {
      const { fields, user } = await formOf(c);
      const { message } = checked(fields, messageForm);
      if (!user) throw new Refusal(401, 'Please log in first');
      if (!message.trim()) throw new Refusal(422, 'Please write a message');
      const activityId = activityById(world, c.req.param('id')).id;
      // The id is the list's new length, so the first message gets 1.
      return c.json({ id: world.catalogue.messages.push({ activityId, userId: user.id, message }) }, 201);
    })

    .post('/api/v1/suggestions', async (c) => {
      const { fields: parts, files, user } = await formOf(c, SUGGESTION_PHOTO);
      // Unwraps the names: "suggestion[kind]" becomes "kind". Parts of any other shape are
      // dropped, which keeps the user's token out of the stored suggestion.
      const fields: Record<string, string> = {};
      for (const [part, value] of Object.entries(parts)) {
        const name = /^suggestion\[(\w+)\]$/.exec(part)?.[1];
        if (name) fields[name] = value;
      }
      const { kind } = checked(fields, suggestionFields);
      // The address is required of signed-in users too, as it is not taken from their account.
      if (!fields.email?.includes('@')) throw new Refusal(422, 'Please give an e-mail address');
      if (kind === 'user_photos' && !files.length) throw new Refusal(422, 'Please add a photo');
      // Points go to signed-in users, and just for adding or editing an activity; other kinds are
      // stored without a reward.
      if (user && kind === 'add_activity') awardPoints(user, 'suggestion_add');
      if (user && kind === 'edit_activity') awardPoints(user, 'suggestion_edit');
      const suggestion = { userId: user?.id ?? null, fields, photos: await keep(files) };
      return c.json({ id: world.catalogue.suggestions.push(suggestion) }, 201);
    });
}
