/*
 * Checks how loyalty points share an order of 100 with a card, and how they are given back. A test
 * opens the checkout, redeems points with one program, and reads the remaining amount from the
 * rows on the page. Redeemed points stand on the server before the order is paid, so changing the
 * program or leaving has to reverse them there first. In the end the ledger shows how much was
 * paid by points and how much by card.
 */
import { expect, test } from '../support/journey';
import {
  chooseNewCard,
  expectSuccess,
  ledgerOf,
  payBySavedCard,
  payNow,
  postedOrders,
  redeemAtMerit,
  SERVED_PHONE,
  startRedeeming,
  typeCode,
} from '../support/steps/checkout';
import { openCheckout, radio, row } from '../support/steps/newerCheckout';
import { expectCheckout } from '../support/steps/tickets';

// The name used to pick the program, the name shown on its button, and the key under which the
// order carries its data. For Alrajhi the first two differ.
for (const [program, name, record] of [
  ['Qitaf', 'Qitaf', 'qitaf_partner_attributes'],
  ['Alrajhi', 'Mokafaa', 'alrajhi_partner_attributes'],
] as const) {
  test(`${name} points pay a part, after a code`, async ({ page, phone, backend }) => {
    await openCheckout(phone);
    await startRedeeming(page, phone, program);
    // 101 is just above the order's 100, and the phone number is still empty, so both complaints
    // have to come at once.
    await phone.field('Amount To Redeem').fill('101');
    await phone.button('Continue').click();
    await expect(page.getByRole('alert')).toHaveText(['Please Enter Phone Number', 'Amount Should be less than 100']);
    await phone.shot(`checkout-${program}`);
    await phone.field('Phone number').fill(SERVED_PHONE);
    await phone.field('Amount To Redeem').fill('40');
    await phone.button('Continue').click();
    await typeCode(phone);
    await phone.shot('checkout-code');
    await phone.button(`Pay With ${name}`).click();
    // 40 of the 100 is paid by points, which leaves 60 for the card.
    await expect(row(page, 'Credit Card')).toContainText('-60.00 SAR');
    await payBySavedCard(page, phone);
    await expectSuccess(phone);
    expect(postedOrders(backend)).toMatchObject([{ [record]: { user_phone_number: SERVED_PHONE } }]);
    expect(ledgerOf(backend)).toEqual({ points: 40, card: 60 });
  });
}

test('Mobily points count once the code is confirmed, and can pay all', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await startRedeeming(page, phone, 'Mobily');
  await phone.field('Phone number').fill(SERVED_PHONE);
  await phone.button('Continue').click();
  // Mobily offers fixed amounts. 250 is refused for an order of 100, while exactly 100 is taken
  // and pays it all.
  await radio(page, 'Points -250 SAR').click();
  await expect(page.getByRole('alert')).toHaveText('Amount Should be less than 100');
  await phone.shot('checkout-mobily');
  await radio(page, 'Points -100 SAR').click();
  await phone.button('Continue').click();
  await typeCode(phone, '0000');
  await phone.button('Pay With mobily').click();
  await phone.answerAlert('The code is not correct');
  // After a wrong code no points may count, so the card still has the full amount to pay.
  await expect(row(page, 'Credit Card')).toContainText('-100.00 SAR');
  await typeCode(phone);
  await phone.button('Pay With mobily').click();
  // Nothing is left for a card, so the saved ones disappear and the order is paid without choosing
  // any.
  await expect(radio(page, '****4242')).toBeHidden();
  await payNow(phone);
  await expectSuccess(phone);
  expect(ledgerOf(backend)).toEqual({ points: 100 });
});

test('redeemed points survive until the server has given them back', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await redeemAtMerit(page, phone, '40');
  const points = row(page, 'Loyalty Programs');
  // Folding the row away and choosing among the cards must leave the 40 points alone. The empty
  // list of reversals below proves that none was even tried.
  await points.click();
  await chooseNewCard(page);
  await radio(page, 'Select Credit Card').click();
  await expect(points).toContainText('-40 SAR');
  await points.click();
  await expect(radio(page, 'Merit')).toBeChecked();
  await phone.shot('checkout-redeemed');
  expect(backend.requests('/loyalty_partners/reverse')).toEqual([]);

  // The first cancelling fails, so the points must go on counting. Dropping them on the page alone
  // would charge the full price while the server still holds them. The second attempt finds no
  // script and succeeds.
  backend.script('/loyalty_partners/reverse', { status: 500 });
  await phone.button('Cancel Redeem').click();
  await phone.answerAlert('Failed');
  await expect(points).toContainText('-40 SAR');
  await phone.button('Cancel Redeem').click();
  await expect(points).toContainText('-0 SAR');
  await expect(radio(page, 'Qitaf')).toBeChecked();

  await phone.button('Earn Points').click();
  await payBySavedCard(page, phone);
  await expectSuccess(phone);
  expect(postedOrders(backend)).toMatchObject([{ loyalty_earn: true, loyalty_program: 'Qitaf' }]);
  // The order must carry nothing of the cancelled redemption, and the ledger has the whole 100 on
  // the card.
  expect(postedOrders(backend)[0]).not.toHaveProperty('merit_partner_attributes');
  expect(ledgerOf(backend)).toEqual({ card: 100 });
});

test('switching or leaving with points standing asks, and gives them back', async ({ page, phone, backend }) => {
  await openCheckout(phone);
  await redeemAtMerit(page, phone, '25');
  await radio(page, 'Mobily').click();
  // Confirming reverses the first 25 points and only then moves the choice to Mobily.
  await phone.answerAlert('do you want to cancel redeem process in Merit', 'Confirm');
  await expect(radio(page, 'Mobily')).toBeChecked();
  await row(page, 'Loyalty Programs').click();

  await redeemAtMerit(page, phone, '40');
  await phone.pressBack();
  // "Cancel" here means staying, with the 40 points still standing, so the way back asks again.
  await phone.answerAlert('Do you really want to cancel loyalty payment?', 'Cancel');
  await expectCheckout(phone);
  await phone.button('Back').click();
  await phone.answerAlert('Do you really want to cancel loyalty payment?', 'OK');
  await expect.poll(phone.route).toBe('NewTickets');
  // Two redemptions were made, 25 and then 40, and both have to be given back.
  expect(backend.world.payments.redemptions).toMatchObject([{ status: 'reversed' }, { status: 'reversed' }]);
});
