import type { Page } from '@playwright/test';

import type { Backend } from '../../../server';
import { dateAt } from '../../../server/catalogue/calendar';
import { issueTickets } from '../../../server/payments/bookings';
import { nextId, type Booking } from '../../../server/payments/state';
import { expect, type Phone } from '../journey';

export const VENUE_PIN = '1234';

/** Puts a paid booking of the sample member into the world: two adults for activity 501 in three days, unless told. */
export function addPaidBooking({ world }: Backend, fields: Partial<Booking> = {}): Booking {
  const persons = fields.persons ?? 2;
  const booking: Booking = {
    id: nextId(world),
    userId: 501,
    deviceId: null,
    activityId: 501,
    partner: 'tavo',
    status: 'confirmed',
    date: dateAt(3),
    time: null,
    createdAt: new Date().toISOString(),
    price: 100,
    persons,
    places: [],
    tickets: issueTickets(world, persons, { en: 'Day pass', ar: 'تذكرة يوم كامل' }, 'adult'),
    order: {},
    ...fields,
  };
  world.reservations.push(booking);
  return booking;
}

/** The cards of the bookings tab whose tickets can be opened, the newest first. */
export const confirmedCards = (page: Page) => page.getByRole('button', { name: /^(Confirmed|مؤكد)/ });

/** From the bookings tab: opens the tickets of the newest confirmed booking. */
export async function openNewestTickets(page: Page, phone: Phone) {
  await confirmedCards(page).first().click();
  await expect(phone.text(/^(Ticket|\S*تذكرة) 1 \S+ \d+$/)).toBeVisible();
}

/** On an open ticket. The outcome is an alert. */
export async function redeemWithPin(page: Page, phone: Phone, pin = VENUE_PIN) {
  await phone.button(/^(Redeem|استخدم التذكرة)$/).click();
  await page.getByPlaceholder(/^(Redeem code|الرمز السري)/).fill(pin);
  await phone.button(/^(Submit|إرسال)$/).click();
}

/** The sample member's table for two at 19:00 in three days, here and at the restaurant partner. */
export function addTable(backend: Backend, visitId: number) {
  backend.world.partners.visits.push({ id: visitId, placeId: 7504, date: dateAt(3), time: '19:00', covers: 2 });
  const order = { visit_id: visitId, name: 'Sara Ahmed', email: 'sara@example.test', phone: '+971501234567' };
  const table = { partner: 'reserve_out', time: '19:00', price: 0, tickets: [], order };
  return addPaidBooking(backend, { ...table, activityId: 504 });
}

export async function cancelFirstTable(page: Page, phone: Phone) {
  await confirmedCards(page).first().click();
  await phone.button('Cancel reservation').click();
  await phone.answerAlert('Do you really want to cancel this booking?', 'Ok');
}

/** In the older bookings tab. */
export const showTables = (page: Page) =>
  page.getByRole('tablist').filter({ hasText: 'Purchases' }).getByRole('tab', { name: 'Bookings' }).click();
