// Phones fill in forms and codes by themselves: several fields change before the next render.
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { DeliveryAddressModal } from '@/components';
import { emptyAddress } from '@/rules/booking/checks';
import RegisterKids from '@/screens/account/RegisterKids';
import { KidsInfoModal } from '@/screens/checkout/PackageCheckout/KidsInfoModal';
import { useMissingDetails } from '@/screens/checkout/PackageCheckout/useMissingDetails';
import { EMPTY_CARD, NewCardForm } from '@/screens/checkout/shared/NewCardForm';
import { OtpBoxes } from '@/screens/checkout/shared/Otp';
import { DataCorrection } from '@/screens/home/shared/PopUps/DataCorrection';
import PersonalDetails from '@/screens/tickets/PersonalDetails';
import { UserStore } from '@/stores';

jest.mock('@/components/kit/Flag', () => ({ Flag: () => null }));

/**
 * A label may also be found on the components around a field, so only host text inputs are kept,
 * and the first of them is taken.
 */
const fieldOf = (name: string) => {
  const [field] = screen.getAllByLabelText(name).filter(({ type }) => String(type) === 'TextInput');
  return field!;
};

/**
 * Looks up the fields first and then changes them all within one act, so nothing is rendered in
 * between. A form that builds its next state from the values of its last render would keep the
 * last field and lose the others.
 */
function fillIn(entries: Record<string, string>) {
  const fields = Object.entries(entries).map(([name, text]) => ({ field: fieldOf(name), text }));
  act(() => fields.forEach(({ field, text }) => fireEvent.changeText(field, text)));
}

/**
 * Holds the card as a checkout would: the form shows what its parent gives back, so a lost field
 * shows up as an empty value.
 */
function Card() {
  const [card, setCard] = useState(EMPTY_CARD);
  return <NewCardForm card={card} onChange={setCard} />;
}

/**
 * Takes the form's props from the hook itself, so the state under test is the one the checkout
 * uses. The cast is needed because just the two fields given here are filled.
 */
function Address() {
  const { addressForm } = useMissingDetails({
    activity: { id: 1, ask_for_delivery_details: true },
    deliveryAddress: emptyAddress(),
  } as Parameters<typeof useMissingDetails>[0]);
  return <DeliveryAddressModal {...addressForm} />;
}

const child = { firstname: '', lastname: '', date_of_birth: null };
const details = { params: { detail: {}, index: 0, onSubmit: jest.fn() } };

// Each row gives a form and its entries in the order in which they arrive. In the Amex row the
// four-digit CVV comes while the card number is still empty, so it has to be kept whole before the
// form can know the kind of card.
test.each([
  ['a card', () => <Card />, { 'Card Number': '4242 4242 4242 4242', 'Expiry Date': '07/39', CVV: '123' }],
  [
    'an Amex card, its last field first,',
    () => <Card />,
    { CVV: '1234', 'Expiry Date': '07/39', 'Card Number': '3782 8224 6310 005' },
  ],
  ['an address', () => <Address />, { 'Flat/Villa No.*': '12', 'Building/Villa*': 'Palm Court', 'Area*': 'Al Barsha' }],
  [
    'a ticket’s holder',
    () => <PersonalDetails route={details as never} />,
    { 'First name': 'Huda', 'Last name': 'Ali' },
  ],
  [
    'a package’s participant',
    () => <KidsInfoModal numberOfChildren={1} onSubmit={jest.fn()} closeModal={jest.fn()} onPressBack={jest.fn()} />,
    { 'First name': 'Huda', 'Last name': 'Ali' },
  ],
  ['a child', () => <RegisterKids route={{} as never} />, { 'First name 1': 'Huda', 'Last name 1': 'Ali' }],
  [
    'a contact',
    () => <DataCorrection doubts={{ phone: true, email: true }} onClose={jest.fn()} />,
    { 'New Phone Number': '+971501234567', 'Email Address': 'huda@example.test' },
  ],
])('%s that the phone fills in is whole', async (_, Form, entries) => {
  // Each row starts from the same account, with one child that has no name yet.
  UserStore.set({ account: { ...UserStore.account, children: [child] } });
  render(<Form />);
  // On iOS a modal waits for the one before it to leave.
  await screen.findAllByLabelText(Object.keys(entries)[0]!);
  fillIn(entries);
  // Reads the fields anew after the render and compares all of them, in the order of the entries.
  expect(Object.keys(entries).map((name) => fieldOf(name).props.value)).toEqual(Object.values(entries));
});

// Each pair is a box, counted from 1, and the whole text it reports. "15678" in the first box,
// which held 1, is the old digit with a new code behind it, so 5678 counts. "12" there is one
// digit too many: the 1 stays, the 2 moves on to the second box, and 3 in the third makes 123. An
// emptied second box turns 1234 into 134.
test.each<[string, [place: number, text: string][], string]>([
  ['tapped in the keyboard’s bar', [[1, '1234']], '1234'],
  ['pasted into a later box', [[3, '1234']], '1234'],
  ['in Arabic digits', [[1, '١٢٣٤']], '1234'],
  [
    'that takes an earlier one’s place',
    [
      [1, '1234'],
      [1, '15678'],
    ],
    '5678',
  ],
  [
    'filled in box by box',
    [
      [1, '1'],
      [2, '2'],
      [3, '3'],
      [4, '4'],
    ],
    '1234',
  ],
  [
    'typed faster than the focus moves',
    [
      [1, '1'],
      [1, '12'],
      [3, '3'],
    ],
    '123',
  ],
  [
    'with one digit put right',
    [
      [1, '1234'],
      [2, '9'],
    ],
    '1934',
  ],
  [
    'with one digit deleted',
    [
      [1, '1234'],
      [2, ''],
    ],
    '134',
  ],
])('a code %s counts', (_, texts, expected) => {
  const setOtp = jest.fn();
  render(<OtpBoxes setOtp={setOtp} />);
  const boxes = [1, 2, 3, 4].map((place) => fieldOf(`Digit ${place} of the code`));
  // All texts arrive before the next render, so a later one can't count on the boxes showing the
  // earlier ones.
  act(() => texts.forEach(([place, text]) => fireEvent.changeText(boxes[place - 1]!, text)));
  // Only the last report matters; codes that were still incomplete may have been reported before
  // it.
  expect(setOtp).toHaveBeenLastCalledWith(expected);
  // A limit of one would cut a pasted code down to its first digit. Six leave room for a
  // four-digit code behind the digit a box already holds.
  expect(boxes.map(({ props }) => props.maxLength)).toEqual([6, 6, 6, 6]);
});
