/*
 * Checks the home's name in events and the text form of logged values.
 */
import { eventLogBody, homeType } from './analytics';

// The lookup doesn't convert types, so the text "1" isn't the number 1.
test('only the numbers 1 to 3 name a home', () => {
  expect([1, 2, 3, 4, '1', null].map(homeType)).toEqual(['Original', 'Vertical', 'Horizontal', 'N/A', 'N/A', 'N/A']);
});

// Just null and undefined become empty text; 0 and false are kept, and an object is written as
// JSON.
test("the server's log holds every value as text, in order", () => {
  const body = eventLogBody('activityShared', 'phone-1', { id: 0, deal: false, vendor: null, activity: { id: 5 } });
  expect(body.clevertap_events_log.clevertap_events_params_logs_attributes).toEqual([
    { key: 'id', value: '0' },
    { key: 'deal', value: 'false' },
    { key: 'vendor', value: '' },
    { key: 'activity', value: '{"id":5}' },
  ]);
});
