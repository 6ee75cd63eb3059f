// The options and the prices of an order, on the screens that pay by themselves.
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import type { PriceForm } from '@/rules/money/priceText';
import { UserStore, type Order, type TicketsStore } from '@/stores';
import { Colors } from '@/theme';

import { Checkbox } from '../forms/choices';
import { Text } from '../kit/Text';
import { orderLook as look } from './orderLook';
import { OrderSection } from './orderParts';
import { RaynaTicketOption } from './RaynaTicketOption';

type OptionsProps = {
  order: Order;
  /** After each change of a count. */
  onChange?: () => void;
};

/**
 * Connects each option's row to the order. Counts go through `order`, while time slots are chosen
 * and reloaded through its cart. An option in the list whose `visible` is false still gets a row,
 * but a disabled one.
 */
export const OrderOptions = observer(function OrderOptions({ order, onChange }: OptionsProps) {
  const { cart } = order;
  const options = cart.visibleOptions;
  // Leaves out the whole section, so no heading stands above an empty list.
  if (options.length === 0) return null;
  return (
    <OrderSection title={t('tickets.your_order')}>
      <View>
        {options.map((option, index) => (
          <RaynaTicketOption
            key={index}
            option={option}
            activity={{ book_now: cart.type }}
            disabled={!option.visible}
            last={index === options.length - 1}
            onChangeText={(count, field) => {
              // The count is set before `onChange` runs, so a screen that reads the order in its
              // callback finds the new count.
              order.setCount(option, field, count);
              onChange?.();
            }}
            selectTimeCallback={(slot) => cart.selectSupplierSlot(option, slot)}
            reloadTimes={() => cart.loadSupplierSlots(option)}
          />
        ))}
      </View>
    </OrderSection>
  );
});

/** What the adults' and the children's tickets cost, and the discount on them. */
export const PriceLines = observer(function PriceLines({ cart }: { cart: TicketsStore }) {
  // A discount is either a sum or a share: 10 is shown as a price when `absolute` is set, and as
  // 10% otherwise.
  const { discount } = cart;
  // Changes the wording alone: vouchers are counted and priced from the same adult totals.
  const sellsVouchers = cart.hasTavoTourItems || cart.type === 'booking_platform';
  // Comparing with 0 gives false for an empty count, which React skips; a bare 0 would be rendered
  // as text outside a Text.
  const line = (kind: 'vouchers' | 'adults' | 'children', count: number, total: number) =>
    count > 0 && (
      <Text style={[look.value, styles.bold]}>
        {`${t(`tickets.counted.${kind}`, { count })}: ${UserStore.priceText(total, 'fixed')}`}
      </Text>
    );
  return (
    <>
      {line(sellsVouchers ? 'vouchers' : 'adults', cart.totalAdults, cart.adultTotal)}
      {line('children', cart.totalChilds, cart.childTotal)}
      {!cart.allOptionsAvailable && <Text style={look.note}>{t('reservation.no_availability_description')}</Text>}
      {!!discount && (
        <Text style={[look.value, styles.saving]}>
          {t('tickets.discountLine', {
            amount: discount.absolute ? UserStore.priceText(discount.discount, 'asSent') : `${discount.discount}%`,
          })}
        </Text>
      )}
    </>
  );
});

/**
 * `amount` is given without a minus, which the row adds when it writes the price.
 */
type WalletProps = { checked: boolean; amount: number; onPress: () => void };

/**
 * Shows the wallet's part whether or not it is used; ticking the box just turns the amount bold
 * and green. The row holds no state, so `onPress` has to change `checked`.
 */
export const WalletRow = observer(function WalletRow({ checked, amount, onPress }: WalletProps) {
  return (
    <View style={[look.row, styles.spread]}>
      <Checkbox label={t('reservation.from_wallet')} labelBefore={false} checked={checked} checkedCallback={onPress} />
      <Text style={[look.value, styles.whole, checked && styles.saving]}>
        {UserStore.priceText(amount, 'fixed', { sign: '-' })}
      </Text>
    </View>
  );
});

/**
 * Writes the total as it is given and subtracts neither wallet nor discount, so the caller passes
 * the final sum. The default form is the one that the price lines and the wallet row use.
 */
export const TotalRow = observer(function TotalRow({ total, form = 'fixed' }: { total: number; form?: PriceForm }) {
  return (
    <View style={[look.row, styles.spread, styles.total]}>
      <Text style={look.value}>{t('payment.total')}</Text>
      <Text style={look.title}>{UserStore.priceText(total, form)}</Text>
    </View>
  );
});

/**
 * `whole` keeps the wallet's amount from shrinking when a long label needs the space.
 */
const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  saving: { fontWeight: 'bold', color: Colors.positivedarker },
  whole: { flexShrink: 0 },
  spread: { justifyContent: 'space-between' },
  total: { padding: 12, borderRadius: 8, backgroundColor: Colors.positivelight },
});
