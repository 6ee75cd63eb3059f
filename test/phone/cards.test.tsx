/*
 * Renders cards, an intro photo and a ticket with small hand-made data and checks what they show
 * and where they lead. Both card kinds go through the same tables, so they have to agree on prices
 * and on the route behind the button. Navigation is mocked, and the account is set in the user
 * store before a card is rendered.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ActivityResult, ImgIntro, LargeCard } from '@/components';
import { TicketView } from '@/screens/profile/Bookings/TicketView';
import { editAccount } from '@/stores/user/state';
import type { Activity } from '@/types/activity';
import type { Reservation } from '@/types/reservation';
import { nativeFaults } from '@test/nativeFaults';

const mockOpen = jest.fn();
jest.mock('@/services/navigation', () => ({ useNav: () => ({ open: mockOpen }) }));

const tickets: Activity = { id: 1, name: 'Zoo', book_now: 'tavo', book_now_button: 'Book' };
/**
 * The restaurant's id is the one difference from the tickets, and it turns the route from
 * NewTickets to ReserveOut.
 */
const table: Activity = { ...tickets, reserve_out_id: 7001 };
const member = { authentication_token: 'token', is_guest: false };
const guest = { authentication_token: null, is_guest: true };
const nobody = { authentication_token: null, is_guest: false };

describe.each([
  ['list card', ActivityResult],
  ['large card', LargeCard],
])('the %s', (_, Card) => {
  // A price of zero shows nothing, whether it comes as a number or as text. Otherwise the earlier
  // price comes first, with its thousands parted, and 33.5 is filled up to 33.50.
  test.each([
    [0, 0, []],
    ['0.0', '0.00', []],
    ['33.5', 1200, ['1,200', '33.50']],
  ])('of an activity for %p, before %p, shows %p', (price, original_price, texts) => {
    render(<Card activity={{ ...tickets, price, original_price }} />);
    // The pattern keeps texts made up wholly of digits, points and commas, so the name and the
    // button's text don't count.
    expect(screen.queryAllByText(/^[\d.,]+$/).map(({ props }) => props.children)).toEqual(texts);
  });

  test.each([
    ['a member to the tickets', member, tickets, 'ActivityFlow', 'NewTickets'],
    ['a guest to the restaurant', guest, table, 'ActivityFlow', 'ReserveOut'],
    ['anybody else to the log-in', nobody, tickets, 'LoginNavigator', 'LoginModal'],
  ])('has a button that takes %s, with the activity', (_, account, activity, stack, route) => {
    // The whole list of calls is compared below, so those of the row before have to go.
    mockOpen.mockClear();
    editAccount(account);
    render(<Card activity={activity} />);
    fireEvent.press(screen.getByRole('button', { name: 'Book' }));
    expect(mockOpen.mock.calls).toMatchObject([[stack, { screen: route, params: { activity } }]]);
  });
});

test('the photo in its ring needs no list of levels', () => {
  editAccount({ point_details: {} as never });
  render(<ImgIntro photo={{ uri: 'https://example.test/sara.jpg' }} percentage={100} title="Sara" />);
  screen.getByText('Sara');
});

test('the classic ticket holds nothing that a phone draws otherwise', () => {
  const reservation: Reservation = { id: 1, tickets: [{ id: 1, name: 'Huda Nasser' }] };
  render(<TicketView reservation={reservation} refreshing={false} refresh={jest.fn()} close={jest.fn()} />);
  // The rendered tree may be null, one node or a list; all three become one flat list before the
  // search for faults.
  expect([screen.toJSON() ?? []].flat().flatMap((node) => nativeFaults(node))).toEqual([]);
});
