import { serverWeekday, t } from '@/i18n';
import { dayLimitsOf, type OrderProblem } from '@/rules/booking/order';
import { bookableDay, isClosedOn, presetDay } from '@/rules/dates/calendar';
import { amountOf, roundMoney } from '@/rules/money';
import { tell } from '@/services/tell';
import type { Activity } from '@/types/activity';
import type { OptionId, PlatformSlot } from '@/types/ticket';

import { searchParams } from '../data/searchParams';
import { localState } from '../support/state';
import { TicketsStore, type CartOption } from '../tickets';
import { SharedChoice } from '../tickets/SharedChoice';
import { tellProblem } from './problems';

type Setup = {
  /** The option that starts with one ticket. */
  timeOption?: OptionId;
  /** As for `TicketsStore`. */
  confirmsSlots?: boolean;
  /** One step of several, for their common day: clearing it would empty the other steps' carts. */
  inBundle?: SharedChoice;
};

/** What is chosen of one activity, on any booking screen: its cart, the loading of it, and the day. */
export class Order {
  readonly cart: TicketsStore;
  private readonly state = localState({ loading: true, failed: false, closed: false, waiting: false });
  private readonly shared: SharedChoice;
  private closeChoice?: () => void;

  constructor(
    private readonly opened: Activity,
    private readonly setup: Setup = {},
  ) {
    this.shared = setup.inBundle ?? new SharedChoice();
    this.cart = new TicketsStore(opened.book_now, { ...setup, shared: this.shared });
  }

  get loading() {
    return this.state.loading;
  }

  get failed() {
    return this.state.failed;
  }

  get isClosed() {
    return this.state.closed;
  }

  /** A press waits for the ticket supplier. */
  get isWaiting() {
    return this.state.waiting;
  }

  /** The full record once it has loaded. Only the link that led here knows the referral code. */
  get activity(): Activity {
    return { ...(this.cart.activity ?? this.opened), referral_code: this.opened.referral_code };
  }

  get dayLimits() {
    return dayLimitsOf(this.activity, serverWeekday);
  }

  /** One that doesn't suit this activity counts as none. */
  get day() {
    return bookableDay(this.cart.date, this.dayLimits);
  }

  /** What the older ticket screen and the packages still need chosen, in the order in which they say so. */
  get choiceProblem() {
    const { cart } = this;
    if (cart.needsDate && !this.day) return 'date';
    if (!cart.validTime) return 'slot';
    return cart.allTicketOptionsValid ? null : 'ticket';
  }

  /** Their total: the tickets less the cart's discount and wallet part, and the delivery in full. */
  getTotal(): number {
    return roundMoney(this.cart.grandTotal + amountOf(this.cart.deliveryOption?.price_adult));
  }

  /** For the first load, and again after a failed one. */
  readonly reload = async (): Promise<void> => {
    const { timeOption, inBundle } = this.setup;
    this.state.set({ loading: true, failed: false });
    if (!inBundle) this.closeChoice ??= this.shared.open();
    const loaded = await this.cart.setActivity(this.opened).catch(() => false);
    if (this.isClosed) return;
    if (loaded && !inBundle) this.forgetUnfitDay();
    if (timeOption != null) this.cart.preselect(timeOption);
    this.state.set({ loading: false, failed: !loaded });
  };

  /**
   * For a press on the older ticket screen and the packages: whether the order can be bought. If the supplier still owes
   * an answer, the press waits, and comes to nothing once its screen is left or anything else would be bought: the family
   * may be in the middle of its choice. Of such changes it is told only that the supplier took a chosen time away.
   */
  readonly checkBeforeBuying = async (
    problem: () => OrderProblem | null,
    isInFront: () => boolean,
  ): Promise<boolean> => {
    const { cart, state } = this;
    if (state.waiting || tellProblem(problem())) return false;
    if (!cart.awaitsSupplier) return true;
    const order = () => JSON.stringify([this.getTotal(), cart.getReservationForPaymentTerminal()]);
    const pressed = order();
    const isShown = () => !this.isClosed && isInFront();
    state.set({ waiting: true });
    await cart.supplierAnswers(() => isShown() && order() === pressed);
    state.set({ waiting: false });
    const isChanged = order() !== pressed && problem() !== 'slot';
    if (!isShown() || isChanged || tellProblem(problem())) return false;
    if (cart.awaitsSupplier) tell(t('shared.network_error'), t('shared.data_not_loaded'));
    return !cart.awaitsSupplier;
  };

  close(): void {
    this.state.set({ closed: true });
    this.closeChoice?.();
    this.cart.destroy();
  }

  /** The day was picked for another activity, and the server would take it as this one's. */
  private forgetUnfitDay(): void {
    const { cart, day } = this;
    if (cart.date && !(cart.needsDate && day && !isClosedOn(day, this.dayLimits))) this.shared.forgetDay();
  }

  /** The date picker opens on a day that can be booked. */
  presetDay(): void {
    if (!this.day) searchParams.set({ reservationDate: presetDay(this.dayLimits) });
  }

  setCount(option: CartOption, field: 'adults' | 'childs', count: number): void {
    if (this.cart.setCount(option, field, count)) return;
    tell(t('tickets.available', { capacity: this.cart.selectedTime?.capacity }));
  }

  selectPlatformSlot(slot: PlatformSlot): void {
    if (!this.cart.selectPlatformSlot(slot)) tell(t('tickets.unavailable', { capacity: slot.capacity }));
  }
}
