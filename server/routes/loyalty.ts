/*
 * Lets customers pay with loyalty points. For Qitaf, Alrajhi and Mobily, sendCode records a phone
 * and a token, sentCode finds that record again, and redeem checks the code before hold sets the
 * points aside. Mobily has a step in between that fixes the amount, and Merit goes to hold
 * directly with a card number. The id that hold returns is what a later reversal must name. Sent
 * codes and redemptions live in the world's payments.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';

import type { LoyaltyProgram } from '../../app/types/payment';
import { secret } from '../payments/bookings';
import { isUnservedPhone, isWrongCode, refusal } from '../payments/refusals';
import type { SentCode } from '../payments/state';
import { bodyOf, found, Malformed } from '../support/http';
import type { World } from '../world';

/** What anybody's points at a programme are worth. */
const POINTS_WORTH = 500;

/**
 * Every unit of money costs 20 points: NQ25 is worth 25 and takes 500 points.
 */
const mobilyOptions = [25, 50, 100, 250].map((amount) => ({
  redeem_code: `NQ${amount}`,
  redeem_amount: amount,
  redeem_points: amount * 20,
}));

const international = z.string().startsWith('+966');
/** The checkouts have a code sent to "05…", the screens that pay by themselves to "+9665…". */
const eitherForm = z.union([z.string().startsWith('0'), international]);
/** Those screens give Qitaf the number without its prefix, and cut an amount down to a total such as 53.64. */
const qitafPhone = z.union([international, z.string().regex(/^[1-9]\d*$/)]);
/**
 * Takes text or a number with at most two decimals: "53.64" passes, 53.645 and 0 don't.
 */
const amount = z.coerce.number<string | number>().positive().multipleOf(0.01);
const withCode = z.object({ phoneNumber: international, otp: z.string() });

/**
 * The prefix is optional in the pattern, so "0512", "+966512" and the bare "512" all become
 * "+966512".
 */
const inInternationalForm = (phone: string) => phone.replace(/^(\+966|0)?/, '+966');

export const loyaltyRoutes = (world: World) => {
  // The phone is stored in its international form because sentCode compares it exactly, however it
  // was typed here.
  function sendCode(c: Context, program: LoyaltyProgram, phone: string): string {
    if (isUnservedPhone(phone)) throw refusal(c, 'numberNotServed');
    const token = secret();
    world.payments.sentCodes.push({ program, phone: inInternationalForm(phone), token });
    return token;
  }

  /** Qitaf knows a code by the phone alone; the others also want their token back. */
  function sentCode(c: Context, program: LoyaltyProgram, phone: string, token?: string): SentCode {
    // When a phone has asked for several Qitaf codes, the oldest one still kept is found.
    const sent = world.payments.sentCodes.find(
      (code) => code.program === program && code.phone === phone && (program === 'Qitaf' || code.token === token),
    );
    if (!sent) throw refusal(c, 'wrongCode');
    return sent;
  }

  function hold(c: Context, program: LoyaltyProgram, worth: number): string {
    // Exactly 500 still passes.
    if (worth > POINTS_WORTH) throw refusal(c, 'tooFewPoints');
    const id = `${program.toLowerCase()}-${secret(6)}`;
    world.payments.redemptions.push({ id, program, amount: worth, status: 'held' });
    return id;
  }

  // Mobily's redeem passes no worth, so the amount kept with the sent code counts. That amount is
  // missing until an option has been chosen, and the request is then refused.
  function redeem(c: Context, sent: SentCode, otp: string, worth = sent.amount): string {
    if (!worth) throw new Malformed('No option was chosen');
    if (isWrongCode(otp)) throw refusal(c, 'wrongCode');
    const id = hold(c, sent.program, worth);
    // The code is used up last: a wrong code or too few points throws earlier and leaves it there
    // for another try.
    world.payments.sentCodes = world.payments.sentCodes.filter((code) => code !== sent);
    return id;
  }

  return new Hono()
    .post('/api/v1/qitaf/authenticate', async (c) => {
      sendCode(c, 'Qitaf', (await bodyOf(c, z.object({ phoneNumber: eitherForm }))).phoneNumber);
      return c.text(JSON.stringify({ status: 'sent' }));
    })

    .post('/api/v1/qitaf/redeem', async (c) => {
      const body = await bodyOf(c, withCode.extend({ phoneNumber: qitafPhone, amount }));
      const sent = sentCode(c, 'Qitaf', inInternationalForm(body.phoneNumber));
      return c.json({ uuid: redeem(c, sent, body.otp, body.amount) });
    })

    .post('/api/v1/alrajhi/authenticate', async (c) => {
      const { phoneNumber } = await bodyOf(c, z.object({ phoneNumber: eitherForm, currency: z.literal('SAR') }));
      return c.json({ otpToken: sendCode(c, 'Alrajhi', phoneNumber) });
    })

    .post('/api/v1/alrajhi/redeem', async (c) => {
      const body = await bodyOf(c, withCode.extend({ amount, otpToken: z.string() }));
      const sent = sentCode(c, 'Alrajhi', body.phoneNumber, body.otpToken);
      return c.json({ transactionID: redeem(c, sent, body.otp, body.amount) });
    })

    .post('/api/v1/mobily/auth_inquire', async (c) => {
      const token = sendCode(c, 'Mobily', (await bodyOf(c, z.object({ phone_number: international }))).phone_number);
      // One token goes out under two names, since the next step sends it back as token and the
      // last one as uuid.
      return c.json({ token, uuid: token, options_data: { redeem_options: mobilyOptions } });
    })

    .post('/api/v1/mobily/authenticate', async (c) => {
      const body = await bodyOf(
        c,
        z.object({ phone_number: international, token: z.string(), redeem_code: z.string() }),
      );
      const option = mobilyOptions.find(({ redeem_code }) => redeem_code === body.redeem_code);
      // The left side runs first, so a wrong token is refused before an unknown option. The amount
      // is written onto the stored record, where redeem picks it up.
      sentCode(c, 'Mobily', body.phone_number, body.token).amount = found(option, 'Option').redeem_amount;
      return c.json({ status: 'sent' });
    })

    .post('/api/v1/mobily/redeem', async (c) => {
      const body = await bodyOf(c, withCode.extend({ uuid: z.string() }));
      return c.json({ transactionID: redeem(c, sentCode(c, 'Mobily', body.phoneNumber, body.uuid), body.otp) });
    })

    .post('/api/v1/merit/redeem', async (c) => {
      const body = await bodyOf(c, z.object({ card_number: z.string().min(1), redemption_amount: amount }));
      // Numbers made of zeros only, such as "000", and those ending in 0002, such as "12340002",
      // count as unknown cards.
      if (/^0+$|0002$/.test(body.card_number)) throw refusal(c, 'unknownCard');
      return c.json({ uuid: hold(c, 'Merit', body.redemption_amount) });
    })

    .post('/api/v1/loyalty_partners/reverse', (c) => {
      const named = world.payments.redemptions.find(({ id }) => id === c.req.query('transaction_id'));
      const held = found(named, 'Redemption');
      // Only spent points can't be given back. Reversing twice does no harm: the second call sets
      // the same status and gets the same reply.
      if (held.status === 'spent') throw refusal(c, 'pointsSpent');
      held.status = 'reversed';
      return c.json({ status: 'reversed' });
    });
};
