/*
 * Builds the order screen for a new ticket purchase around one NewTicketsVisit, which holds the
 * order, the buyer, the promo code and the screen's state. The route's parameters create the
 * visit, an effect opens it, and the sections below read from it and call back into it. Buying
 * starts in the footer with visit.buy, and the address step continues with visit.goToPayment.
 * While state.isLeaving is set, the body and the footer take no touches.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  AwesomeAlert,
  BuyRow,
  ContactFields,
  DayAndTime,
  Footer,
  Icon,
  Images,
  NewHeader,
  OrderActivity,
  OrderAddress,
  orderLook as look,
  OrderSection,
  Page,
  Scroller,
  SingleLineButton,
  StatusView,
  TermsRow,
  Text,
  TicketOptionNew,
  useUpdateGate,
} from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { NewTicketsVisit, type CartOption, type Order } from '@/stores';
import type { RouteParams } from '@/types/routes';

import { Summary } from './Summary';

/**
 * Translates between the store and the props of TicketOptionNew. The callback receives the count
 * before the field, whereas order.setCount wants the option, the field and then the count.
 */
const Option = observer(function Option({ order, option }: { order: Order; option: CartOption }) {
  const { cart } = order;
  return (
    <TicketOptionNew
      option={option}
      activity={{ book_now: cart.type }}
      ticketsStore={cart}
      disabled={!option.visible}
      onChangeText={(count, field) => order.setCount(option, field, count)}
      onTimeSlotPress={(slot) => cart.selectSupplierSlot(option, slot)}
      reloadTimes={() => cart.loadSupplierSlots(option)}
    />
  );
});

const Options = observer(function Options({ visit }: { visit: NewTicketsVisit }) {
  const { order } = visit;
  const { visibleOptions } = order.cart;
  // Until the order has loaded, or if it failed, the status replaces the day, the options and the
  // summary alike, so none of them has to cope with a half-loaded cart.
  if (order.loading || order.failed) return <StatusView load={order} />;
  return (
    <>
      <DayAndTime order={order} />
      {visibleOptions.length > 0 && (
        <OrderSection title={t('tickets.your_order')}>
          {visibleOptions.map((option, index) => (
            <Option key={index} order={order} option={option} />
          ))}
        </OrderSection>
      )}
      <Summary visit={visit} />
    </>
  );
});

const OrderPage = observer(function OrderPage({ activity, timeOption }: RouteParams['NewTickets']) {
  const nav = useNav();
  // The initializer runs once per mount, so redraws keep the same visit and what the buyer has
  // entered. New values of activity or timeOption would be ignored here, which is why the
  // component below gives the page a key.
  const [visit] = useState(() => new NewTicketsVisit(activity, timeOption, nav));
  // The arrow passes on what open returns, and React takes that as the effect's cleanup. A change
  // to open's return value therefore matters here.
  useEffect(() => visit.open(), [visit]);
  useUpdateGate(activity.book_now);

  const { order, buyer, state } = visit;
  const hideMessage = () => state.set({ message: null });
  const frozen = state.isLeaving && styles.frozen;
  const footer = (
    <Footer style={frozen}>
      <TermsRow buyer={buyer} cart={order.cart} />
      <BuyRow chatIn="chatOnNewerTickets">
        <SingleLineButton title={t('activity.buy')} loading={state.isLeaving} onPress={visit.buy} />
      </BuyRow>
    </Footer>
  );
  // The address step and the alert lie outside the frozen view, so they can still be used while
  // the body is blocked. Both ways of closing the alert set the message to null, which is also
  // what hides it.
  return (
    <Page header={<NewHeader status="summary" />} footer={footer}>
      <View style={[styles.body, frozen]}>
        <Scroller contentContainerStyle={styles.content}>
          <View style={[look.row, styles.heading]}>
            <Text role="heading" style={look.title}>
              {t('tickets.details')}
            </Text>
            <Icon icon={Images.logo} style={styles.logo} />
          </View>
          <OrderActivity order={order} />
          <Options visit={visit} />
          <ContactFields buyer={buyer} />
        </Scroller>
      </View>
      <OrderAddress visit={visit} onContinue={visit.goToPayment} />
      <AwesomeAlert
        show={state.message !== null}
        message={state.message ?? undefined}
        showConfirmButton
        confirmText={t('shared.ok').toUpperCase()}
        closeOnHardwareBackPress={false}
        onConfirmPressed={hideMessage}
        onDismiss={hideMessage}
      />
    </Page>
  );
});

/**
 * Going from activity 5 to activity 7 changes the key, so React discards the page with its visit
 * and mounts a fresh one.
 */
export default function NewTickets({ route: { params } }: ScreenProps<'NewTickets'>) {
  // Opening the route again, for another activity, returns to this screen with new parameters.
  return <OrderPage key={`${params.activity.id} ${params.timeOption}`} {...params} />;
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  frozen: { pointerEvents: 'none' },
  content: { paddingBottom: 8 },
  heading: { justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 16 },
  logo: { width: 58, height: 24 },
});
