import { socialKit } from '@/platform/socialKit';
import { askForTrackingTransparency, Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Order } from '@/types/payment';

import { user } from '../user/state';
import { isNewer } from './state';

const about = ({ activity }: Order) => ({
  activity_id: activity.id,
  activity_name: activity.name,
  vendor_name: activity.location_name,
});

function logPurchase({ activity, total }: Order) {
  const currency = user.account.tenant.currency ?? '';
  const purchase = {
    fb_content_type: 'activity',
    fb_currency: currency,
    fb_num_items: 1,
    fb_content_id: activity.id,
    _valueToSum: total,
  };
  const failed = (error: unknown) => log('Purchase event error:', error);
  askForTrackingTransparency(() => {
    Api.fbTrackCustomEvents(purchase, 'fb_mobile_purchase').catch(failed);
    socialKit.logPurchase(total, currency, { param: 'value' }).catch(failed);
  }).catch(failed);
}

export const events = {
  posting(order: Order) {
    if (!isNewer()) void Segment.track('buyNowClickedInPayment', about(order));
  },

  cashbackWon(amount: number) {
    void Segment.track('gamePromoApplied', { promoName: 'gamePromo', amount });
  },

  paidOnPage(order: Order) {
    void Segment.track('paymentSuccessful', { ...about(order), amount: order.total });
    if (!isNewer()) logPurchase(order);
  },

  failedOnPage(order: Order) {
    void Segment.track('paymentFailed', about(order));
  },
};
