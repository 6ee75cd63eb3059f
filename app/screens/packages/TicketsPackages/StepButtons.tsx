/*
 * Draws the buttons that move through a bundle's steps, reading the current step's order for
 * title, day and waiting state. Both buttons hand their taps to BundleSteps, which decides what a
 * move means.
 */
import { observer } from 'mobx-react-lite';

import { ButtonGroup, DoubleLineButton } from '@/components';
import { t } from '@/i18n';
import { shortDay } from '@/rules/dates/calendar';
import type { BundleSteps, TicketsStore } from '@/stores';

/**
 * The checks run in order, so availability matters only to a cart that needs a date. Without one,
 * the count is at least 1: nobody chosen gives 1, two adults and a child give 3.
 */
function firstTitle(cart: TicketsStore): string {
  const count = cart.totalAdults + cart.totalChilds;
  if (!cart.needsDate) return t('tickets.buyFirst', { count: Math.max(1, count) });
  if (!cart.allOptionsAvailable) return t('reservation.no_availability');
  return `${t('tickets.buy_voucher')} ${t('tickets.voucherCount', { count })}`;
}

export const StepButtons = observer(function StepButtons({ steps }: { steps: BundleSteps }) {
  const { cart, day, isWaiting } = steps.order;
  const isFirst = steps.index === 0;
  return (
    <ButtonGroup>
      {!isFirst && <DoubleLineButton secondary title={t('activity.previous')} onPress={steps.previous} />}
      <DoubleLineButton
        title={isFirst ? firstTitle(cart) : t('activity.next')}
        subtitle={cart.needsDate && day ? `${t('tickets.for')} ${shortDay(day)}` : undefined}
        loading={isWaiting}
        onPress={steps.forward}
      />
    </ButtonGroup>
  );
});
