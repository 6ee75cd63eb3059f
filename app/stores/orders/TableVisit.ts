/*
 * Holds the form for a restaurant table, from the choice of day and party to the saved booking.
 * The day and the party live in the shared search, where a change starts a new probe for free
 * times; `choice` then filters day, party and tapped time down to what counts now. A press runs
 * `makeReservation`, which books at the partner first and saves with the family's account second.
 * `loading` and `outcome` in the state keep a second press from booking again.
 */
import { serverWeekday, t } from '@/i18n';
import { placeTime } from '@/rules/booking/days';
import { dayLimitsOf, type ContactDetails } from '@/rules/booking/order';
import { offeredTimes, partyOf, tableDate, tableProblem, tableRequest, type Table } from '@/rules/booking/tableForm';
import { bookableDay, isClosedOn } from '@/rules/dates/calendar';
import { latinDigits } from '@/rules/text/digits';
import { log } from '@/services/log';
import type { Nav } from '@/services/navigation';
import { tell } from '@/services/tell';
import { Constants } from '@/theme/constants';
import { countryByCode } from '@/theme/countries';
import type { Activity } from '@/types/activity';
import type { Load } from '@/types/load';
import type { Reservation } from '@/types/reservation';
import type { OptionId } from '@/types/ticket';

import { partners } from '../data/partners';
import { searchParams } from '../data/searchParams';
import { Latest } from '../support/Latest';
import { localState, thisEra } from '../support/state';
import { watch } from '../support/watch';
import { loadActivity } from '../tickets/loadActivity';
import { SharedChoice } from '../tickets/SharedChoice';
import { UserStore } from '../user';
import { thisAccount } from '../user/state';

/**
 * `booked` is the partner's answer, `saved` whether the account holds the table too. A booked
 * table that could not be saved is no failure, as trying again would book a second one.
 */
type Outcome = { booked: true; saved: boolean } | { booked: false; message: string };

/** One visit of the form that books a table at the restaurant partner, or changes the booking `own`. Nothing is paid. */
export class TableVisit {
  readonly state;
  /**
   * One batch of times at a time: a dropped one no longer reaches the state.
   */
  private readonly probes = new Latest();
  private readonly shared = new SharedChoice();

  constructor(
    activity: Activity,
    private readonly own: Reservation | undefined,
    private readonly nav: Pick<Nav, 'isInFront'>,
  ) {
    // All three come from one source: a detail that the kept booking lacks stays empty and isn't
    // filled from the account.
    const { name, email, phone } = own ?? UserStore.account;
    this.state = localState({
      activity,
      contact: { name: name ?? '', email: email ?? '', phone: phone ?? '' } as ContactDetails,
      cca2: 'AE',
      promotional: '',
      comment: '',
      /** The last one tapped; see `choice` for whether it counts. */
      time: own?.time ?? null,
      availableTimes: [] as string[],
      areaId: null as OptionId | null,
      probing: false,
      probeFailed: false,
      /** From the press until the booking is saved, or has failed. */
      loading: false,
      outcome: null as Outcome | null,
    });
  }

  /** Answers the function that ends the visit. A booking under way goes on, and is saved. */
  readonly open = (): (() => void) => {
    const { own } = this;
    const closeChoice = this.shared.open();
    // Writes the kept day and party into the search before the probe and the watch below, so that
    // opening asks the partner only once.
    if (own) {
      const reservationDate = own.reservation_date ? placeTime(own.reservation_date) : null;
      searchParams.set({ reservationDate, reservationPersons: partyOf(own.persons) });
    } else if (this.shared.day && isClosedOn(this.shared.day, this.dayLimits)) {
      this.shared.forgetDay();
    }
    void this.checkAvailability();
    // Reports later changes only, which is why the first probe is called by hand above.
    const stop = watch(() => [this.shared.day, this.shared.persons], this.checkAvailability);
    return () => {
      // Stopped first, so that nothing `closeChoice` changes can start another batch.
      stop();
      closeChoice();
      this.probes.drop();
    };
  };

  get activity(): Activity {
    const { activity } = this.state;
    return { ...activity, attachment: activity.attachment ?? activity.attachments?.[0] };
  }

  get dayLimits() {
    // Read from the state, because `placeId()` may have put the full record there, with other
    // limits.
    return dayLimitsOf({ ...this.state.activity, activity_with_code: false }, serverWeekday);
  }

  /** What doesn't suit this restaurant counts as not chosen. */
  get choice() {
    // Worked out anew on each read. A tapped 19:00 gives null while the times are being asked for,
    // and counts again without a tap once it is offered. The time of `own` can be offered even if
    // the partner no longer lists it.
    const day = bookableDay(this.shared.day, this.dayLimits);
    const persons = partyOf(this.shared.persons);
    const { time, availableTimes } = this.state;
    const offered = offeredTimes({ day, persons }, availableTimes, this.own);
    return { day, persons, offered, time: time && offered.includes(time) ? time : null };
  }

  get problem() {
    return tableProblem(this.choice, this.state.contact);
  }

  /** What a press would book, once the form is complete. */
  get table(): Table | null {
    const { day, persons, time } = this.choice;
    return day && persons && time && !this.problem ? { day, persons, time } : null;
  }

  get times(): Load {
    return { loading: this.state.probing, failed: this.state.probeFailed, reload: this.checkAvailability };
  }

  /**
   * Only writes the search; the watch set up in `open` empties the times and asks for new ones.
   */
  readonly setPersons = (typed: string): void => searchParams.set({ reservationPersons: partyOf(typed) });

