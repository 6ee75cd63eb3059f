/*
 * Checks how many participants an order asks for, where their details land in the booking's lines,
 * and which of them are new to the account. The sample orders differ in the key that holds their
 * lines, and that key decides whether everybody goes on the first line or empty entries are filled
 * one by one.
 */
import type { HandedOrder } from '@/types/payment';
import type { ReservationBody, ReservationLine } from '@/types/ticket';

import { linesWith, newChildren, participantsAsked } from './participants';

const person = (firstname: string, date_of_birth = '12-04-2018') => ({
  firstname,
  lastname: 'Ahmed',
  date_of_birth,
  gender: 'male',
});
const [adam, omar, sami] = [person('Adam'), person('Omar'), person('Sami')];
const line = (personal_details?: ReservationLine['personal_details']) => ({
  total_adults: 1,
  total_childs: 0,
  personal_details,
});
const bodyWith = (keys: Partial<ReservationBody>) => ({ persons: 5, ...keys }) as ReservationBody;
const own = bodyWith({ tavo_details_attributes: [line([omar, sami]), line()] });
/**
 * Three empty entries, spread unevenly and with none on the first line, so that counting and
 * filling have to cross lines.
 */
const platform = bodyWith({ booking_platform_details_attributes: [line([]), line([null, null]), line([null])] });

test.each([
  ['own tickets that ask name everybody', own, true, 5],
  ['other own tickets name nobody', own, false, 0],
  ['the platform names one for each empty entry, asked or not', platform, false, 3],
  ['the platform without entries names nobody', bodyWith({ booking_platform_details_attributes: [line([])] }), true, 0],
])('%s', (_, body, ask_for_child_details, pages) => {
  const order: HandedOrder = { body, total: 100, activity: { id: 1, ask_for_child_details } };
  expect(participantsAsked(order)).toBe(pages);
});

// Omar and Sami are replaced, not joined, and the second line stays without details.
test("the participants take the place of the account's children on the first own line", () => {
  expect(linesWith(own, [adam])).toEqual({ tavo_details_attributes: [line([adam]), line()] });
});

test("they fill the platform's entries in order, across lines", () => {
  expect(linesWith(platform, [adam, omar, sami])).toEqual({
    booking_platform_details_attributes: [line([]), line([adam, omar]), line([sami])],
  });
});

// The account's Adam was born on "2018-04-12", so " adam" with "12-04-2018" adds nobody. Omar
// shares that date and is still new, as is an Adam with another date: it takes name and date
// together to be the same child.
test.each([
  ['a saved child, whatever the spelling and the form of the date', [person(' adam')], []],
  ['a twin', [omar], [omar]],
  ['a namesake', [person('Adam', '01-01-2020')], [person('Adam', '01-01-2020')]],
  ['somebody named twice', [omar, omar], [omar]],
  ['a page left incomplete', [{ ...omar, lastname: ' ' }], []],
])('the account gains only new, complete children: %s', (_, participants, gained) => {
  expect(newChildren([{ id: 1, firstname: 'Adam', date_of_birth: '2018-04-12' }], participants)).toEqual(gained);
});
