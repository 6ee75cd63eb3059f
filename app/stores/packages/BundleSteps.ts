import { device } from '@/platform/device';
import { withStep } from '@/rules/booking/packages';
import type { Nav } from '@/services/navigation';
import type { RouteParams } from '@/types/routes';

import { dataState } from '../data/state';
import { ExpStore } from '../experiments';
import { Order } from '../orders';
import { localState } from '../support/state';
import { SharedChoice } from '../tickets/SharedChoice';
import { user } from '../user/state';

/** The next step's buttons appear under the finger, where the second half of a double tap would hit them. */
const REST_AFTER_MOVE_MS = 400;

/** The way through a bundle, one activity after the other. What it records is paid by `BundlePayment`. */
export class BundleSteps {
  readonly orders: readonly [Order, ...Order[]];
  readonly state = localState({ isMoving: false, asksForAddress: false });
  private readonly shared = new SharedChoice();

  constructor(
    private readonly bundle: RouteParams['TicketsPackages'],
    private readonly nav: Pick<Nav, 'open' | 'isInFront'>,
  ) {
    const [first, ...others] = bundle.activities;
    const setup = { timeOption: bundle.timeOption, inBundle: this.shared };
    this.orders = [new Order(first, setup), ...others.map((activity) => new Order(activity, setup))];
  }

  /** For the screen's layout effect: nothing of an earlier bundle stays. Answers the clean-up. */
  readonly open = (): (() => void) => {
    dataState.set({ ticketIndex: 0, reservations: [], allTerms: '' });
    const closeChoice = this.shared.open();
    this.shared.forgetDay();
    for (const order of this.orders) void order.reload();
    return () => {
      this.orders.forEach((order) => order.close());
      closeChoice();
    };
  };

  get index() {
    return dataState.ticketIndex;
  }

  get order() {
    return this.orders[this.index] ?? this.orders[0];
  }

  readonly previous = (): Promise<void> => this.move(() => dataState.set({ ticketIndex: Math.max(0, this.index - 1) }));

  readonly forward = async (): Promise<void> => {
    const { order, nav, state } = this;
    const isShown = () => this.order === order && nav.isInFront();
    if (state.isMoving || !(await order.checkBeforeBuying(() => order.choiceProblem, isShown))) return;
    if (order.activity.ask_for_delivery_details) return this.state.set({ asksForAddress: true });
    return this.makeReservation();
  };

  /** Records the step, and only then moves on. */
  readonly makeReservation = (): Promise<void> =>
    this.move(async () => {
      const { order, index } = this;
      const { name, email, phone } = user.account;
      // Built before the wait, so that it is the choice that was checked.
      const body = order.cart.getReservationForPaymentTerminal({
        contact: { name, email, phone },
        versionTag: ExpStore.activeTags,
      });
      const step = { ...body, device_id: await device.id(), activityName: order.activity.name ?? '' };
      if (order.isClosed) return;
      dataState.set(withStep(dataState, step, order.cart.hasTerms || ''));

      const { packageID, packageDiscount } = this.bundle;
      if (index + 1 < this.orders.length) dataState.set({ ticketIndex: index + 1 });
      else this.nav.open('SummaryPackages', { packageID, packageDiscount });
    });

  private async move(step: () => unknown): Promise<void> {
    if (this.state.isMoving) return;
    this.state.set({ isMoving: true, asksForAddress: false });
    try {
      await step();
      await new Promise((resolve) => setTimeout(resolve, REST_AFTER_MOVE_MS));
    } finally {
      this.state.set({ isMoving: false });
    }
  }
}
