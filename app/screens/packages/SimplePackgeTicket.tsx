/*
 * Takes the order for a package with one activity: day and time, number or options, delivery,
 * points, contact and address, then payment. One `PackageVisit` per mounted page holds the order,
 * the buyer and the purchase. The parts read from it and report back to it, and as observers they
 * redraw when what they read changes, so no totals or counts are kept here.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  Colors,
  ContactFields,
  DayAndTime,
  DeliveryChoice,
  LoyaltyBlock,
  OrderActivity,
  OrderAddress,
  orderLook as look,
  OrderOptions,
  OrderSection,
  StatusView,
  Stepper,
  TermsRow,
  Text,
  TotalRow,
  useUpdateGate,
} from '@/components';
import { t } from '@/i18n';
import { splitOptionName } from '@/rules/booking/packages';
import { useNav, type ScreenProps } from '@/services/navigation';
import { PackageVisit } from '@/stores';
import type { RouteParams } from '@/types/routes';

import { PayingPage } from './shared/PayingPage';

type Props = { visit: PackageVisit };

/** At one price, the options only say what a package holds. */
const Contents = observer(function Contents({ visit }: Props) {
  // Without visible options the whole section goes, and the stepper with it.
  const options = visit.order.cart.visibleOptions;
  if (options.length === 0) return null;
  const heading = t('tickets.your_order');
  return (
    <OrderSection>
      <View style={look.row}>
        <Text role="heading" style={[look.label, look.title]}>
          {heading}
        </Text>
        <Stepper round name={heading} count={visit.state.package_quantities} onChange={visit.setQuantity} />
      </View>
      {options.map(({ name }, index) => {
        // One option name holds both parts. The title may be empty and is then left out, while the
        // detail is drawn either way. The dividing line goes under each option but the last: with
        // three, under 0 and 1.
        const { title, detail } = splitOptionName(name);
        return (
          <View key={index} style={index < options.length - 1 && styles.divided}>
            {!!title && <Text style={[look.value, styles.bold]}>{title}</Text>}
            <Text style={look.value}>{detail}</Text>
          </View>
        );
      })}
    </OrderSection>
  );
});

const Choice = observer(function Choice({ visit }: Props) {
  // The status view replaces the whole choice, so day, options and total wait for the order. The
  // contact fields stand outside and stay in place meanwhile.
  const { order, purchase } = visit;
  if (order.loading || order.failed) return <StatusView load={order} />;
  // With one price the user sets how many packages to buy; otherwise each option has its own
  // count. The delivery choice needs a delivery option in the cart.
  return (
    <>
      <DayAndTime order={order} title={t('form.when')} />
      {visit.hasOnePrice ? <Contents visit={visit} /> : <OrderOptions order={order} onChange={visit.countChanged} />}
      {/* Points that stand stay in sight, also over an emptied order. */}
      {(visit.hasAnything || !!purchase.points.redemption) && (
        <>
          {!!order.cart.deliveryOption && (
            <OrderSection>
              <DeliveryChoice cart={order.cart} />
            </OrderSection>
          )}
          <LoyaltyBlock points={purchase.points} />
          <OrderSection>
            <TotalRow total={visit.getTotal()} />
          </OrderSection>
        </>
      )}
    </>
  );
});

const OrderPage = observer(function OrderPage({ activity, packageData }: RouteParams['SimplePackgeTicket']) {
  const nav = useNav();
  // The initializer runs once per mount, so a later change of props does not reach the visit. That
  // is why the screen below remounts the page by key.
  const [visit] = useState(() => new PackageVisit(activity, packageData, nav));
  // Opens the visit after the first render, and what `open` returns is the clean-up on leaving.
  useEffect(() => visit.open(), [visit]);
  useUpdateGate(activity.book_now);

  const { order, buyer, purchase } = visit;
  // The visit's methods are passed bare, here and in the parts above, so they must work without
  // being called on their object. `isWaiting` keeps the buy button in its loading look.
  return (
    <PayingPage
      purchase={purchase}
      terms={<TermsRow buyer={buyer} cart={order.cart} />}
      button={{ title: t('activity.buy'), loading: order.isWaiting, onPress: visit.buy }}
    >
      <OrderSection title={t('tickets.details')} />
      <OrderActivity order={order} leaveFor={purchase.leaveFor} />
      <Choice visit={visit} />
      <ContactFields buyer={buyer} />
      <OrderAddress visit={visit} onContinue={visit.makeReservation} />
    </PayingPage>
  );
});

export default function SimplePackgeTicket({ route: { params } }: ScreenProps<'SimplePackgeTicket'>) {
  // Opening the route again, for another package, returns to this screen with new parameters.
  return <OrderPage key={params.packageData.id} {...params} />;
}

/**
 * `divided` sets padding below and no margin, so that the line keeps its distance from the text
 * above it.
 */
const styles = StyleSheet.create({
  divided: { paddingBottom: 12, borderBottomWidth: 1, borderColor: Colors.greyBoarder },
  bold: { fontWeight: 'bold' },
});
