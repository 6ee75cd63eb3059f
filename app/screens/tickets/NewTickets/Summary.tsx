import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors, Fonts, Glyph, Input, Text, Touchable } from '@/components';
import { field } from '@/components/forms/field';
import { leftToRight } from '@/components/kit/leftToRight';
import { t, tFrom } from '@/i18n';
import { formatMoney, twoDecimals, withDecimal } from '@/rules/money';
import { ConfigStore, UserStore } from '@/stores';

import { Delivery } from './Delivery';
import { look } from './look';
import type { Order } from './Order';
import type { PromoCode } from './PromoCode';

const PromoBox = observer(function PromoBox({ promo }: { promo: PromoCode }) {
  const { typed, checking } = promo.state;
  return (
    <View style={[look.row, look.field]}>
      <Input
        placeholder={t('reservation.promotional')}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        readOnly={promo.isFinal}
        value={typed}
        onChangeText={(text) => promo.state.set({ typed: text })}
        onSubmitEditing={promo.check}
        style={field.bare}
      />
      {promo.isFinal ? (
        <Text style={styles.applied}>{t('payment.applied')}</Text>
      ) : (
        <Touchable aria-label={t('payment.apply')} aria-busy={checking} onPress={promo.check} style={styles.apply}>
          {checking ? (
            <ActivityIndicator color={Colors.positive} />
          ) : (
            <Text style={styles.accent}>{t('payment.apply')}</Text>
          )}
        </Touchable>
      )}
    </View>
  );
});

function Reduction({ label, amount }: { label: string; amount: number }) {
  if (amount <= 0) return null;
  return (
    <View style={look.row}>
      <Text style={look.label}>{label}</Text>
      <Text style={styles.accent}>{leftToRight(`-${formatMoney(amount)}`)}</Text>
    </View>
  );
}

/** What the order costs, line by line. */
export const Summary = observer(function Summary({ order }: { order: Order }) {
  const { cart, totals } = order;
  const { fees } = ConfigStore;
  const { currency } = UserStore;
  if (cart.grandTotalWithoutDiscount <= 0) return null;

  const explainFees = () =>
    order.state.set({
      message: t('reservation.fees_info', { value: fees.amount, percent: fees.percentage, currency }),
    });

  return (
    <View style={look.section}>
      <Delivery cart={cart} />
      {UserStore.isLoggedIn && !UserStore.account.is_guest && <PromoBox promo={order.promo} />}
      <View style={look.card}>
        <View style={look.row}>
          <Text style={look.label}>{t('reservation.tickets_price')}</Text>
          <Text style={look.value}>{withDecimal(totals.ticketsPrice)}</Text>
        </View>
        {fees.apply && (
          <View style={[look.row, styles.spread]}>
            <Touchable hitSlop={12} onPress={explainFees} style={look.row}>
              <Text style={[look.value, styles.grey]}>{t('reservation.fees')}</Text>
              <Glyph name="info" size={15} color={Colors.royal} />
            </Touchable>
            <Text style={look.value}>{twoDecimals(totals.fee)}</Text>
          </View>
        )}
        <Reduction label={t('tickets.gameDiscount')} amount={totals.gamePart} />
        <Reduction label={t('reservation.promotional')} amount={totals.promoPart} />
        <View style={[look.row, styles.spread, styles.total]}>
          <Text style={look.value}>
            {`${t('payment.total')}  (${cart.totalAdults + cart.totalChilds}) ${t('reservation.ticket')}`}
          </Text>
          <Text style={look.title}>{`${formatMoney(totals.total)} ${tFrom('currency', currency)}`}</Text>
        </View>
      </View>
      {!cart.allOptionsAvailable && <Text style={look.note}>{t('reservation.no_availability_description')}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  apply: { minWidth: 56, alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'center' },
  accent: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.positivedarker },
  applied: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: Fonts.s,
    color: Colors.light,
    backgroundColor: Colors.positivedark,
  },
  grey: { color: Colors.royal },
  spread: { justifyContent: 'space-between' },
  total: { flexWrap: 'wrap', padding: 12, borderRadius: 8, backgroundColor: Colors.positivelight },
});
