/*
 * Follows one visitor from a guest booking to a full account. The phone drives the screens, while
 * the backend's ledger and users show what was really stored. The steps build on each other: the
 * ticket that the guest pays for is the one that the member must find after a restart.
 */
import { expect, test } from '../support/journey';
import { confirmedCards, openNewestTickets } from '../support/steps/bookings';
import { decideOnPage, expectSuccess, ledgerOf, payNow, typeCard } from '../support/steps/checkout';
import { addTickets, buyNow, expectCheckout, fillContact } from '../support/steps/tickets';

test('a visitor books as a guest, finds the ticket, and becomes a member who keeps it', async ({
  phone,
  page,
  backend,
}) => {
  const activity = backend.world.catalogue.activities.find(({ id }) => id === 601)?.name.en ?? '';
  const banner = phone.button(/Register now and start enjoying amazing benefits/);
  await phone.start({ city: 2 });
  await phone.button(activity).first().click();
  await phone.button('Buy now').click();
  // The first "Buy now" raises the question of an account. Going on as a guest returns to the
  // activity, so the button is pressed a second time.
  await phone.button('Continue As Guest').click();
  await phone.button('Buy now').click();
  await addTickets(phone, 'Adult', 2);
  await fillContact(phone);
  await buyNow(phone);

  await expectCheckout(phone, 'PackageCheckout');
  await expect(page.getByRole('checkbox', { name: 'Pay With Tavo Wallet' })).toHaveCount(0);
  await phone.shot('guest-checkout');
  await typeCard(page);
  await payNow(phone);
  await decideOnPage(page);
  await expectSuccess(phone);
  await phone.shot('guest-success');
  expect(ledgerOf(backend)).toEqual({ card: 100 });

  await phone.button('View ticket').click();
  await expect(confirmedCards(page)).toContainText('100 SAR');
  await phone.shot('guest-tickets');
  await phone.tab('Home').click();
  await phone.shot('guest-home');
  await banner.click();
  await phone.field('Password').fill('secret12');
  await phone.field('Retype password').fill('secret12');
  await phone.button('Continue').click();
  await expect.poll(phone.route).not.toBe('GuestRegisteration');
  await expect(banner).toHaveCount(0);

  // A restart makes the app rely on what it kept, so the new account has to outlast the session
  // that created it.
  await phone.restart();
  await phone.tab('My Tickets').click();
  await openNewestTickets(page, phone);
  const member = backend.world.users.at(-1);
  expect(member).toMatchObject({ email: 'huda@example.test', is_guest: false });
  // The payment was made as a guest, yet it must carry the member's id: registering changes the
  // same user and does not add a second one.
  expect(backend.world.ledger).toMatchObject([{ userId: member?.id }]);
});
