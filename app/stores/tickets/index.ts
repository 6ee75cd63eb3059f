import { reaction, runInAction, when } from 'mobx';

import { serverDate } from '@/rules/booking/days';
import { awaitsSupplier, freshChoice, isChosen, mapTimeOptions, priority } from '@/rules/booking/options';
import { newerReservation, olderReservation, type Booker, type NewerBooker } from '@/rules/booking/reservation';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Activity } from '@/types/activity';
import type { PlatformSlot, ReservationBody, SupplierSlot, TicketOption } from '@/types/ticket';

import { searchParams } from '../data/searchParams';
import { Latest } from '../support/Latest';
import { watch } from '../support/watch';
import { user } from '../user/state';
import { Cart } from './Cart';
import { loadActivity } from './loadActivity';
import { cartOption, type CartOption } from './option';
import { SharedChoice } from './SharedChoice';
import { SupplierSlots } from './SupplierSlots';

export type { CartOption };

type Choices = Pick<Cart, 'deliveryOption' | 'deliveryAddress' | 'discount' | 'useWallet'>;

/** A cart's choice as plain values, to be carried to the next screen's cart. */
export type CartHandOver = Pick<Cart, 'activity' | 'deliveryOption' | 'deliveryAddress' | 'selectedTime'> & {
  ticketOptions: TicketOption[];
};

/** The cart of one activity. Each screen that books makes its own, calls `setActivity` once and `destroy` at its end. */
export class TicketsStore extends Cart {
  private readonly confirmsSlots: boolean;
  private readonly questions = new Map<CartOption, SupplierSlots>();
  private readonly platformSlots = new Latest();
  private readonly stops: (() => void)[];
  private destroyed = false;

  /** With `confirmsSlots`, as on the newer ticket screen, each supplier slot is checked before it is offered. */
  constructor(type?: string | null, { confirmsSlots = false, shared = new SharedChoice() } = {}) {
    super(type ?? '', shared);
    this.confirmsSlots = confirmsSlots;
    this.stops = [
      watch(
        () => this.date,
        () => this.dateChanged(),
      ),
    ];
    if (type === 'rayna' && !confirmsSlots) {
      const loadSlots = () =>
        this.needsDate && this.questions.forEach((questions) => questions.getTimeslotsForOption());
      this.stops.push(reaction(() => this.amountOfDifferentTickets, loadSlots));
    }
  }

  /** Resolves with true once the options are in place; rejects with false when they can't be loaded. */
  async setActivity(known: Activity): Promise<true> {
    const attachment = known.attachment || known.attachments?.[0];
    this.write({ activity: { ...known, attachment } });
    const loaded = await loadActivity(known);
    if (!loaded) return Promise.reject(false);

    const { activity, platform } = loaded;
    const options = platform
      ? [...platform.options].sort((a, b) => priority(a) - priority(b))
      : mapTimeOptions(activity.tour_items);
    const deliveryOptions = platform ? [] : mapTimeOptions(activity.deliver_fees);
    this.write({
      activity: {
        ...activity,
        attachment: activity.attachment || attachment,
        ...(platform && { needsDate: !!platform.timeslots, capacity: platform.capacity }),
      },
      ticketOptions: options.map((option) =>
        cartOption({ ...option, ...freshChoice(option, this.date) }, () => this.ticketOptions),
      ),
      deliveryOptions,
      deliveryOption: deliveryOptions[0] ?? null,
    });

    if (this.destroyed) return true;
    if (this.type === 'rayna') {
      for (const option of this.ticketOptions) this.questions.set(option, new SupplierSlots(option, activity));
    }
    this.loadPlatformSlots();
    return true;
  }

  set(choices: Partial<Choices>): void {
    this.write(choices);
  }

  /** Answers false, and changes nothing, when the chosen platform slot has no room for so many. */
  setCount(option: CartOption, field: 'adults' | 'childs', count: number): boolean {
    return runInAction(() => {
      const before = option[field];
      if (option.isRequired || !option.visible) return true;
      option.set({ [field]: Math.max(0, count) });
      if (this.selectedTime && this.amountOfPersons > this.selectedTime.capacity) {
        option.set({ [field]: before });
        return false;
      }

      this.emptyLockedOptions();
      searchParams.set({ reservationPersons: this.totalAdults, reservationChilds: this.totalChilds });
      const questions = this.questions.get(option);
      if (this.confirmsSlots && this.needsDate) questions?.confirmSlots();
      else if (option.time) questions?.getAvailabilityForOption();
      return true;
    });
  }

