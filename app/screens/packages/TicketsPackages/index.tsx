/*
 * Runs the ordering screen of a bundle, where one BundleSteps store holds an order per step and
 * says which is current. The body shows that order's load state until it is ready, then its day,
 * options and prices, while the footer's buttons move between steps. The address form sits outside
 * the scroller and continues into the store's makeReservation.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  BuyRow,
  DayAndTime,
  DeliveryChoice,
  Footer,
  NewHeader,
  OrderActivity,
  OrderAddress,
  orderLook as look,
  OrderOptions,
  OrderSection,
  Page,
  PriceLines,
  Scroller,
  StatusView,
  Text,
  TotalRow,
  useUpdateGate,
} from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { BundleSteps, type Order } from '@/stores';
import type { RouteParams } from '@/types/routes';

import { StepButtons } from './StepButtons';

const Prices = observer(function Prices({ order }: { order: Order }) {
  const { cart } = order;
  // The test uses the total before discount, so an order discounted down to nothing still shows
  // its prices. With nothing chosen the section stays away.
  if (cart.grandTotalWithoutDiscount <= 0) return null;
  return (
    <OrderSection>
      <DeliveryChoice cart={cart} />
      <TotalRow total={order.getTotal()} />
      <Text role="heading" style={look.title}>
        {t('reservation.prices')}
      </Text>
      <PriceLines cart={cart} />
    </OrderSection>
  );
});

const Steps = observer(function Steps({ bundle }: { bundle: RouteParams['TicketsPackages'] }) {
  const nav = useNav();
  const [steps] = useState(() => new BundleSteps(bundle, nav));
  // A layout effect runs before the screen is painted, and whatever open() returns becomes its
  // cleanup.
  useLayoutEffect(() => steps.open(), [steps]);

  const { order, state } = steps;
  useUpdateGate(order.cart.type);

  // While the steps are moving, the footer takes no touches, so a second tap can't start another
  // move.
  const footer = (
    <Footer style={state.isMoving && styles.resting}>
      <BuyRow chatIn="chatOnPackages">
        <StepButtons steps={steps} />
      </BuyRow>
    </Footer>
  );
  // Keying the scroller by step index remounts it on a move, so the next step starts at the top
  // and not at the former scroll position.
  return (
    <Page header={<NewHeader ticketsStoreArr={steps.orders} />} footer={footer}>
      <Scroller key={steps.index} contentContainerStyle={styles.content}>
        <OrderSection title={t('tickets.details')} />
        <OrderActivity order={order} />
        {order.loading || order.failed ? (
          <StatusView load={order} />
        ) : (
          <>
            <DayAndTime order={order} title={t('form.when')} />
            <OrderOptions order={order} />
            <Prices order={order} />
          </>
        )}
      </Scroller>
      <OrderAddress visit={steps} onContinue={steps.makeReservation} />
    </Page>
  );
});

/** The steps of a bundle, one for each of its activities. */
export default function TicketsPackages({ route: { params } }: ScreenProps<'TicketsPackages'>) {
  // The key gives another package a fresh Steps. Without it, the store kept in useState would go
  // on serving the former bundle.
  return <Steps key={params.packageID} bundle={params} />;
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  resting: { pointerEvents: 'none' },
});
