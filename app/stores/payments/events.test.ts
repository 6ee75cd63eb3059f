/*
 * Reports a payment on the older checkout twice, first without and then with a tenant currency,
 * and expects the social kit to log the second alone.
 */
import { asked, startApp, until } from '@test/stores';

import { UserStore } from '..';
import { events } from './events';
import { payments } from './state';

test('the social network hears of a purchase only where there is a currency', async () => {
  await startApp();
  payments.set({ generation: 'older' });
  for (const currency of [null, 'AED']) {
    UserStore.editAccount({ tenant: { ...UserStore.account.tenant, currency } });
    events.paidOnPage({ activity: { id: 601 }, total: 100 } as Parameters<typeof events.paidOnPage>[0]);
  }
  const purchases = () => asked('socialKit').filter(({ action }) => action === 'logPurchase');
  // The kit is called from a callback, so the first log is awaited.
  await until(() => purchases().length > 0);
  expect(purchases()).toMatchObject([{ currency: 'AED' }]);
});
