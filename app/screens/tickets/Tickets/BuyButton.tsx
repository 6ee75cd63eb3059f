/*
 * Derives the footer button of a ticket order from the visit, checking availability first, then
 * problems, and only then counting the vouchers. The variants share one press handler, so
 * `visit.buy()` is called whichever title is shown.
 */
import { observer } from 'mobx-react-lite';
import { Keyboard, StyleSheet } from 'react-native';

import { DoubleLineButton, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { shortDay } from '@/rules/dates/calendar';
import type { TicketsVisit } from '@/stores';

/** It names what it buys once the order is complete; until then a press says what is missing. */
export const BuyButton = observer(function BuyButton({ visit }: { visit: TicketsVisit }) {
  const { cart, day, isWaiting } = visit.order;
  const { isBusy, isPaid } = visit.purchase;

  function buy() {
    Keyboard.dismiss();
    void visit.buy();
  }

  // A paid order disables the button, while a busy or waiting one is only marked as loading.
  const button = { loading: isBusy || isWaiting, disabled: isPaid, onPress: buy };
  if (!cart.allOptionsAvailable) return <SingleLineButton {...button} title={t('reservation.no_availability')} />;
  if (visit.problem) return <SingleLineButton {...button} title={t('activity.buy')} />;

  // Adults and children count alike, so 2 adults and 1 child make 3 vouchers in the title.
  const count = cart.totalAdults + cart.totalChilds;
  const title = `${t('tickets.buy_voucher')} ${t('tickets.voucherCount', { count })}`;
  // The second line with the day needs both a cart that asks for a date and a chosen day.
  if (!cart.needsDate || !day) return <SingleLineButton {...button} title={title} />;
  return (
    <DoubleLineButton {...button} title={title} subtitle={`${t('tickets.for')} ${shortDay(day)}`} style={styles.tall} />
  );
});

const styles = StyleSheet.create({
  tall: { flex: undefined, marginHorizontal: 0 },
});
