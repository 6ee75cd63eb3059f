import dayjs from 'dayjs';

import { freePlatformSlots } from '@/rules/booking/platform';
import { bookingOf } from '@/rules/payment/lookUp';

import '.';

/** The phones' engine reads no time with a blank before its zone, unless it begins with a weekday. */
const isRefused = (value: unknown) => typeof value === 'string' && /^\d.* (UTC|[+-]\d\d:?\d\d)$/.test(value.trim());

class PhoneDate extends Date {
  constructor(...args: unknown[]) {
    // A refused string turns into NaN, which gives an invalid date just as the phones do.
    super(...((args.some(isRefused) ? [NaN] : args) as []));
  }

  static override parse = (text: string) => new PhoneDate(text).getTime();
}

beforeAll(() => void (globalThis.Date = PhoneDate as DateConstructor));

// Three spellings of one moment: 14:00:30 at +4 hours is 10:00:30 UTC.
test.each(['2030-03-05 10:00:30 UTC', '2030-03-05 14:00:30 +0400', '2030-03-05 14:00:30 +04:00'])(
  'phones read %s',
  (time) => {
    expect(dayjs(time).valueOf()).toBe(Date.UTC(2030, 2, 5, 10, 0, 30));

    const slot = { id: 1, start_time: time, capacity: 1, taken: 0 };
    expect(freePlatformSlots([slot])).toMatchObject([{ time: '10:00' }]);

    const order = { activityId: 601, day: null, persons: 1, price: 100, isBundle: false };
    const booking = { id: 7, status: 'confirmed', activity: { id: 601 }, persons: 1, price: 100, created_at: time };
    const search = { order, isConfirmedLater: true, known: [], age: { least: 0, most: 0 } };
    const serverDate = 'Tue, 05 Mar 2030 10:00:30 GMT';
    expect(bookingOf({ past_reservations: [booking] }, { ...search, serverDate }).verdict).toBe('paid');
  },
);

// These three pass `isRefused`: one begins with a weekday, one has no blank, one is a number.
test.each(['Tue, 05 Mar 2030 10:00:30 UTC', '2030-03-05T10:00:30.000Z', Date.UTC(2030, 2, 5, 10, 0, 30)])(
  'and %s as before',
  (time) => expect(dayjs(time).toISOString()).toBe('2030-03-05T10:00:30.000Z'),
);
