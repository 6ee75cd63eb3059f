/*
 * Covers the ways to pay and the steps that conclude a payment. Cards are turned into tokens, and
 * saved cards can be listed and removed. A payment already recorded in the world is finished here
 * in one of two ways: by a code sent to the capture route, or by a decision on the page found
 * under its key. Both go through settle, and the page can also decline; it then redirects to a
 * return page that reads the outcome from its query.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import { ownerOf, secret } from '../payments/bookings';
import { cardsOf, passesChecksum, schemeOf } from '../payments/cards';
import { paidReply } from '../payments/checkout';
import { paymentPage, returnPage } from '../payments/pages';
import { isUnservedPhone, isWrongCode, refusal } from '../payments/refusals';
import { bookingsOf, decline, settle } from '../payments/settlement';
import { userOf } from '../support/auth';
import { bodyOf, checked, found, localeOf, Malformed, Refusal } from '../support/http';
import type { World } from '../world';

const INSTALMENTS = 4;

const cardBody = z.object({
  type: z.literal('card'),
  number: z.string().regex(/^\d{13,19}$/),
  expiry_month: z.number(),
  expiry_year: z.number(),
  cvv: z.string(),
});
const methodsQuery = z.object({ amount: z.coerce.number().positive(), activity_id: z.string(), phone: z.string() });
const captureBody = z.object({ reservation_id: z.number(), otp_value: z.string() });

export const paymentMethodRoutes = (world: World) => {
  const paymentOnPage = (key: string) =>
    found(
      world.payments.all.find(({ pageKey }) => pageKey === key),
      'Payment',
    );

  return new Hono()
    .post('/partners/cards/tokens', async (c) => {
      if (!c.req.header('authorization')?.startsWith('Bearer pk_')) throw new Malformed('No public key');
      const { type, number, expiry_month, expiry_year, cvv } = await bodyOf(c, cardBody);
      // Date counts months from 0 and the card from 1, so month 5 of 2030 gives 1 June 2030: the
      // card is good until the end of May.
      const hasExpired = new Date(expiry_year, expiry_month) <= new Date();
      if (!passesChecksum(number) || hasExpired || isWrongCode(cvv)) throw new Refusal(422, 'request_invalid');
      // The stored card and the reply hold the scheme and the last four digits; the full number
      // and the cvv go no further than the checks above.
      const card = { type, scheme: schemeOf(number), last4: number.slice(-4), expiry_month, expiry_year };
      const token = `tok_${secret()}`;
      world.payments.cardTokens.set(token, card);
      return c.json({ token, ...card }, 201);
    })

    .get('/api/v1/users/:id/payment_informations', async (c) => {
      const user = await userOf(c, world);
      // The id in the path must be the caller's own. One that isn't a number becomes NaN, which
      // equals nothing, and is refused as well.
      if (user.id !== Number(c.req.param('id'))) throw new Refusal(403, 'These cards are somebody else’s');
      return c.json({ payment_informations: cardsOf(world, user), wallet_balance: user.walletBalance });
    })

    .delete('/api/v1/payment_informations/:id', async (c) => {
      const cards = cardsOf(world, await userOf(c, world));
      const card = cards.find(({ id }) => id === Number(c.req.param('id')));
      // An unknown card is refused by found before splice runs. Otherwise indexOf would give -1
      // and the last card would be removed.
      cards.splice(cards.indexOf(found(card, 'Card')), 1);
      return c.json({ success: true });
    })

    .get('/api/v2/available_payment_methods/', (c) => {
      // The phone alone decides; the amount and the activity only have to be well formed.
      const availability = !isUnservedPhone(checked(c.req.query(), methodsQuery).phone);
      return c.json({
        available_payment_methods: { tamara: { availability, installments: availability ? INSTALMENTS : null } },
      });
    })

    .post('/api/v2/checkout/capture', async (c) => {
      const { reservation_id, otp_value } = await bodyOf(c, captureBody);
      const { userId } = await ownerOf(c, world);
      const payment = found(
        world.payments.all.find((entry) => entry.id === reservation_id && entry.userId === userId),
        'Payment',
      );
      // A wrong code throws before settle is called, so the payment stays open for another try.
      // When settle returns false, the app is told that the payment has expired.
      if (payment.rest.source !== 'carrier') throw new Malformed('This payment waits for no code');
      if (isWrongCode(otp_value)) throw refusal(c, 'wrongCode');
      if (!settle(world, payment)) throw refusal(c, 'expired');
      return c.json(paidReply(c, world, payment));
    })

    .get('/pay/:key', (c) => {
      const payment = paymentOnPage(c.req.param('key'));
      const locale = localeOf(c);
      // A payment without a status is still undecided and gets the page with the choice. Once
      // decided, the same address shows the result, so a reload can't offer the choice again.
      return c.html(payment.status ? returnPage(payment.status === 'paid', locale) : paymentPage(payment, locale));
    })

    .post('/pay/:key', async (c) => {
      const payment = paymentOnPage(c.req.param('key'));
      // Anything but "approve" declines, a missing decision included. The result of settle isn't
      // needed here, as the query below reads the status it left: whatever isn't paid is reported
      // as declined.
      if ((await c.req.parseBody()).decision === 'approve') settle(world, payment);
      else decline(world, payment);
      const query = new URLSearchParams({
        reservation_id: String(payment.id),
        activity_id: String(bookingsOf(world, payment)[0]?.activityId ?? ''),
        status: payment.status === 'paid' ? 'authorized' : 'declined',
        locale: localeOf(c),
      });
      // Status 303 makes the browser fetch the next page with GET, so reloading it doesn't send
      // the decision again.
      return c.redirect(`/reservations/${payment.id}/payments/new?${query}`, 303);
    })

    .get('/reservations/:id/payments/new', (c) =>
      c.html(returnPage(c.req.query('status') === 'authorized', localeOf(c))),
    );
};
