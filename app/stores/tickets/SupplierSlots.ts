import { wasRefused } from '@/rules/failure';
import type { Day } from '@/rules/booking/days';
import { awaitsSupplier, isChosen, noAnswers, noSlot } from '@/rules/booking/options';
import {
  availabilityRequest,
  isConfirmed,
  slotAvailabilityRequest,
  slotsRequest,
  slotsToConfirm,
  slotsWithPlaces,
} from '@/rules/booking/supplier';
import { Api, isUnreadable } from '@/services/api';
import { log } from '@/services/log';
import type { Reply } from '@/types/failure';
import type { SupplierSlot, TicketFields, TicketOption } from '@/types/ticket';

import { Latest } from '../support/Latest';
import type { CartOption } from './option';

/** Null where the supplier refuses the question, which is a "no". Rejects when there is no answer. */
async function answerTo<Data>(question: Promise<Reply<Data>>): Promise<Data | null> {
  try {
    const { data } = await question;
    if (!isUnreadable(data)) return data;
  } catch (failure) {
    if (wasRefused(failure)) return null;
    throw failure;
  }
  throw new Error('The supplier’s answer can’t be read');
}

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
    this.option.set({ ...noAnswers, date, adults: 0, childs: 0 });
    this.getAvailabilityForOption();
  }

  /** The older way: the slots with free places are offered, and the supplier is asked about the one that is chosen. */
  getTimeslotsForOption(): void {
    const { option } = this;
    const { date } = option;
    if (!date || !isChosen(option)) return;
    void this.slots.run({
      send: () => answerTo(Api.getRaynaTimeslots(slotsRequest(this.activity, option, date))),
      apply: (reply) => {
        option.set({ slotsListed: option.slotsListed || !!reply?.TimeSlot?.length, timesLost: 0 });
        this.offer(slotsWithPlaces(reply) ?? option.availableTimes);
      },
      failed: this.timesFailed,
      loading: (checkingTimes) => option.set({ checkingTimes }),
    });
  }

  getAvailabilityForOption(): void {
    const { option } = this;
    const { date } = option;
    if (!date) return;
    option.set({ available: null });
    void this.availability.run({
      send: () => answerTo(Api.getRaynaAvailability(availabilityRequest(this.activity, option, date))),
      apply: (reply) => option.set({ available: reply === 'success' }),
      failed: (failure) => log('rayna catch', failure),
      loading: (checkingAvailability) => option.set({ checkingAvailability }),
    });
  }

  /** On an older screen, after an answer got lost. */
  askAgain(): void {
    if (!awaitsSupplier(this.option)) return;
    if (this.option.time) this.getAvailabilityForOption();
    else this.getTimeslotsForOption();
  }

  /** The newer way: only slots confirmed for the present counts are offered. */
  confirmSlots(): void {
    const { option } = this;
    const { date } = option;
    this.drop();
    if (!date || !isChosen(option)) return this.offer([]);
    void this.slots.run({
      send: () => this.confirmedSlots({ ...option }, date),
      apply: ({ listed, confirmed, failure }) => {
        if (listed) option.set({ slotsListed: true });
        this.offer(confirmed);
        if (failure) this.timesFailed(failure);
        else option.set({ timesLost: 0 });
      },
      failed: (failure) => {
        this.offer([]);
        this.timesFailed(failure);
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
    this.option.set({ checkingTimes: false, checkingAvailability: false });
  }

  /** A chosen slot stays only while it is among them. */
  private offer(availableTimes: SupplierSlot[]): void {
    const { option } = this;
    const stays = availableTimes.some((slot) => slot.timeSlotId === option.tourTimeSlotId);
    option.set({ availableTimes, ...(!stays && noSlot) });
  }

  private readonly timesFailed = (failure: unknown): void => {
    log('getTimeslotsForOption', failure);
    this.option.set({ timesLost: this.option.timesLost + 1 });
  };

  /** With a `failure` when none is confirmed, but some have got no answer. */
  private async confirmedSlots(ticket: TicketOption, date: Day) {
    const slots = slotsToConfirm(await answerTo(Api.getRaynaTimeslots(slotsRequest(this.activity, ticket, date))));
    const answers = await Promise.allSettled(
      slots.map((slot) =>
        answerTo(Api.getRaynaAvailabilityNew(slotAvailabilityRequest(this.activity, ticket, slot, date))),
      ),
    );
    const confirmed = slots.filter((_, index) => {
      const answer = answers[index];
      return answer?.status === 'fulfilled' && isConfirmed(answer.value);
    });
    const lost = confirmed.length > 0 ? undefined : answers.find((answer) => answer.status === 'rejected');
    return { listed: slots.length > 0, confirmed, failure: lost?.reason as unknown };
  }
}
