import type { Day } from '@/rules/booking/days';
import { isChosen, noSlot } from '@/rules/booking/options';
import {
  availabilityRequest,
  isConfirmed,
  slotAvailabilityRequest,
  slotsRequest,
  slotsToConfirm,
  slotsWithPlaces,
} from '@/rules/booking/supplier';
import type { SupplierSlot, TicketFields, TicketOption } from '@/types/ticket';

import { partners } from '../data/partners';
import { Latest } from '../support/Latest';
import { log } from '@/services/log';
import type { CartOption } from './option';

/** One option's questions to the ticket supplier. A newer question replaces an older one of the same option only. */
export class SupplierSlots {
  private readonly slots = new Latest();
  private readonly availability = new Latest();

  constructor(
    private readonly option: CartOption,
    private readonly activity: TicketFields,
  ) {}

  /** Another day: nothing of the choice stands. */
  startOver(date: TicketOption['date']): void {
    this.drop();
    this.option.set({
      date,
      adults: 0,
      childs: 0,
      availableTimes: [],
      slotsListed: false,
      checkingTimes: false,
      ...noSlot,
    });
    this.getAvailabilityForOption();
  }

  /** The older way: the slots with free places are offered, and the supplier is asked about the one that is chosen. */
  getTimeslotsForOption(): void {
    const { option } = this;
    const { date } = option;
    if (!date || !isChosen(option)) return;
    void this.slots.run({
      send: () => partners.getRaynaTimeslots(slotsRequest(this.activity, option, date)),
      apply: (reply) =>
        option.set({
          availableTimes: slotsWithPlaces(reply?.data ?? null) ?? option.availableTimes,
          slotsListed: option.slotsListed || !!reply?.data?.TimeSlot?.length,
        }),
      failed: (failure) => log('getTimeslotsForOption', failure),
      loading: (checkingTimes) => option.set({ checkingTimes }),
    });
  }

  getAvailabilityForOption(): void {
    const { option } = this;
    const { date } = option;
    if (!date) return;
    void this.availability.run({
      send: () => partners.getRaynaAvailability(availabilityRequest(this.activity, option, date)),
      apply: (reply) => reply && option.set({ available: reply.data === 'success' }),
      failed: (failure) => log('rayna catch', failure),
    });
  }

  /** The newer way: only slots confirmed for the present counts are offered, and a chosen one stays if it is one. */
  confirmSlots(): void {
    const { option } = this;
    const { date } = option;
    const offer = (availableTimes: SupplierSlot[]) => {
      const stays = availableTimes.some((slot) => slot.timeSlotId === option.tourTimeSlotId);
      option.set({ availableTimes, checkingTimes: false, ...(!stays && noSlot) });
    };

    this.drop();
    if (!date || !isChosen(option)) return offer([]);
    void this.slots.run({
      send: () => this.confirmedSlots({ ...option }, date),
      apply: ({ listed, confirmed }) => {
        if (listed) option.set({ slotsListed: true });
        offer(confirmed);
      },
      failed: (failure) => {
        log('getTimeslotsForOption', failure);
        offer([]);
      },
      loading: (checkingTimes) => option.set({ checkingTimes }),
    });
  }

  choose({ timeSlot, timeSlotId, eventId }: SupplierSlot, confirmed: boolean): void {
    this.option.set({ time: timeSlot, tourTimeSlotId: timeSlotId, eventId, available: confirmed || null });
    if (!confirmed) this.getAvailabilityForOption();
  }

  drop(): void {
    this.slots.drop();
    this.availability.drop();
  }

  private async confirmedSlots(ticket: TicketOption, date: Day) {
    const reply = await partners.getRaynaTimeslots(slotsRequest(this.activity, ticket, date));
    const slots = slotsToConfirm(reply?.data ?? null);
    const answers = await Promise.all(
      slots.map((slot) => partners.getRaynaAvailabilityNew(slotAvailabilityRequest(this.activity, ticket, slot, date))),
    );
    const confirmed = slots.filter((_, index) => isConfirmed(answers[index]?.data ?? null));
    return { listed: slots.length > 0, confirmed };
  }
}
