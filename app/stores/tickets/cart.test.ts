/*
 * Drives carts from the outside: a test builds one for an activity, changes counts, days and
 * slots, then reads the sums and choices that follow. Replies come from a scripted back-end, where
 * a route can be made to fail, come late or return edited data, and where the requests sent can be
 * read back. The day belongs to the date picker and not to the cart, so tests about dates call
 * `chooseDay` before building one; a later change clears the choice. Where a late answer must have
 * no effect, the test lets it through and then pauses, so that a wrong write would have time to
 * show.
 */
import { cartOf, chooseDay, newCart, optionOf, platformSlot, supplierSlot } from '@test/cart';
import { backend, gate, pause, startApp, until } from '@test/stores';
import { autorun } from 'mobx';

import { hasLostTimes, lacksFreeSlot } from '@/rules/booking/options';
import type { Activity } from '@/types/activity';

import { askForBalance } from '../user/balance';

const DAY = '2027-03-05';
const SAFARI = 'Evening safari';

// The counts of requests below hold only because a test starts with none recorded.
beforeEach(() => startApp({ member: true }));

test('sums have no floating tails and never go below zero', async () => {
  const cart = await cartOf(601, 'tavo');
  cart.setCount(optionOf(cart, 'Short visit'), 'adults', 3);
  expect(cart.grandTotal).toBe(99.3);

  askForBalance()(30);
  // The discount of 10 takes a tenth: 99.3 − 9.93 = 89.37, and the wallet's 30 leaves 59.37.
  cart.set({ useWallet: true, discount: { discount: 10 } });
  expect([cart.amountFromWallet, cart.grandTotal]).toEqual([30, 59.37]);

  // The wallet's part must be checked too. If the discount weren't held to the sum, 99.3 − 120
  // would give −20.7, `Math.min` would take that as the wallet's part, and the grand total would
  // still come out as 0.
  cart.set({ discount: { discount: 120, absolute: true } });
  expect([cart.amountFromWallet, cart.grandTotal]).toEqual([0, 0]);
});

test('a changed count redraws neither the list nor another row', async () => {
  const cart = await cartOf(501, 'tavo');
  const other = optionOf(cart, 'Family pass');
  // `autorun` draws once at the start, so a single call in the end means that `preselect` touched
  // nothing read here. That holds as long as `setCount` changes the option itself and leaves the
  // `ticketOptions` array alone.
  const draw = jest.fn(() => [cart.visibleOptions, cart.activity, other.adults, other.visible]);
  const stop = autorun(draw);
  cart.preselect('701');
  stop();
  expect([cart.totalAdults, draw.mock.calls.length]).toEqual([1, 1]);
});

test.each([
  ['the activity', 'GET /activities/503', { status: 500 }],
  ['the platform', 'GET /activities/90503', { status: 500 }],
  ['an empty reply', 'GET /activities/503', { body: 'null' }],
])('loading fails with false over %s', async (_, route, script) => {
  backend.script(route, script);
  const cart = newCart('booking_platform');
  // The rejection is the bare value false and not an Error, so callers can't read a reason from
  // it. The options stay empty because they are written only after everything has loaded.
  await expect(cart.setActivity({ id: 503, bookingplatform_id: 90503 })).rejects.toBe(false);
  expect(cart.ticketOptions).toEqual([]);
});

