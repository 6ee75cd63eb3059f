/*
 * Checks the bodies that the older and the newer screens send for the same cart, along with the
 * loyalty keys and the address test that belong to an order. One option with two adults and a
 * child is the base, and `cart` lets each case change only the fields it is about. Comparing both
 * builders on one cart shows where they differ on purpose: the date and the slot of a supplier's
 * line.
 */
import dayjs from 'dayjs';

import type { TicketOption } from '@/types/ticket';

import { transactionIdOf } from '../payment/loyalty';
import { checkAddress, emptyAddress } from './checks';
import { loyaltyKeys } from './loyalty';
import { freshChoice } from './options';
import { newerReservation, olderReservation, type Cart } from './reservation';

/**
 * One price is a number and the other a text, so the sums below also prove that texts are added as
 * amounts.
 */
const ticket = { id: 1, price_adult: 50, price_child: '30' };
/**
 * The counts and the slot must come after `freshChoice`, which would otherwise reset them to 0 and
 * null.
 */
const option: TicketOption = { ...ticket, ...freshChoice(ticket, null), adults: 2, childs: 1, tourTimeSlotId: 9 };
const child = { firstname: 'Noor', lastname: 'Ahmed', date_of_birth: '01-02-2020', gender: 'female' };

const cart = (fields: Partial<Cart>): Cart => ({
  type: 'tavo',
  activity: { id: 501, ask_for_child_details: true },
  needsDate: false,
  date: dayjs('2099-03-05'),
  ticketOptions: [option],
  selectedTime: null,
  deliveryOption: null,
  deliveryAddress: emptyAddress(),
  useWallet: false,
  ...fields,
});

// Adults are 2 × 50 + 15 = 115 and the child is 30. The total is 100 + 30 = 130, without the 15
// for delivery.
test('delivery is part of the adults’ sum but not of the total, and the children’s sum is a text', () => {
  expect(olderReservation(cart({ deliveryOption: { id: 88, price_adult: '15' } }), {})).toMatchObject({
    price_adult_sell: 115,
    price_child_sell: '30.00',
    price_total_sell: 130,
  });
});

// The cart has a date although none is needed, so `reservation_date` must be null in both bodies
// while the lines still carry a day.
test('where no date is needed, the older supplier line is for today and the newer for a date chosen anyway', () => {
  const supplier = cart({ type: 'rayna' });
  const [older, newer] = [olderReservation(supplier, {}), newerReservation(supplier, {}, [child])];
  expect([older.reservation_date, newer.reservation_date]).toEqual([null, null]);
  expect(older.rayna_details_attributes?.[0]?.date_and_time).toBe(dayjs().format('YYYY-MM-DD'));
  // The option does have slot 9; the older body leaves the key out altogether, and the newer one
  // sends it.
  expect(older.rayna_details_attributes?.[0]).not.toHaveProperty('rayna_time_slot_id');
  expect(newer.rayna_details_attributes).toMatchObject([{ date_and_time: '2099-03-05', rayna_time_slot_id: 9 }]);
  // Searching the whole body as text shows that the child's name isn't sent to a supplier under
  // any key.
  expect(JSON.stringify(newer)).not.toContain('Noor');
});

// The same option is put in twice to get two lines: the first takes the child, and the second has
// no `personal_details`. Without `ask_for_child_details` even the first has none, though a child
// was passed.
test('the children go with the first own line, and only where the activity asks for them', () => {
  const ticketOptions = [option, option];
  const named = (fields: Partial<Cart>) =>
    newerReservation(cart(fields), {}, [child]).tavo_details_attributes?.map((line) => line.personal_details);
  expect(named({ ticketOptions })).toEqual([[child], undefined]);
  expect(named({ activity: { id: 501 } })).toEqual([undefined]);
});

// In the last row the reply gives no usable transaction, so `loyaltyKeys` names the programme
// alone. `toEqual` treats a key that is undefined like one that is absent, which lets all rows
// share one expectation.
test.each([
  ['Qitaf', { uuid: 'T1' }, { transaction_id: 'T1', user_phone_number: '055' }],
  ['Alrajhi', { transactionID: true }, { transaction_id: '0', user_phone_number: '055' }],
  ['Mobily', { uuid: 'T1' }, undefined],
] as const)('%s with the reply %j sends %j', (program, reply, attributes) => {
  expect(loyaltyKeys(program, transactionIdOf(program, reply), '055')).toEqual({
    loyalty_program: program,
    [`${program.toLowerCase()}_partner_attributes`]: attributes,
  });
});

// Fields that a row leaves out are empty. The first row is valid without street, city or country.
// The second lacks both building and area and reports the building, which is tested first. A lone
// space counts as empty.
test.each([
  [{ villa_number: '4', villa: 'Palm', area: 'Marina' }, { valid: true }],
  [
    { villa_number: '4', street: 'Beach Road' },
    { valid: false, key: 'villa' },
  ],
  [
    { villa_number: '4', villa: 'Palm', area: ' ' },
    { valid: false, key: 'area' },
  ],
])('the address %j gives %j', (fields, result) =>
  expect(checkAddress({ ...emptyAddress(), ...fields })).toEqual(result),
);
