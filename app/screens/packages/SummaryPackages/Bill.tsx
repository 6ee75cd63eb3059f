/*
 * Draws the bill of a bundle payment and computes no amounts of its own. The payment's steps come
 * first, as titled blocks with rows from summaryLines; a card below holds the sum before discount,
 * the discount percentage, the total to pay and, when the payment offers it, the wallet row. Both
 * components are observers, so a change in the observable payment, such as the wallet being
 * switched, redraws the parts that read it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, orderLook as look, OrderSection, Text, TotalRow, WalletRow } from '@/components';
import { t } from '@/i18n';
import { summaryLines } from '@/rules/booking/packages';
import { UserStore, type BundlePayment } from '@/stores';
import type { BundleEntry } from '@/types/purchase';

/**
 * The `last` flag leaves out the divider: of three steps, indexes 0 and 1 get a bottom border and
 * index 2 doesn't, as the price card follows it.
 */
const Step = observer(function Step({ step, last }: { step: BundleEntry; last: boolean }) {
  return (
    <View style={[styles.step, !last && styles.divided]}>
      <Text role="heading" style={look.title}>
        {step.activityName}
      </Text>
      {summaryLines(step).map(({ name, count, price, forChildren }, index) => (
        <View key={index} style={look.row}>
          <Text style={look.label}>
            {t('tickets.countOf', { number: count, name })}
            {forChildren && ` ( ${t('shared.children', { count })} )`}
          </Text>
          <Text style={look.value}>{UserStore.priceText(price, 'asSent')}</Text>
        </View>
      ))}
    </View>
  );
});

/** A bundle line by line, its discount, and what the wallet pays. */
export const Bill = observer(function Bill({ payment, discount }: { payment: BundlePayment; discount: number }) {
  // The amounts come ready from the payment, while `discount` is only printed as a percentage.
  // Changing that prop alters the label and leaves totals.toPay as it was.
  const { steps, totals } = payment;
  return (
    <OrderSection>
      {steps.map((step, index) => (
        <Step key={index} step={step} last={index === steps.length - 1} />
      ))}
      <View style={look.card}>
        <View style={look.row}>
          <Text style={look.label}>{t('reservation.prices')}</Text>
          <Text style={[look.value, styles.struck]}>{UserStore.priceText(totals.sum, 'asSent')}</Text>
        </View>
        <View style={look.row}>
          <Text style={look.label}>{`${t('shared.discount')} : `}</Text>
          <Text style={[look.value, styles.saving]}>{`${discount}% ${t('shared.amount.off')}`}</Text>
        </View>
        <TotalRow total={totals.toPay} form="asSent" />
        {payment.offersWallet && (
          <WalletRow checked={payment.usesWallet} amount={totals.fromWallet} onPress={payment.toggleWallet} />
        )}
      </View>
    </OrderSection>
  );
});

const styles = StyleSheet.create({
  step: { gap: 8, paddingBottom: 12 },
  divided: { borderBottomWidth: 1, borderColor: Colors.greyBoarder },
  struck: { color: Colors.royal, textDecorationLine: 'line-through' },
  saving: { fontWeight: 'bold', color: Colors.positivedarker },
});
