/*
 * Builds one BundlePayment from the route's params and spreads it over the paying frame: its
 * purchase drives the frame, its buyer feeds both the terms and the contact fields, and its
 * makeReservation is the button's action.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { ContactFields, LoyaltyBlock, TermsRow } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { BundlePayment } from '@/stores';

import { PayingPage } from '../shared/PayingPage';
import { Bill } from './Bill';

/** The end of a bundle: what its steps have chosen, and one payment for all. */
export default observer(function SummaryPackages({ route: { params } }: ScreenProps<'SummaryPackages'>) {
  const nav = useNav();
  // The initialiser runs once per mount, so later params don't reach this payment.
  const [payment] = useState(() => new BundlePayment(params, nav));
  // What open() returns becomes the effect's cleanup.
  useEffect(() => payment.open(), [payment]);

  const { buyer, purchase } = payment;
  return (
    <PayingPage
      purchase={purchase}
      steps={payment.steps}
      terms={<TermsRow buyer={buyer} terms={payment.terms} />}
      button={{ title: t(payment.problem ? 'activity.buy' : 'tickets.buyAndPay'), onPress: payment.makeReservation }}
    >
      <Bill payment={payment} discount={params.packageDiscount} />
      <LoyaltyBlock points={purchase.points} />
      <ContactFields buyer={buyer} />
    </PayingPage>
  );
});
