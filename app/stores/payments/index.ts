import { when } from 'mobx';

import { log } from '@/services/log';

import { createStore } from '../support/state';
import { user } from '../user/state';
import { cards } from './cards';
import { checkout } from './checkout';
import { restore } from './kept';
import { loyalty } from './loyalty';
import { outcome } from './outcome';
import { participants } from './participants';
import { paying } from './paying';
import { letGo } from './standing';
import { payments } from './state';

export { tellOpener, watchPaymentPage } from './paymentPage';
export type { Points } from './Points';
export { Purchase } from './Purchase';
export type { CheckoutNavigation } from './state';

/**
 * Everything below the two checkout screens. The ticket screen calls `handOver`, the checkout `attach`; from then on
 * the screen shows this state and hands on taps, and the store posts, alerts and says where to go.
 */
export const NewPaymentsStore = createStore(payments, checkout, cards, loyalty, participants, paying, outcome, {
  /** Takes up what an earlier run left open, without a word. Answers the function that stops it. */
  init: () =>
    when(
      () => user.firstTime !== null,
      () =>
        void restore()
          .then((standing) => standing.forEach(letGo))
          .catch((error) => log('Payments note error:', error)),
    ),
});
