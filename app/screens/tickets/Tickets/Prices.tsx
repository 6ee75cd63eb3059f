/*
 * Shows what a ticket order costs, reading the cart, the points and the bill from the visit so
 * that it redraws as they change. An order that costs nothing shows at most the loyalty block.
 */
import { observer } from 'mobx-react-lite';

import { DeliveryChoice, LoyaltyBlock, OrderSection, PriceLines, TotalRow, WalletRow } from '@/components';
import { t } from '@/i18n';
import type { TicketsVisit } from '@/stores';

export const Prices = observer(function Prices({ visit }: { visit: TicketsVisit }) {
  const { cart } = visit.order;
  const { points } = visit.purchase;
  const { total, offersWallet, fromWallet } = visit.bill;
  // Free tickets may still cost their delivery, and redeemed points stay in sight when the order is emptied.
  const costsSomething = cart.grandTotalWithoutDiscount > 0 || (cart.hasTicket && total > 0);
  // With a grand total of 0, a cart with a ticket and a `total` of 20 goes on to show its prices,
  // while one with a `total` of 0 stops here.
  if (!costsSomething) return points.redemption && <LoyaltyBlock points={points} />;

  return (
    <>
      <OrderSection title={t('reservation.prices')}>
        <PriceLines cart={cart} />
        <DeliveryChoice cart={cart} />
      </OrderSection>
      <LoyaltyBlock points={points} />
      <OrderSection>
        {offersWallet && (
          <WalletRow
            checked={cart.useWallet}
            amount={fromWallet}
            onPress={() => cart.set({ useWallet: !cart.useWallet })}
          />
        )}
        <TotalRow total={total} />
      </OrderSection>
    </>
  );
});