describe('on the booking platform', () => {
  test.each(['/activities/503', '/activities/90503'])(
    'the options appear once and in order when %s is late',
    async (route) => {
      backend.script(route, { delay: 60 });
      const cart = newCart('booking_platform');
      await cart.setActivity({ id: 503, bookingplatform_id: 90503 });
      expect(cart.ticketOptions.map(({ name }) => name)).toEqual([
        'Entry',
        'Duo (2 Entry)',
        'Locker',
        'Little sibling',
        'Socks',
      ]);
      // What is always added already costs 3, yet it counts neither as a person nor as a ticket.
      expect(cart).toMatchObject({ adultTotal: 3, totalAdults: 0, hasTicket: false, missingChoice: 'date' });
    },
  );

  // Lowering the entries locks the sibling row, and `setCount` empties it in the same action. With
  // the 3 that is always added, 41 is 3 + 2 × 15 + 8 and 18 is 3 + 15; a sibling left in place
  // would make it 26.
  test('an option that is locked again is no longer charged', async () => {
    const cart = await cartOf(503, 'booking_platform');
    const [entry, sibling] = [optionOf(cart, 'Entry'), optionOf(cart, 'Little sibling')];
    cart.setCount(entry, 'adults', 2);
    cart.setCount(sibling, 'adults', 1);
    expect([sibling.visible, cart.adultTotal]).toEqual([true, 41]);

    cart.setCount(entry, 'adults', 1);
    expect([sibling.visible, cart.adultTotal]).toEqual([false, 18]);
  });

  test('a slot holds no more than its free places, and another day clears it', async () => {
    chooseDay(DAY);
    const cart = await cartOf(503, 'booking_platform');
    await until(() => !cart.loadingSlots);
    const duo = optionOf(cart, 'Duo');
    // Without a slot there is no limit yet, so three are accepted here and the slot is refused
    // instead. Further down the slot comes first, and the count is put back to 2.
    cart.setCount(duo, 'adults', 3);
    expect(cart.selectPlatformSlot(platformSlot(cart, '14:00'))).toBe(false);
    expect(cart.missingChoice).toBe('time');

    cart.setCount(duo, 'adults', 2);
    cart.selectPlatformSlot(platformSlot(cart, '14:00'));
    expect([cart.setCount(duo, 'adults', 3), duo.adults, cart.missingChoice]).toEqual([false, 2, null]);

    const late = gate();
    backend.script('/availabilities', { delay: late.closed });
    chooseDay('2027-03-06');
    // Read without waiting: the old slot and list must go in the same step as the day, before the
    // new answer exists.
    expect([cart.selectedTime, cart.activity?.timeslots]).toEqual([null, []]);
    // Taking the day away sends no new question, so the held answer has to be dropped explicitly;
    // otherwise it would fill in slots for a day that is no longer chosen.
    chooseDay(null);
    late.open();
    await pause(100);
    expect([cart.loadingSlots, cart.activity?.timeslots]).toEqual([false, []]);
  });

  test('the chosen day is asked for, also by a platform that counts days in UTC', async () => {
    chooseDay(DAY);
    const cart = await cartOf(503, 'booking_platform');
    await until(() => cart.activity?.timeslots?.length);
    // The cart sends noon. At four hours ahead of UTC, midnight on 5 March is 20:00 on the 4th,
    // while noon is 08:00 on the 5th. If no request was sent, the empty date makes `toISOString`
    // throw, so the test can't pass by accident.
    const { date = '' } = backend.requests('/availabilities')[0]?.query ?? {};
    expect([date.slice(0, 10), new Date(date).toISOString().slice(0, 10)]).toEqual([DAY, DAY]);
  });

  test('the next screen’s cart builds the same body from the hand-over', async () => {
    chooseDay(DAY);
    const cart = await cartOf(503, 'booking_platform');
    await until(() => !cart.loadingSlots);
    cart.setCount(optionOf(cart, 'Entry'), 'adults', 2);
    cart.selectPlatformSlot(platformSlot(cart, '10:00'));

    const next = newCart('booking_platform');
    // The hand-over carries no day; both carts read it through their `SharedChoice`.
    next.takeOver(cart.handOver());
    expect(next.getReservationForPaymentTerminalNew()).toEqual(cart.getReservationForPaymentTerminalNew());
  });
});

