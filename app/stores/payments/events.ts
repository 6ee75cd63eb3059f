/*
 * Reports the steps of a payment to the analytics services without holding the payment up: calls
 * are fired and not awaited. `events` takes the store's handed order and holds some reports back
 * on the newer checkout, while `ownEvents` takes a bare activity and never looks at the store.
 * Purchases for the social network leave from within the callback of the tracking question.
 */
import { socialKit } from '@/platform/socialKit';
import { customPurchaseOf } from '@/rules/activity/contentView';
import { askForTrackingTransparency, Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Activity } from '@/types/activity';
import type { HandedOrder } from '@/types/payment';

import { user } from '../user/state';
import { isNewer } from './state';

const about = ({ activity }: Pick<HandedOrder, 'activity'>) => ({
  activity_id: activity.id,
  activity_name: activity.name,
  vendor_name: activity.location_name,
});

const failed = (error: unknown) => log('Purchase event error:', error);

function logPurchase({ activity, total }: HandedOrder) {
  const { currency } = user.account.tenant;
  // Without one, Android's kit would end the app.
  if (!currency) return;
  const purchase = {
    fb_content_type: 'activity',
    fb_currency: currency,
    fb_num_items: 1,
    fb_content_id: activity.id,
    _valueToSum: total,
  };
  // Each call has its own catch, so a rejection of one doesn't stop the other; the outer catch is
  // for the question itself.
  askForTrackingTransparency(() => {
    Api.fbTrackCustomEvents(purchase, 'fb_mobile_purchase').catch(failed);
    socialKit.logPurchase(total, currency, { param: 'value' }).catch(failed);
  }).catch(failed);
}

export const events = {
  posting(order: HandedOrder) {
    if (!isNewer()) void Segment.track('buyNowClickedInPayment', about(order));
  },

  cashbackWon(amount: number) {
    void Segment.track('gamePromoApplied', { promoName: 'gamePromo', amount });
  },

  paidOnPage(order: HandedOrder) {
    void Segment.track('paymentSuccessful', { ...about(order), amount: order.total });
    // Segment has heard of the success on both checkouts by now; the social network hears of it
    // only on the older one, and there only with a currency.
    if (!isNewer()) logPurchase(order);
  },

  failedOnPage(order: HandedOrder) {
    void Segment.track('paymentFailed', about(order));
  },
};

/** Of the screens that pay by themselves. */
export const ownEvents = {
  pressed: (activity: Activity) => void Segment.track('buyNowClickedInPayment', about({ activity })),

  paid: (activity: Activity, amount: number | string) =>
    void Segment.track('paymentSuccessful', { ...about({ activity }), amount }),

  declined: (activity: Activity) => void Segment.track('paymentFailed', about({ activity })),

  /** For the social network, if tracking is allowed. */
  purchased(activity: Activity, amount: number) {
    askForTrackingTransparency(() => {
      Api.fbTrackCustomEvents(customPurchaseOf(activity, amount), 'fb_mobile_purchase').catch(failed);
    }).catch(failed);
  },
};
