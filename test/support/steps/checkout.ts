import type { Page } from '@playwright/test';

import type { Backend } from '../../../server';
import { expect, type Phone } from '../journey';

export const GOOD_CARD = '4242424242424242';
export const DECLINED_CARD = '4000000000000002';
export const SERVED_PHONE = '+966512345678';
export const UNSERVED_PHONE = '+966512345699';

export const payNow = (phone: Phone) => phone.button(/^(Pay Now|ادفع الآن)$/).click();

/** Fills in the card form of either checkout, which must be showing. */
export async function typeCard(page: Page, number = GOOD_CARD) {
  const hinted = (hint: string) => page.locator(`input[autocomplete="${hint}"]`).filter({ visible: true });
  await hinted('cc-number').fill(number);
  await hinted('cc-exp').fill('1245');
  await hinted('cc-csc').fill('100');
}

export const chooseNewCard = (page: Page) =>
  page.getByRole('radio', { name: /^(Credit Card|بطاقة ائتمانية)$/ }).click();

/** With the list of saved cards showing; the first card is approved, the one that ends in 0002 declined. */
export async function payBySavedCard(page: Page, phone: Phone, last4 = '4242') {
  await page.getByRole('radio', { name: `****${last4}` }).click();
  await page.getByLabel(`CVV ****${last4}`).fill('123');
  await payNow(phone);
}

export const pageButton = (page: Page, decision: 'approve' | 'decline') =>
  page.frameLocator('iframe:visible').locator(`button[value="${decision}"]`);

/** On the bank's or the instalment provider's page. */
export const decideOnPage = (page: Page, decision: 'approve' | 'decline' = 'approve') =>
  pageButton(page, decision).click();

export async function typeCode(phone: Phone, code = '1234') {
  for (const [place, digit] of [...code].entries()) {
    await phone.field(new RegExp(`^(Digit|الرقم) ${place + 1} `)).fill(digit);
  }
}

const pointsRow = (page: Page) => page.getByRole('checkbox', { name: /^Loyalty Programs/ });

/** In the newer checkout, up to the programme's form. */
export async function startRedeeming(page: Page, phone: Phone, program: string) {
  await pointsRow(page).click();
  await page.getByRole('radio', { name: program, exact: true }).click();
  await phone.button('Pay').click();
}

export async function redeemAtMerit(page: Page, phone: Phone, amount: string) {
  await startRedeeming(page, phone, 'Merit');
  await phone.field('Merit Card Number').fill('12345678');
  await phone.field('Amount To Redeem').fill(amount);
  await phone.button('Continue').click();
  await expect(pointsRow(page)).toContainText(`-${amount} SAR`);
}

export async function expectSuccess(phone: Phone) {
  await expect.poll(phone.route).toBe('ReservationSuccess');
  await expect(phone.button(/^(View ticket|اعرض التذكرة)$/)).toBeVisible();
}

/** From the newer checkout of a member with saved cards to the success screen. */
export async function payByNewCard(page: Page, phone: Phone) {
  await chooseNewCard(page);
  await typeCard(page);
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);
}

/** The ledger as `{ wallet: 30, card: 70 }`. */
export function ledgerOf({ world }: Backend) {
  const sums: Record<string, number> = {};
  for (const { source, amount } of world.ledger) sums[source] = (sums[source] ?? 0) + amount;
  return sums;
}

export const postedOrders = (backend: Backend) =>
  backend
    .requests('POST /reservations')
    .map(({ body }) => (body as { reservation: Record<string, unknown> }).reservation);
