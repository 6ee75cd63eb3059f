/*
 * Checks that a written offset leaves the clock time alone, while a UTC time moves on, from 12:00
 * to 16:00.
 */
import { slotsWithPlaces } from './supplier';

test.each(['2027-03-05T16:00:00', '2027-03-05T16:00:00+03:00', '2027-03-05 16:00 +0300', '2027-03-05T12:00:00Z'])(
  'a slot at %s is at four in the place of the activity',
  (StartDateTime) => {
    const [slot] = slotsWithPlaces({ TimeSlot: [{ TourTimeSlotId: 1, StartDateTime, Available: '2' }] }) ?? [];
    expect(slot?.timeSlot).toBe('16:00');
  },
);
