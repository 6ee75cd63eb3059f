import type { Dayjs } from 'dayjs';

import type { TableRequest } from '@/types/partner';
import type { Reservation } from '@/types/reservation';
import type { OptionId } from '@/types/ticket';

import { placeTime, serverDate } from './days';
import type { ContactDetails } from './order';
import { reserveOutCountries } from './reserveOutCountries';

/** A typed or leftover number of people; below 1 it counts as unset. */
export function partyOf(value: string | number | null | undefined): number | null {
  const persons = parseInt(String(value), 10);
  return Number.isSafeInteger(persons) && persons > 0 ? persons : null;
}

export type TableChoice = { day: Dayjs | null; persons: number | null; time: string | null };

export const tableDate = (day: Dayjs) => serverDate(day, 'YYYY-MM-DD');

/** The partner may list a booking's own table as taken, but it seats as many as before, or fewer. */
export function offeredTimes({ day, persons }: Omit<TableChoice, 'time'>, free: string[], own?: Reservation): string[] {
  if (!day || !persons) return [];
  const keepsTable = persons <= (own?.persons ?? 0) && day.isSame(placeTime(own?.reservation_date), 'day');
  return keepsTable && own?.time && !free.includes(own.time) ? [own.time, ...free] : free;
}

export function tableProblem({ day, persons, time }: TableChoice, { name, email, phone }: ContactDetails) {
  if (!day) return 'date';
  if (!name) return 'name';
  if (!email) return 'address';
  if (!phone) return 'phone';
  if (!persons) return 'persons';
  return time ? null : 'time';
}

export type Table = { day: Dayjs; persons: number; time: string };

/** English in both languages. */
export const reserveTexts = ({ day, persons, time }: Table) => ({
  title: `Reserve for ${persons} people`,
  subtitle: `on ${serverDate(day, 'MMM Do')} at ${time}`,
});

type Wish = Table &
  ContactDetails & {
    /** The ISO code of the phone's country, in capitals. */
    cca2: string;
    placeId: OptionId;
    areaId: OptionId | null;
    comment: string;
    /** The booking that this one replaces. */
    own?: Reservation;
  };

type Sender = { partnerId: number; partnerKey: string; remoteIdentifier: string; signature: string };

/** The keys stand in the order of the partner's query. */
export const tableRequest = (wish: Wish, { signature, ...credentials }: Sender): TableRequest => ({
  partner: 'reserveOut',
  email: wish.email,
  name: wish.name,
  countryId: reserveOutCountries[wish.cca2]?.country_id,
  phone: wish.phone,
  placeId: wish.placeId,
  areaId: wish.areaId,
  date: tableDate(wish.day),
  time: wish.time,
  covers: wish.persons,
  waitingList: false,
  comment: `${wish.comment} | ${signature}`,
  smoking: 'NO',
  source: 'PARTNER',
  medium: 'API',
  ...credentials,
  // Without the key the partner would book a second table.
  visitId: wish.own && (wish.own.visit_id ?? null),
});
