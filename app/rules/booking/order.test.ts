/*
 * Checks which problem an order reports first, and how strict each contact form is with each kind
 * of buyer. The cases for `orderProblem` start from one order without problems and override a few
 * facts, so the expected answer comes from those facts alone. `contactProblem` is also called
 * directly, because `orderProblem` only uses the form of the newer ticket screen.
 */
import { contactProblem, orderProblem, type OrderFacts, type OrderProblem } from './order';

/**
 * The phone "12" is enough for a member, where it need only be filled, and fails for a guest.
 */
const contact = { name: 'Sara', email: 'sara@example.test', phone: '12' };
const nobody = { name: '', email: '', phone: '' };
const sound: OrderFacts = {
  buyer: 'member',
  contact,
  hasTicket: true,
  ticketsTotal: 50,
  lacksTerms: false,
  missingChoice: null,
  beforeFee: 50,
};

// Several rows break more than one rule at once to fix the order of the tests: contact, ticket,
// terms, date or time, total. Free tickets with a delivery of 15 still fail as "ticket", since
// `ticketsTotal` is tested before `beforeFee`.
test.each<[string, Partial<OrderFacts>, OrderProblem | null]>([
  ["a member's phone may be anything", {}, null],
  ["a guest's must be a number", { buyer: 'guest' }, 'phone'],
  ['the name comes first', { contact: nobody, hasTicket: false }, 'name'],
  ['then the address', { contact: { ...nobody, name: 'Sara', email: 'sara@home' } }, 'email'],
  ["a new guest's details are the server's to test", { buyer: 'newGuest', contact: nobody }, null],
  ['but not the terms', { buyer: 'newGuest', lacksTerms: true, missingChoice: 'time' }, 'terms'],
  ['nor the time', { buyer: 'newGuest', missingChoice: 'time' }, 'time'],
  ['mandatory socks are no ticket', { hasTicket: false, ticketsTotal: 3, lacksTerms: true }, 'ticket'],
  ['nor are free tickets with a delivery', { ticketsTotal: 0, beforeFee: 15 }, 'ticket'],
  ['a code that takes off everything leaves nothing to pay', { beforeFee: 0 }, 'total'],
])('%s', (_, facts, problem) => {
  // The spread is shallow: a row that changes the contact has to give all of it.
  expect(orderProblem({ ...sound, ...facts })).toBe(problem);
});

// Brackets, spaces and dashes don't count against a number, but one digit fewer does: 0501234567
// passes and 050123456 doesn't.
test.each([
  ['+971501234567', true],
  ['966512345678', true],
  ['(050) 123-4567', true],
  ['050123456', false],
  ['+201012345678', false],
])("%s is a guest's phone: %s", (phone, valid) => {
  expect(orderProblem({ ...sound, buyer: 'guest', contact: { ...contact, phone } })).toBe(valid ? null : 'phone');
});

// A new guest is tested here like a guest, as the exemption lies in `orderProblem`. The address
// with a plus tells the loose email test from the strict one, and "1234" against "12345" marks the
// shortest phone that packages and bundles take.
test.each([
  ['tickets', 'member', { phone: '+201012345678' }, null],
  ['tickets', 'newGuest', { phone: '+201012345678' }, 'phone'],
  ['tickets', 'member', { email: 'sara+kids@example.test' }, null],
  ['tickets', 'guest', { email: 'sara+kids@example.test' }, 'email'],
  ['package', 'guest', { email: 'sara+kids@example.test', phone: '12345' }, null],
  ['package', 'member', { phone: '1234' }, 'phone'],
  ['bundle', 'guest', { email: 'sara+kids@example.test', phone: '12345' }, 'email'],
  ['bundle', 'member', { email: 'sara+kids@example.test', phone: '12345' }, null],
] as const)('on the %s form a %s with %j lacks: %s', (form, buyer, details, problem) => {
  expect(contactProblem(form, buyer, { ...contact, ...details })).toBe(problem);
});
