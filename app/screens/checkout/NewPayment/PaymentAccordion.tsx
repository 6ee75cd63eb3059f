/*
 * Stacks the rows that share out the order's price. The amounts, the method and the wallet's tick
 * come from the payments store; only whether the loyalty part is open is kept here. When nothing
 * remains to be paid, the method's row turns needless and its form goes away.
 */
import { observer } from 'mobx-react-lite';
import { useState, type PropsWithChildren } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import type { PriceForm } from '@/rules/money/priceText';
import { NewPaymentsStore, UserStore } from '@/stores';

import { AccordionHeader } from './AccordionHeader';
import { LoyaltyProgramChooser } from './loyalty/LoyaltyProgramChooser';
import { views } from './views';

/**
 * Applies to the next layout only, so it has to be called before the change it should animate.
 */
const animateNextLayout = () =>
  LayoutAnimation.configureNext({
    duration: 500,
    create: { type: 'linear', property: 'opacity' },
    update: { type: 'spring', springDamping: 0.4 },
    delete: { type: 'linear', property: 'opacity' },
  });

type Props = PropsWithChildren<{ offersWallet: boolean; offersLoyalty: boolean }>;

/** Who pays which part: the wallet, loyalty points, and the chosen method, whose form is the child. */
export const PaymentAccordion = observer(function PaymentAccordion(props: Props) {
  const { offersWallet, offersLoyalty, children } = props;
  const { method, walletChecked, walletBalance, walletPaidAmount, loyaltyPaidAmount, remainingPrice } =
    NewPaymentsStore;
  const [isLoyaltyOpen, setLoyaltyOpen] = useState(false);
  const view = views[method];
  const isCovered = remainingPrice === 0;
  const deducted = (amount: number, form: PriceForm) => UserStore.priceText(amount, form, { sign: '-' });

  // Closing also puts loyalty away in the store, so the two have to change together.
  function showLoyalty(isOpen: boolean) {
    animateNextLayout();
    if (!isOpen) NewPaymentsStore.putLoyaltyAway();
    setLoyaltyOpen(isOpen);
  }

  // The remaining price is read from the store again, because the constant above still holds the
  // value from before the tick. With a total of 100 and a wallet that covers it, the constant says
  // 100 and the store 0, and loyalty is closed.
  function toggleWallet() {
    animateNextLayout();
    NewPaymentsStore.setWalletChecked(!walletChecked);
    if (NewPaymentsStore.remainingPrice === 0) showLoyalty(false);
  }

  // The loyalty row stays pressable when points helped to cover the price, so that they can be
  // taken back; it is needless only if it is closed and pays nothing.
  return (
    <View style={styles.rows}>
      {offersWallet && (
        <AccordionHeader
          title={`${t('newPayment.wallet.title')} (${UserStore.priceText(walletBalance, 'grouped')})`}
          glyph="wallet"
          amount={deducted(walletPaidAmount, 'asSent')}
          isTicked={walletChecked}
          view={view}
          onPress={toggleWallet}
        />
      )}
      {offersLoyalty && (
        <AccordionHeader
          title={t('newPayment.loyaltyProgram.title')}
          glyph="gift"
          amount={deducted(loyaltyPaidAmount, 'asSent')}
          isTicked={isLoyaltyOpen || loyaltyPaidAmount > 0}
          isNeedless={isCovered && loyaltyPaidAmount === 0 && !isLoyaltyOpen}
          view={view}
          onPress={() => showLoyalty(!isLoyaltyOpen)}
        />
      )}
      {isLoyaltyOpen && <LoyaltyProgramChooser totalAmount={NewPaymentsStore.totalPrice} />}
      <AccordionHeader
        title={t(`newPayment.${method}.title`)}
        glyph="credit-card"
        amount={deducted(remainingPrice, 'full')}
        isTicked={!isCovered}
        isNeedless={isCovered}
        view={view}
      />
      {!isCovered && children}
    </View>
  );
});

const styles = StyleSheet.create({ rows: { gap: 12 } });