  /** Starts the order with one ticket of the option that a link or a card named. */
  preselect(id: number | string): void {
    const named = this.ticketOptions.find((option) =>
      [option.price_group_row_id, option.id].some((own) => String(own) === String(id)),
    );
    if (named) this.setCount(named, 'adults', 1);
  }

  selectSupplierSlot(option: CartOption, slot: SupplierSlot): void {
    this.questions.get(option)?.choose(slot, this.confirmsSlots);
  }

  /** For another try, after the supplier's list of an option's slots got lost. */
  loadSupplierSlots(option: CartOption): void {
    const questions = this.questions.get(option);
    if (this.confirmsSlots) questions?.confirmSlots();
    else questions?.getTimeslotsForOption();
  }

  /**
   * For a press on an older screen. Waits for the answers that are on the way, while they matter; a lost one is asked for
   * once more.
   */
  async supplierAnswers(matter: () => boolean): Promise<void> {
    const isAsking = (option: CartOption) => option.checkingTimes || option.checkingAvailability;
    const isOwed = () => matter() && this.ticketOptions.some((option) => awaitsSupplier(option) && isAsking(option));
    await when(() => !isOwed());
    if (this.destroyed || !matter()) return;
    this.questions.forEach((questions) => questions.askAgain());
    await when(() => !isOwed());
  }

  /** Answers false, and changes nothing, when the slot has no room for the tickets already chosen. */
  selectPlatformSlot(slot: PlatformSlot): boolean {
    const fits = this.amountOfPersons <= slot.capacity;
    if (fits) this.write({ selectedTime: slot });
    return fits;
  }

  /** Runs by itself for each new day; a screen calls it to try again. */
  loadPlatformSlots(): void {
    const { date, activity } = this;
    const id = activity?.bookingplatform_id;
    if (this.type !== 'booking_platform' || !activity?.needsDate || !id) return;

    this.platformSlots.drop();
    this.write({
      selectedTime: null,
      activity: { ...activity, timeslots: [] },
      loadingSlots: false,
      slotsFailed: false,
    });
    if (!date) return;
    void this.platformSlots.run({
      // At noon, since midnight here is still the day before for a platform that counts in UTC.
      send: () => Api.getBookingPlatformAvailability(id, serverDate(date.hour(12))),
      apply: (timeslots) => this.write({ activity: { ...activity, timeslots } }),
      failed: (failure) => {
        log('getBookingPlatformAvailability', failure);
        this.write({ slotsFailed: true });
      },
      loading: (loadingSlots) => this.write({ loadingSlots }),
    });
  }

  handOver(): CartHandOver {
    const { activity, deliveryOption, deliveryAddress, selectedTime } = this;
    const ticketOptions = this.ticketOptions.map((option) => ({ ...option }));
    return { activity, deliveryOption, deliveryAddress, selectedTime, ticketOptions };
  }

  /** In place of `setActivity`, for a checkout that only builds the body of a choice made before. */
  takeOver({ ticketOptions, ...choice }: CartHandOver): void {
    this.write({
      ...choice,
      ticketOptions: ticketOptions.map((option) => cartOption(option, () => this.ticketOptions)),
    });
  }

  getReservationForPaymentTerminal(booker: Booker = {}): ReservationBody {
    return olderReservation(this, booker);
  }

  getReservationForPaymentTerminalNew(booker: NewerBooker = {}): ReservationBody {
    return newerReservation(this, booker, user.account.children);
  }

  destroy(): void {
    this.destroyed = true;
    for (const stop of this.stops) stop();
    this.questions.forEach((questions) => questions.drop());
    this.platformSlots.drop();
  }

  private write(fields: Partial<Cart>): void {
    runInAction(() => Object.assign(this, fields));
  }

  /** A locked row shows no tickets, so none of it may be charged. One that is emptied can lock the next. */
  private emptyLockedOptions(): void {
    const locked = this.ticketOptions.find((option) => !option.visible && !option.isRequired && isChosen(option));
    if (!locked) return;
    locked.set({ adults: 0, childs: 0 });
    this.emptyLockedOptions();
  }

  private dateChanged(): void {
    this.questions.forEach((questions) => questions.startOver(this.date));
    this.loadPlatformSlots();
  }
}
