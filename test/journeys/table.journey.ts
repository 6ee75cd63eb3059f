/*
 * Books, changes and cancels restaurant tables, and compares what the screens say with the visits
 * that the partner holds. The first three tests use home screen 1 and a member whose tables appear
 * among the older bookings; the last one uses a guest, whose table is not saved. The partner's
 * visits are emptied before each test, so their list can be compared as a whole. A leftover,
 * doubled or lost visit therefore fails the test even when the screen looks right.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../../server';
import { expect, test, type Phone } from '../support/journey';
import { openActivity } from '../support/steps/activity';
import { addTable, cancelFirstTable, confirmedCards, showTables } from '../support/steps/bookings';
import { fillContact, pickDay, pickTime } from '../support/steps/tickets';

const RESERVE = '/reservation/reserve';

/**
 * Writes each visit as a short text, such as 2 at 19:00, so one comparison covers the number of
 * people, the time, the order and the count.
 */
const atPartner = ({ world }: Backend) => world.partners.visits.map(({ time, covers }) => `${covers} at ${time}`);

/** Opens the sample member's table for two from the older bookings. */
async function modifyTable(page: Page, phone: Phone, backend: Backend) {
  backend.world.config.home_screen = 1;
  // The table is added before the start, so that it is there when the app loads the bookings.
  addTable(backend, 7001);
  await phone.start({ member: true });
  await phone.open('Bookings');
  await showTables(page);
  await confirmedCards(page).click();
  await phone.button('Modify reservation').click();
  // Waits until the form shows the booked time. Typing earlier could be overwritten when the
  // reservation's own values arrive.
  await expect(page.getByRole('radio', { name: '19:00' })).toBeChecked();
}

// The void makes the hook return nothing instead of the empty array.
test.beforeEach(({ backend }) => void (backend.world.partners.visits = []));

test('a table booked on the classic screens stands in the older bookings', async ({ phone, page, backend }) => {
  backend.world.config.home_screen = 1;
  await phone.start({ member: true });
  await phone.open('ActivityFlow', { screen: 'Activity', params: { activity: { id: 504 } } });
  // Without a date the form cannot offer times, so it asks for one first.
  await phone.button('Reserve a table').last().click();
  await expect(phone.text('Please pick a date first')).toBeVisible();
  await phone.shot('table-empty');
  await phone.field('Number of people').fill('2');
  await pickDay(phone);
  await pickTime(page, '19:00');
  await phone.shot('table-chosen');
  await phone.button(/^Reserve for 2 people.*at 19:00$/).click();
  await expect(phone.text('Your reservation has been saved to your profile')).toBeVisible();
  await phone.shot('table-booked');
  await phone.button('Close').click();
  await expect.poll(phone.route).toBe('Activity');
  // Looks at the partner before the bookings are opened: one visit exists, with the number of
  // people and the time that were chosen.
  expect(atPartner(backend)).toEqual(['2 at 19:00']);

  await phone.pressBack();
  await phone.open('Bookings');
  await showTables(page);
  await expect(confirmedCards(page)).toContainText('19:00');
});

test('a table is modified and then cancelled from the older bookings', async ({ phone, page, backend }) => {
  await modifyTable(page, phone, backend);
  await phone.field('Number of people').fill('5');
  await pickTime(page, '13:30');
  await phone.button(/^Reserve for 5 people/).click();
  await phone.button('Close').click();
  await expect(confirmedCards(page)).toContainText('13:30');
  await phone.shot('table-modified');
  // A single visit remains, so the change took the place of 2 at 19:00 instead of adding a second
  // table.
  expect(atPartner(backend)).toEqual(['5 at 13:30']);

  await cancelFirstTable(page, phone);
  await expect(phone.text('No bookings have been made')).toBeInViewport();
  // Cancelling has to clear the table on all sides: no visit at the partner, no reservation of
  // ours and no entry in the ledger.
  expect([atPartner(backend), backend.world.reservations, backend.world.ledger]).toEqual([[], [], []]);
});

test('a table that is being modified stays when the restaurant’s own button books another', async ({
  phone,
  page,
  backend,
}) => {
  await modifyTable(page, phone, backend);
  // Leaves the modification for the restaurant's page. The button there must start a new booking
  // and carry nothing over from the one being changed, so both visits stand at the end.
  await phone.button(/Lemon Tree/).click();
  await phone.button('Reserve a table').last().click();
  await phone.field('Number of people').fill('4');
  await pickDay(phone);
  await pickTime(page, '13:30');
  await phone.button(/^Reserve for 4 people/).click();
  await expect(phone.text('Your reservation has been saved to your profile')).toBeVisible();
  expect(atPartner(backend)).toEqual(['2 at 19:00', '4 at 13:30']);
});

test('a guest gets a table after some setbacks, and is told that it is not saved', async ({ phone, page, backend }) => {
  await phone.start({ account: { is_guest: true } });
  await openActivity(phone, 504);
  await phone.button('Reserve a table').first().click();
  await phone.button('Book now').click();
  await phone.answerAlert('Please select a date');
  await fillContact(phone);
  await phone.field('Number of people').fill('2');
  await pickDay(phone);
  await pickTime(page, '19:00');

  // No table is free for 13 people, and the 19:00 chosen before goes with the times. That is why
  // Book now asks for a time again although one had been picked.
  await phone.field('Number of people').fill('13');
  await expect(phone.text('Sorry, no availability')).toBeVisible();
  await phone.shot('table-full');
  await phone.button('Book now').click();
  await phone.answerAlert('Please select a time');

  // The failure lasts until mend is called, so the times cannot come back by themselves before
  // Retry is tapped.
  const mend = backend.script('/reservation/availability', { status: 500, times: Infinity });
  await phone.field('Number of people').fill('3');
  await expect(phone.button('Retry')).toBeVisible();
  await phone.shot('table-no-times');
  mend();
  await phone.button('Retry').click();
  await pickTime(page, '18:30');

  await phone.field(/^Comments/).fill('A high chair');
  // The refusal comes as an error text in the reply's body, with no failing status given, so the
  // app has to read the body to notice it.
  backend.script(RESERVE, { body: { error: 'The kitchen is closed' } });
  await phone.button(/^Reserve for 3 people/).click();
  await expect(phone.text('The kitchen is closed')).toBeVisible();
  await phone.shot('table-refused');
  await phone.button('Close').click();
  // A refusal must not cost the guest what was typed, and the second attempt needs no new input.
  await expect(phone.field(/^Comments/)).toHaveValue('A high chair');

  await phone.button(/^Reserve for 3 people/).click();
  await expect(phone.text(/^Your table is booked, but/)).toBeVisible();
  await phone.shot('table-not-saved');
  // The two requests in order: the refused one and its repetition. Equal queries show that the
  // retry sends the same details. The comment starts with a space and is followed by a bar, so the
  // guest's words are one part of a longer text.
  const [refused, accepted] = backend.requests(RESERVE);
  expect(accepted?.query).toEqual(refused?.query);
  expect(accepted?.query).toMatchObject({ name: 'Huda Nasser', comment: expect.stringMatching(/^ A high chair \|/) });
});
