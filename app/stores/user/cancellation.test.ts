/*
 * Checks that a partner is asked just once per booking, while the deletion of the record can be
 * repeated.
 */
import { asked, backend, startApp } from '@test/stores';

import { UserStore } from '..';

const PARTNER = /cancel$/;
const DELETION = 'DELETE /reservations/9';

test('neither a second press nor a later try asks a partner that has agreed', async () => {
  const table = { id: 9, partner: 'reserve_out', visit_id: 7001 };
  await startApp({ member: true });
  UserStore.set({ reservations: [table] });
  backend.script(PARTNER, { body: { success: true } });
  backend.script(DELETION, { status: 500 });
  // The second call finds id 9 under way and returns at once, so the failed deletion raises one
  // alert, not two.
  await Promise.all([UserStore.cancelBooking(table), UserStore.cancelBooking(table)]);
  expect([UserStore.reservations, asked('alert').length]).toEqual([[table], 1]);

  backend.script(DELETION, { body: '' });
  await UserStore.cancelBooking(table);
  expect(UserStore.reservations).toEqual([]);
  expect([PARTNER, DELETION].map((route) => backend.requests(route).length)).toEqual([1, 2]);
});