  readonly editContact = (details: Partial<ContactDetails>): void =>
    this.state.set({ contact: { ...this.state.contact, ...details } });

  /**
   * Replaces the phone, including any number typed so far: "sa" becomes "SA" and the phone "+966".
   * A code without a known country leaves just "+".
   */
  readonly selectCountry = (code: string): void => {
    const cca2 = code.toUpperCase();
    this.state.set({ cca2 });
    this.editContact({ phone: `+${countryByCode(cca2)?.dialling_code ?? ''}` });
  };

  readonly checkAvailability = async (): Promise<void> => {
    const { day, persons } = this.choice;
    // Dropped before the early return below, so that times for the former choice can't arrive
    // after the day or the party has been cleared.
    this.probes.drop();
    this.state.set({ availableTimes: [], areaId: null, probing: false, probeFailed: false });
    if (!day || !persons) return;
    await this.probes.run({
      // The partner's id is looked up inside `send`, so a restaurant that can't be loaded shows as
      // a failed probe, which `times.reload` can try again.
      send: async () => partners.checkAvailability({ placeId: await this.placeId(), date: tableDate(day), persons }),
      apply: (free) =>
        this.state.set(free ? { availableTimes: free.availability, areaId: free.areaId } : { probeFailed: true }),
      failed: () => this.state.set({ probeFailed: true }),
      loading: (probing) => this.state.set({ probing }),
    });
  };

  readonly makeReservation = async (): Promise<void> => {
    const { problem, table, state } = this;
    // A success stays for the rest of the visit. A failure blocks further presses until
    // `closeFailure` clears it.
    if (state.loading || state.outcome) return;
    if (problem) return tell(t('reservation.oops'), t(`reservation.validation.${problem}`));
    if (!table) return;

    state.set({ loading: true });
    // Taken before the wait, to tell afterwards whether the same account is still signed in.
    const isSameUser = thisAccount();
    // Whatever `book` throws becomes an outcome here, so `loading` is always taken back.
    const outcome = await this.book(table).catch((failure): Outcome => {
      log('Table booking error:', failure);
      return { booked: false, message: t('shared.data_not_loaded') };
    });
    // Set in one step: with a gap between the two, a press could slip through and book again.
    state.set({ loading: false, outcome });
    if (!this.nav.isInFront() && isSameUser()) this.tellLate(outcome);
  };

  readonly closeFailure = (): void => this.state.set({ outcome: null });

  /** The family doesn't see the form, and believes that it has its table. */
  private tellLate(outcome: Outcome): void {
    // A table that is booked and saved is what the family expects, so it needs no word.
    if (outcome.booked && outcome.saved) return;
    const title = t(outcome.booked ? 'reservation.success' : 'reservation.oops');
    const text = outcome.booked ? t('reservation.not_saved') : outcome.message;
    tell(title, [this.activity.name, text].filter(Boolean).join('\n'));
  }

  /** A kept booking may name its restaurant without the partner's id for it. */
  private async placeId(): Promise<OptionId> {
    const known = this.state.activity;
    if (known.reserve_out_id) return known.reserve_out_id;
    const activity = (await loadActivity(known))?.activity;
    if (!activity?.reserve_out_id) throw new Error('The partner’s id of the restaurant is unknown');
    // Kept in the state, so the next probe or booking finds the id without loading again.
    this.state.set({ activity });
    return activity.reserve_out_id;
  }

  private async book(table: Table): Promise<Outcome> {
    const { own } = this;
    // Read before the first wait, so edits made to the form during the booking reach neither the
    // request nor the saved record.
    const { activity, contact, cca2, areaId, promotional, comment: wishes } = this.state;
    const { partnerId, partnerKey, remoteIdentifier } = Constants;
    // The code comes first, in Latin digits, then the wishes. With both empty a single blank is
    // left, and that is what gets sent and saved.
    const comment = `${latinDigits(promotional)} ${wishes}`;
    const sameUser = thisEra();

    const { data: reply } = await partners.makeReservation(
      tableRequest(
        { ...table, ...contact, cca2, placeId: await this.placeId(), areaId, comment, own },
        { partnerId, partnerKey, remoteIdentifier, signature: t('tickets.tavo') },
      ),
    );
    // Returned and not thrown, so that the family reads the partner's own words in place of the
    // general message.
    if (reply.error && typeof reply.error === 'string') return { booked: false, message: reply.error };
    const { code, status, visitId } = reply.result ?? {};
    // Any one of the three is enough for a booking. An error that isn't text, or a reply without
    // all three, ends in the general message.
    if (reply.error || !(code || status || visitId)) throw new Error('The reply is no booking');
    // The account changed during the request. The table stands at the partner, but must not be
    // saved under whoever is signed in now.
    if (!sameUser()) return { booked: true, saved: false };

    const saved = await UserStore.storeReservation({
      id: own?.id ?? null,
      activity_id: activity.id,
      code,
      status,
      // Without it the table could be neither changed again nor cancelled.
      visit_id: visitId ?? own?.visit_id,
      ...contact,
      reservation_date: tableDate(table.day),
      time: table.time,
      persons: table.persons,
      partner: 'reserve_out',
      comment,
    }).catch((failure) => void log('Table saving error:', failure));
    // A failed save was logged and turned into undefined above. Thrown on, it would read as "not
    // booked" and invite a second booking.
    return { booked: true, saved: !!saved };
  }
}
