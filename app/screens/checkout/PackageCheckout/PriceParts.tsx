/*
 * Splits the total price into ticked rows for the wallet, loyalty points and a card. The amounts
 * come from the payments store, and the wallet and card rows write back to it, while the loyalty
 * tick is local to this component. The card row is derived rather than chosen: it is ticked
 * whenever something remains to be paid, and tapping it at a remainder of 0 unticks the wallet.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckboxNew, Colors, Fonts, Text } from '@/components';
import { t } from '@/i18n';
import type { PriceForm } from '@/rules/money/priceText';
import { offersLoyalty } from '@/rules/payment/olderForms';
import { DataStore, NewPaymentsStore, UserStore } from '@/stores';

import { GUTTER } from './look';
import { LoyaltyProgramsPanel } from './LoyaltyProgramsPanel';

type RowProps = { label: string; amount: string; checked: boolean; onPress: () => void };

/**
 * While the store is loading the box gets no press handler, so the split cannot be changed from
 * here during a request.
 */
const Row = observer(function Row({ amount, onPress, ...box }: RowProps) {
  return (
    <View style={styles.row}>
      <CheckboxNew {...box} onPress={NewPaymentsStore.loading ? undefined : onPress} />
      <Text style={[styles.amount, box.checked && styles.inUse]}>{amount}</Text>
    </View>
  );
});

/**
 * A ticked row passes '-' as the sign, so a share of 30 reads as a deduction; an unticked row
 * passes an empty sign.
 */
const deducted = (amount: number, form: PriceForm, isTicked: boolean) =>
  UserStore.priceText(amount, form, { sign: isTicked ? '-' : '' });

/** Who pays what: the wallet, loyalty points, and a card the rest. */
export const PriceParts = observer(function PriceParts() {
  const { tenant } = UserStore.account;
  const { walletChecked, walletBalance, walletShare, loyaltyPaidAmount, remainingPrice, redemption } = NewPaymentsStore;
  // The tick pays nothing: only redeemed points do.
  const [isLoyaltyTicked, setLoyaltyTicked] = useState(false);
  // A redemption keeps the row ticked even if the local tick is off, and the row's press handler
  // does nothing while one exists.
  const showsPoints = isLoyaltyTicked || !!redemption;

  function toggleWallet() {
    NewPaymentsStore.setWalletChecked(!walletChecked);
    // Read from the store again, because the `remainingPrice` taken at render predates the wallet
    // change just made. At 0 nothing is left for points to cover, so their tick is dropped.
    if (NewPaymentsStore.remainingPrice === 0) setLoyaltyTicked(false);
  }

  return (
    <>
      {walletBalance > 0 && (
        <View style={styles.part}>
          <Row
            label={`${t('newTicketCheckout.PayWallet')} ${DataStore.formatPrice(walletBalance)}`}
            amount={deducted(walletShare, 'fixed', walletChecked)}
            checked={walletChecked}
            onPress={toggleWallet}
          />
        </View>
      )}
      {offersLoyalty(tenant.id) && (
        <View style={styles.part}>
          <Row
            label={t('newTicketCheckout.PayLoyality')}
            amount={deducted(loyaltyPaidAmount, 'asSent', showsPoints)}
            checked={showsPoints}
            onPress={() => !redemption && remainingPrice > 0 && setLoyaltyTicked(!isLoyaltyTicked)}
          />
          <LoyaltyProgramsPanel onCloseLoyalty={() => setLoyaltyTicked(false)} />
        </View>
      )}
      <Row
        label={t('newTicketCheckout.PayCard')}
        amount={UserStore.priceText(remainingPrice, 'fixed')}
        checked={remainingPrice > 0}
        onPress={() => remainingPrice === 0 && NewPaymentsStore.setWalletChecked(false)}
      />
    </>
  );
});

const styles = StyleSheet.create({
  part: { borderBottomWidth: 1, borderColor: Colors.greyBoarder },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: GUTTER,
  },
  amount: { flexShrink: 0, fontSize: Fonts.m, fontWeight: 'bold', color: Colors.darkGey },
  inUse: { color: Colors.positivedarker },
});
