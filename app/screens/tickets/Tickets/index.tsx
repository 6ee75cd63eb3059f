/*
 * Builds the ticket order screen around one `TicketsVisit`, whose order, buyer, promo and purchase
 * are read and changed by the sections. The buy button in the footer starts the purchase, and the
 * veil and the result box follow `purchase`. Closing the result calls `visit.suggestMore`, while
 * moving on, the back button and closing the related activities all end in `visit.leave`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  BackButton,
  BookingResult,
  BuyRow,
  ContactFields,
  DayAndTime,
  Footer,
  Header,
  OrderActivity,
  OrderOptions,
  OrderSection,
  Page,
  PostingVeil,
  PromoBox,
  RelatedActivities,
  Scroller,
  StatusView,
  TermsRow,
  useHoldBack,
  useUpdateGate,
} from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { TicketsVisit } from '@/stores';
import type { RouteParams } from '@/types/routes';

import { BuyButton } from './BuyButton';
import { Prices } from './Prices';

const Choices = observer(function Choices({ visit }: { visit: TicketsVisit }) {
  const { order } = visit;
  // The day, the options and the prices need a loaded order, so the status view takes their place
  // while it loads or after it failed. The contact fields and the rest of the page stay.
  if (order.loading || order.failed) return <StatusView load={order} />;
  return (
    <>
      <DayAndTime order={order} title={t('form.when')} />
      <OrderOptions order={order} onChange={visit.countChanged} />
      <Prices visit={visit} />
    </>
  );
});

const OrderPage = observer(function OrderPage({ activity, timeOption }: RouteParams['Tickets']) {
  const nav = useNav();
  // Kept from the first render, so the key in `Tickets` is what starts a new visit. Activity 12
  // without a time option has the key `12 undefined`.
  const [visit] = useState(() => new TicketsVisit(activity, timeOption, nav));
  const { order, buyer, purchase } = visit;
  useEffect(() => visit.open(), [visit]);
  useUpdateGate(activity.book_now);
  // The hook gets the same `visit.leave` as the header's back button, together with whether the
  // purchase forbids leaving at the moment.
  useHoldBack(!purchase.mayLeave, visit.leave);

  // The list is hidden first, because `relatedVisible` belongs to the visit and would keep the
  // modal open for as long as the screen stays mounted.
  function closeSuggestions() {
    visit.state.set({ relatedVisible: false });
    visit.leave();
  }

  // The footer lies outside the `PostingVeil`, so it needs its own lock: `resting` turns off
  // touches while the purchase is locked. Otherwise the style is `false`, which React Native
  // ignores.
  const footer = (
    <Footer style={purchase.isLocked && styles.resting}>
      <TermsRow buyer={buyer} cart={order.cart} />
      <BuyRow chatIn="chatOnOlderTickets">
        <BuyButton visit={visit} />
      </BuyRow>
    </Footer>
  );
  return (
    <Page header={<Header title={t('tickets.title')} left={<BackButton onPress={visit.leave} />} />} footer={footer}>
      <PostingVeil purchase={purchase}>
        <Scroller contentContainerStyle={styles.content}>
          <OrderSection title={t('tickets.details')} />
          <OrderActivity order={order} leaveFor={purchase.leaveFor} />
          <Choices visit={visit} />
          <ContactFields buyer={buyer} />
          {order.cart.type !== 'booking_platform' && (
            <OrderSection title={t('reservation.other')}>
              <PromoBox promo={visit.promo} />
            </OrderSection>
          )}
        </Scroller>
      </PostingVeil>
      <BookingResult purchase={purchase} onClose={visit.suggestMore} onMoveOn={visit.leave} />
      <RelatedActivities
        activities={purchase.related}
        visible={visit.state.relatedVisible}
        closeModal={closeSuggestions}
      />
    </Page>
  );
});

/** The older ticket screen, for gateways that have no checkout in the app: it posts the order and opens the bank's page. */
export default function Tickets({ route: { params } }: ScreenProps<'Tickets'>) {
  // Opening the route again, for another activity, returns to this screen with new parameters.
  return <OrderPage key={`${params.activity.id} ${params.timeOption}`} {...params} />;
}

const styles = StyleSheet.create({
  resting: { pointerEvents: 'none' },
  content: { paddingBottom: 24 },
});
