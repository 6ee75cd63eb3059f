/*
 * Draws the price part of the new ticket order: delivery choice, promo box, and a card with the
 * tickets' price, fees, reductions and total. The amounts come ready-made from visit.totals, while
 * the cart gives the counts and availability, and the stores the fee settings and currency. It
 * computes no price itself, and sends the fee explanation back through the visit's state.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  Colors,
  DeliveryChoice,
  Fonts,
  Glyph,
  leftToRight,
  orderLook as look,
  PromoBox,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { figureText } from '@/rules/money';
import { ConfigStore, UserStore, type NewTicketsVisit } from '@/stores';

/**
 * Takes a positive amount and puts the minus sign in front itself, so 15 is shown as a reduction
 * of 15. Zero or less draws no row, which lets the caller pass both reductions unconditionally.
 */
function Reduction({ label, amount }: { label: string; amount: number }) {
  if (amount <= 0) return null;
  return (
    <View style={look.row}>
      <Text style={look.label}>{label}</Text>
      <Text style={styles.accent}>{leftToRight(`-${figureText(amount, 'full')}`)}</Text>
    </View>
  );
}

/** What the order costs, line by line. */
export const Summary = observer(function Summary({ visit }: { visit: NewTicketsVisit }) {
  const { cart } = visit.order;
  const { totals } = visit;
  const { fees } = ConfigStore;
  const { currency } = UserStore;
  const count = cart.totalAdults + cart.totalChilds;
  // Hides the delivery choice and the promo box too, not just the card. The test doesn't look at
  // totals.total, so a total of zero does not by itself remove the summary.
  if (cart.grandTotalWithoutDiscount <= 0) return null;

  // Sets only the message. The order page shows its alert while that field is not null, and clears
  // it on dismissal.
  const explainFees = () =>
    visit.state.set({
      message: t('reservation.fees_info', { value: fees.amount, percent: fees.percentage, currency }),
    });

  // The promo box needs a logged-in account that is not a guest. Two adults and one child give a
  // count of 3, which is printed in brackets and also handed to the translation of the ticket
  // unit.
  return (
    <View style={look.section}>
      <DeliveryChoice cart={cart} />
      {UserStore.isLoggedIn && !UserStore.account.is_guest && <PromoBox promo={visit.promo} />}
      <View style={look.card}>
        <View style={look.row}>
          <Text style={look.label}>{t('reservation.tickets_price')}</Text>
          <Text style={look.value}>{figureText(totals.ticketsPrice, 'grouped')}</Text>
        </View>
        {fees.apply && (
          <View style={[look.row, styles.spread]}>
            <Touchable hitSlop={12} onPress={explainFees} style={look.row}>
              <Text style={[look.value, styles.grey]}>{t('reservation.fees')}</Text>
              <Glyph name="info" size={15} color={Colors.royal} />
            </Touchable>
            <Text style={look.value}>{figureText(totals.fee, 'fixed')}</Text>
          </View>
        )}
        <Reduction label={t('tickets.gameDiscount')} amount={totals.gamePart} />
        <Reduction label={t('reservation.promotional')} amount={totals.promoPart} />
        <View style={[look.row, styles.spread, styles.total]}>
          <Text style={look.value}>
            {`${t('payment.total')}  (${count}) ${t('reservation.ticketUnit', { count })}`}
          </Text>
          <Text style={look.title}>{UserStore.priceText(totals.total, 'fullNamed')}</Text>
        </View>
      </View>
      {!cart.allOptionsAvailable && <Text style={look.note}>{t('reservation.no_availability_description')}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  accent: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.positivedarker },
  grey: { color: Colors.royal },
  spread: { justifyContent: 'space-between' },
  total: { flexWrap: 'wrap', padding: 12, borderRadius: 8, backgroundColor: Colors.positivelight },
});
