/*
 * Checks promo codes, redeems vouchers and runs the wallet of a logged-in user. The wallet routes
 * first pass `walletOwner`, which lets users reach no wallet but their own. A voucher is booked to
 * the wallet at once, whereas a top-up only records a payment and answers with the link to its
 * page.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';

import { activityById } from '../catalogue/summary';
import { pageLink } from '../payments/checkout';
import { couponOf, normalCode, promoOf } from '../payments/promoCodes';
import { refusal } from '../payments/refusals';
import { bookToWallet } from '../payments/settlement';
import { nextId, type Payment } from '../payments/state';
import { cityOf, userOf } from '../support/auth';
import { bodyOf, localeOf, originOf, Refusal } from '../support/http';
import type { World } from '../world';

const codeBody = z.object({ code: z.string().nullish() });
const topUpBody = z.object({ pending_transaction: z.object({ amount: z.number().positive() }) });

/** A wallet has its user's id. */
async function walletOwner(c: Context, world: World) {
  const user = await userOf(c, world);
  // Somebody else's id gets the same 404 as a malformed one, which becomes NaN and equals no id.
  if (user.id !== Number(c.req.param('id'))) throw new Refusal(404, 'Wallet not found');
  return user;
}

export const walletRoutes = (world: World) =>
  new Hono()
    .post('/api/v1/activities/:id/promo_codes', async (c) => {
      activityById(world, c.req.param('id'));
      const promo = promoOf((await bodyOf(c, codeBody)).code);
      if (!promo) throw refusal(c, 'unknownPromo');
      return c.json(promo);
    })

    .post('/api/v1/promo_codes/topup_promo_code', async (c) => {
      const user = await userOf(c, world);
      // The lookup, the check for earlier use and the stored entry all take this normalised code,
      // so they agree on one spelling.
      const code = normalCode((await bodyOf(c, codeBody)).code);
      const coupon = couponOf(code);
      const { usedCoupons } = world.payments;
      if (!coupon) throw refusal(c, 'unknownPromo');
      // A voucher is used up for each user separately; another user may still redeem the same
      // code.
      if (usedCoupons.some((used) => used.userId === user.id && used.code === code)) throw refusal(c, 'usedCoupon');
      // No await stands between the check and this push, so two requests at the same moment can't
      // both redeem the voucher.
      usedCoupons.push({ userId: user.id, code });
      bookToWallet(world, user, coupon.amount, { en: `Voucher ${code}`, ar: `قسيمة ${code}` });
      return c.json(coupon);
    })

    .get('/api/v1/wallets/:id/transaction_logs', async (c) => {
      const user = await walletOwner(c, world);
      // Descriptions are stored in both languages, and the request's locale picks one when the log
      // is read.
      const transaction_logs = world.payments.walletLogs
        .filter(({ userId }) => userId === user.id)
        .map(({ description, amount, created_at }) => ({ description: description[localeOf(c)], amount, created_at }));
      return c.json({ balance: user.walletBalance, transaction_logs });
    })

    .get('/api/v1/wallets/:id/transaction_url', async (c) => {
      const { id } = await walletOwner(c, world);
      return c.json({ url: `${originOf(c)}/api/v1/wallets/${id}/transaction_logs` });
    })

    .post('/api/v1/wallets/:id/pending_transactions', async (c) => {
      const { id: userId } = await walletOwner(c, world);
      const { amount } = (await bodyOf(c, topUpBody)).pending_transaction;
      // The whole amount falls to the card and nothing to the wallet. The status starts as null
      // and the balance is untouched here; the currency is that of the request's city.
      const payment: Payment = {
        ...{ id: nextId(world), userId, deviceId: null, purpose: 'topUp', status: null, bookingIds: [], wallet: 0 },
        currency: cityOf(c).currency,
        rest: { source: 'card', amount },
      };
      world.payments.all.push(payment);
      return c.json({ payment_link: pageLink(c, payment) });
    });
