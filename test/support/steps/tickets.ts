import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

import { expect, type Phone } from '../journey';

const BACK_ENDS: Record<number, string> = {
  502: 'rayna',
  509: 'rayna',
  503: 'booking_platform',
  603: 'booking_platform',
};

/** Opens the ticket screen of a sample activity, as its "buy now" does. */
export async function openTickets(phone: Phone, id: number, params: object = {}) {
  const activity = { id, book_now: BACK_ENDS[id] ?? 'tavo' };
  await phone.open('ActivityFlow', { screen: 'NewTickets', params: { activity, ...params } });
}

/** At the supplier the name ends with the kind: "Evening safari, Adults". */
export async function addTickets(phone: Phone, name: string, count = 1) {
  for (let added = 0; added < count; added += 1) await phone.button(new RegExp(`^(Increase|زيادة): ${name}`)).click();
}

export const buyNow = (phone: Phone, title = 'Buy Now') => phone.button(title).last().click();

/** Taps a day of the open calendar, turning its months as far as needed. */
export async function tapDay(phone: Phone, day: dayjs.Dayjs) {
  const month = async () => dayjs(`1 ${await phone.text(/^[A-Z][a-z]+ \d{4}$/).innerText()}`);
  while ((await month()).isBefore(day, 'month')) await phone.button('Next month').click();
  while ((await month()).isAfter(day, 'month')) await phone.button('Previous month').click();
  await phone.button(new RegExp(`^${day.format('D MMMM YYYY')}`)).click();
}

export async function pickDay(phone: Phone, daysAhead = 3) {
  await phone.button(/^Pick a date/).click();
  await tapDay(phone, dayjs().add(daysAhead, 'day'));
  await phone.button(/^Check availability for/).click();
}

export const pickTime = (page: Page, time: string) => page.getByRole('radio', { name: time, exact: true }).click();

export const agreeToTerms = (page: Page) => page.getByRole('checkbox').last().click();

export async function fillContact(phone: Phone, email = 'huda@example.test') {
  await phone.field('Name').fill('Huda Nasser');
  await phone.field(/^E-?mail/i).fill(email);
  await phone.field('Your phone number').fill('+966512345678');
}

export async function fillAddress(phone: Phone) {
  await phone.field('Flat/Villa No.*').fill('12');
  await phone.field('Building/Villa*').fill('Palm Court');
  await phone.field('Area*').fill('Al Barsha');
  await phone.button('Continue').click();
}

export const expectCheckout = (phone: Phone, route: 'NewPayment' | 'PackageCheckout' = 'NewPayment') =>
  expect.poll(phone.route).toBe(route);

/** A member in Riyadh (city 2) takes two adults at 50 to the checkout. `title` is the button's, for Arabic. */
export async function orderTwoAdults(phone: Phone, title?: string) {
  await openTickets(phone, 601);
  await addTickets(phone, '(Adult|بالغ)', 2);
  await buyNow(phone, title);
  await expectCheckout(phone);
}
