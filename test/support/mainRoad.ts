/*
 * Registers three tests that walk the whole app, up to a payment or a new account. Each begins
 * with `phone.start`, which renders the app for the given family and returns the backend, whose
 * `world` is checked later. The steps after it each wait for their own target, and a fault seen
 * during a wait fails the test at once. `phone` translates plain strings when the app runs right
 * to left, but takes a regular expression as it stands, so those here carry both languages.
 */
import { eventually, phone } from './phone';

const RIYADH = 2;
const PARK = /^(Starlight Fun Park|ملاهي ضوء النجوم)/;
/**
 * Anchored and case-sensitive, so it can't match the later button "Buy Now".
 */
const BUY = /^(Buy now|اشترِ الآن)$/;
/** A cold cache on a slow machine compiles every screen on the way. */
const TIME_LIMIT_MS = 600_000;

async function searchForThePark(query: string) {
  const search = /^(Search in Riyadh|ابحث في الرياض)$/;
  await phone.type(search, query);
  await phone.submit(search);
  // A tap takes the last enabled match on whatever is drawn, so the route has to change first.
  await phone.reaches('Search');
  await phone.tap(PARK);
}

async function orderTwoAdults() {
  // The ledger's expected 100 rests on exactly two adults.
  await phone.tap(/^(Increase: Adult|زيادة: بالغ)/);
  await phone.tap(/^(Increase: Adult|زيادة: بالغ)/);
}

async function payByNewCard() {
  await phone.type('Card Number', '4242424242424242');
  await phone.type('Expiry Date', '1245');
  await phone.type('CVV', '100');
  await phone.tap('Pay Now');
  // `sendPage` waits for the web view by itself, so nothing needs checking between the tap and the
  // form.
  await phone.sendPage('decision=approve');
  await phone.reaches('ReservationSuccess');
}

/** The same tests for each direction. They are two files, because a run of the app never changes its direction. */
export function testMainRoad(query: string) {
  test(
    'a guest pays through the older checkout',
    async () => {
      const { world } = await phone.start({ city: RIYADH, account: { is_guest: true } });
      await searchForThePark(query);

      await phone.tap(BUY);
      await orderTwoAdults();
      await phone.type('Name', 'Huda Nasser');
      await phone.type(/^(E-?mail|البريد)/i, 'huda@example.test');
      await phone.type('Your phone number', '+966512345678');
      await phone.tap('Buy Now');
      await phone.reaches('PackageCheckout');
      await payByNewCard();
      // `toMatchObject` also compares the length of an array, so a second charge would fail here.
      expect(world.ledger).toMatchObject([{ source: 'card', amount: 100 }]);
    },
    TIME_LIMIT_MS,
  );

  test(
    'a new family signs up',
    async () => {
      const { world } = await phone.start({ city: RIYADH });
      await phone.tap('Profile', 'tab');
      await phone.tap(/Create an account|أنشئ حسابًا/);
      await phone.type('Name', 'Huda Ali');
      await phone.type('Email address', 'huda@example.test');
      await phone.type('Password', 'secret12');
      await phone.type('Retype password', 'secret12');
      await phone.type('Phone number', '+966512345678');
      await phone.tap('Nationality');
      await phone.type('Search country...', 'Jord');
      await phone.tap(/Jordan|الأردن/);
      await phone.tap('Register');
      // Retried, because the tap returns before the server has stored anything; until then the
      // last user is another one or none.
      await eventually(() => expect(world.users.at(-1)).toMatchObject({ name: 'Huda Ali', nationality: 'JO' }));
      await phone.reaches('Home');
    },
    TIME_LIMIT_MS,
  );

  test(
    'a member logs in, pays, finds the ticket and logs out',
    async () => {
      const { world } = await phone.start({ city: RIYADH });
      await searchForThePark(query);

      await phone.tap(BUY);
      await phone.tap(/^(Already have an account\?|لديك حساب؟)/);
      await phone.type('User Email', 'sara@example.test');
      await phone.type('Password', 'family123');
      await phone.tap('Log in');
      await phone.reaches('Activity');

      // The first press led to the log-in instead of an order, so the button is pressed again.
      await phone.tap(BUY);
      await orderTwoAdults();
      await phone.tap('Buy Now');
      await phone.reaches('NewPayment');
      await phone.tap('Credit Card', 'radio');
      await payByNewCard();
      expect(world.ledger).toMatchObject([{ source: 'card', amount: 100 }]);

      await phone.tap('View ticket');
      await phone.reaches('Bookings');
      await phone.sees(PARK);

      await phone.tap('Profile', 'tab');
      await phone.tap('Log out');
      await phone.answerAlert('Ok');
      await phone.reaches('CitySettings');
    },
    TIME_LIMIT_MS,
  );
}