describe('at the ticket supplier', () => {
  async function safari(confirmsSlots: boolean) {
    chooseDay(DAY);
    const cart = await cartOf(502, 'rayna', confirmsSlots);
    const option = optionOf(cart, SAFARI);
    const count = (adults: number) => {
      cart.setCount(option, 'adults', adults);
      // With confirmed slots, `checkingTimes` covers the list and the check of each slot, as both
      // happen within one question. On the older screens it covers the list only.
      return until(() => !option.checkingTimes);
    };
    await count(2);
    return { cart, option, count, times: () => option.availableTimes.map((slot) => slot.timeSlot) };
  }

  test('a slot counts only while it is confirmed for the present counts', async () => {
    const { cart, count, times } = await safari(true);
    expect(times()).toEqual(['10:00 AM', '04:00 PM', '06:30 PM']);
    // One list, then one check for each of four slots, of which three are confirmed.
    expect([backend.requests('/timeslot').length, backend.requests('/availability').length]).toEqual([1, 4]);
    cart.selectSupplierSlot(optionOf(cart, SAFARI), supplierSlot(cart, SAFARI, '06:30 PM'));

    // Not awaited at first, to catch the time in between: the chosen slot is kept, but it doesn't
    // count until it is confirmed for one person. With three, 06:30 PM is no longer confirmed and
    // the choice is cleared.
    const fewer = count(1);
    expect(cart.missingChoice).toBe('time');
    await fewer;
    expect(cart.missingChoice).toBeNull();

    await count(3);
    expect([times(), cart.missingChoice]).toEqual([['10:00 AM', '04:00 PM'], 'time']);
  });

  /** Only the supplier knows that the safari is sold by time. */
  function unmarkedSafari(confirmsSlots: boolean) {
    chooseDay(DAY);
    backend.script('GET /activities/502', {
      edit: (activity: Activity) => ({
        ...activity,
        tour_items: activity.tour_items?.map((item) => ({ ...item, is_time_slot: false })),
      }),
    });
    return cartOf(502, 'rayna', confirmsSlots);
  }

  test('an order waits for the slots also where only the supplier knows of any, and needs one when all are refused', async () => {
    const cart = await unmarkedSafari(true);
    const option = optionOf(cart, SAFARI);
    // Too many for any slot. The list did name slots, and `slotsListed` remembers that after all
    // are refused; an empty offer alone would look like an option without times.
    cart.setCount(option, 'adults', 500);
    expect(cart.missingChoice).toBe('time');
    await until(() => !option.checkingTimes);
    expect([cart.missingChoice, lacksFreeSlot(option)]).toEqual(['time', true]);
  });

  test.each([
    ['only full slots', [{ TourTimeSlotId: 1, Available: '0', StartDateTime: `${DAY}T10:00:00` }], false],
    ['no slots', [], true],
  ])('on the older screens such an option needs a time only if slots are listed: %s', async (_, TimeSlot, valid) => {
    const cart = await unmarkedSafari(false);
    const option = optionOf(cart, SAFARI);
    backend.script('/timeslot', { body: JSON.stringify({ TimeSlot }) });
    cart.setCount(option, 'adults', 1);
    expect(cart.awaitsSupplier).toBe(true);
    await until(() => !option.checkingTimes);
    expect([cart.awaitsSupplier, cart.validTime, lacksFreeSlot(option)]).toEqual([false, valid, !valid]);
  });

  describe('a lost list of slots is no list without slots', () => {
    const lost = [{ status: 503 }, { drop: 'before' } as const, { body: '<html>Maintenance</html>' }];
    // A 404 is the supplier's refusal and so an answer, meaning no slots. The other three leave
    // the question open: a server error, a broken connection and a page that can't be read.
    const answers = [...lost.map((script) => [script, true] as const), [{ status: 404 }, false] as const];

    test.each(answers)('on the newer screen: %j', async (script, isLost) => {
      const { cart, option, count } = await safari(true);
      backend.script('/timeslot', script);
      await count(1);
      expect([hasLostTimes(option), lacksFreeSlot(option), cart.missingChoice]).toEqual([isLost, !isLost, 'time']);
      cart.loadSupplierSlots(option);
      await until(() => option.availableTimes.length === 3);
    });

    test.each([
      ['nobody has named slots', true, false],
      ['nobody has named slots', false, false],
      ['another day had slots', true, true],
      ['another day had slots', false, true],
    ])(
      'a second loss lets the order go on only if nobody has ever named slots: %s, newer %s',
      async (_, newer, named) => {
        const cart = await unmarkedSafari(newer);
        const option = optionOf(cart, SAFARI);
        if (named) {
          cart.setCount(option, 'adults', 1);
          await until(() => option.availableTimes.length > 0);
          // The new day sets the count back to 0. On the older screens that lets the next count
          // ask for slots again, since they load when the number of chosen options changes.
          chooseDay('2027-03-06');
        }
        const isHeld = () => (newer ? cart.missingChoice === 'time' : cart.awaitsSupplier);
        backend.script('/timeslot', { status: 503, times: 2 });
        cart.setCount(option, 'adults', 1);
        // The first loss holds the order in every row. After the second, it stays held only where
        // slots were named before, even though that was for another day.
        for (const held of [true, named]) {
          await until(() => !option.checkingTimes);
          expect([isHeld(), hasLostTimes(option)]).toEqual([held, held]);
          if (option.timesLost === 1) cart.loadSupplierSlots(option);
        }
      },
    );

    test('nor is one whose slots could not be confirmed', async () => {
      const { option, count } = await safari(true);
      // All four checks must fail: a single confirmed slot would be offered, and the lost answers
      // would go unreported.
      backend.script('/Tour/availability', { status: 503, times: 4 });
      await count(1);
      expect([hasLostTimes(option), lacksFreeSlot(option)]).toEqual([true, false]);
    });
  });

  test("a server option's own time, date and availability aren't the family's choice", async () => {
    const own = { time: '09:00', date: '2020-01-01', available: true, adults: 4 };
    backend.script('GET /activities/502', {
      edit: (activity: Activity) => {
        Object.assign(activity.tour_items?.[0]?.price_groups?.[0]?.time_options?.[0] ?? {}, own);
        return activity;
      },
    });
    const cart = await cartOf(502, 'rayna');
    // `freshChoice` is spread over the server's option, so it wins over fields of the same name.
    // The date is null because this test chooses no day.
    expect(cart.ticketOptions[0]).toMatchObject({ time: null, date: null, available: null, adults: 0 });
  });

  test('a late answer for an earlier count is dropped, but not one for another option', async () => {
    const { cart, option, count, times } = await safari(true);
    const dinner = optionOf(cart, 'Safari with dinner');
    const late = gate();
    backend.script('/timeslot', { delay: late.closed, times: 2 });
    cart.setCount(dinner, 'adults', 1);
    cart.setCount(option, 'adults', 1);
    // Both held questions must have arrived before the next count, or that one would be held in
    // place of one of them. The third request is the one `safari` made.
    await until(() => backend.requests('/timeslot').length === 3);
    await count(25);
    late.open();
    await until(() => dinner.availableTimes.length === 3);
    await pause(100);
    expect(times()).toEqual(['10:00 AM']);
  });

  test('the older screens ask about the chosen slot, and again when the count changes', async () => {
    const { cart, option, count, times } = await safari(false);
    expect([times(), cart.allTicketOptionsValid]).toEqual([['10:00', '16:00', '18:30'], false]);
    cart.selectSupplierSlot(option, supplierSlot(cart, SAFARI, '18:30'));
    await until(() => cart.allTicketOptionsValid && cart.validTime);

    await count(3);
    // `count` doesn't wait for this: a new count of an option already chosen leaves the list alone
    // and only asks about the chosen slot again.
    await until(() => !cart.allOptionsAvailable);
    expect(cart.allTicketOptionsValid).toBe(false);
  });

  test('nobody is asked about times for another activity’s day', async () => {
    chooseDay(DAY);
    backend.script('GET /activities/502', {
      edit: (activity: Activity) => {
        for (const { price_groups } of activity.tour_items ?? [])
          for (const group of price_groups ?? []) group.reservation_date_required = false;
        return activity;
      },
    });
    const cart = await cartOf(502, 'rayna', false);
    cart.setCount(optionOf(cart, SAFARI), 'adults', 1);
    // The day is still set, so only `needsDate` keeps the question from being sent.
    await pause(50);
    expect([cart.needsDate, backend.requests('/timeslot')]).toEqual([false, []]);
  });

  test('on the older screens a chosen slot that has filled up meanwhile is no choice', async () => {
    const { cart, option, times } = await safari(false);
    cart.selectSupplierSlot(option, supplierSlot(cart, SAFARI, '18:30'));
    await until(() => option.available);
    backend.world.partners.taken[`502 ${DAY} 9004`] = 2;
    // Choosing a second option reloads the lists of all chosen ones, which is how the safari
    // learns that its slot is gone.
    cart.setCount(optionOf(cart, 'Safari with dinner'), 'adults', 1);
    await until(() => !option.checkingTimes);
    expect([times(), option.time, cart.validTime]).toEqual([['10:00', '16:00'], null, false]);
  });

  test('another day clears the choice, until the cart is destroyed', async () => {
    const { cart, option, count } = await safari(true);
    cart.selectSupplierSlot(option, supplierSlot(cart, SAFARI, '04:00 PM'));
    chooseDay('2027-03-06');
    expect(option).toMatchObject({ adults: 0, time: null, tourTimeSlotId: null, availableTimes: [] });
    // A new day also asks about options nobody has chosen, so that an unavailable one is known
    // beforehand.
    await until(() => optionOf(cart, 'Private car').available === false);

    await count(1);
    // `destroy` stops watching the day, so going back to the first one no longer empties the
    // count.
    cart.destroy();
    chooseDay(DAY);
    expect(option.adults).toBe(1);
  });
});
