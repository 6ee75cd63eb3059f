import type { BookableOption, ReservationBody, ReservationLine } from '@/types/ticket';

import { isCompleteParticipant, type Participant } from '../payment/participants';

// An order that names who holds each of its tickets.

/** A supplier's order has no lines that name anybody. */
export const holderLines = (body: ReservationBody): ReservationLine[] =>
  body.booking_platform_details_attributes ?? body.tavo_details_attributes ?? [];

function withLines(body: ReservationBody, lines: ReservationLine[]): ReservationBody {
  if (body.booking_platform_details_attributes) return { ...body, booking_platform_details_attributes: lines };
  return body.tavo_details_attributes ? { ...body, tavo_details_attributes: lines } : body;
}

/** What isn't known of a person is empty, the gender too: the form then asks for it. */
export const holderFrom = (known: Partial<Record<keyof Participant, unknown>> = {}): Participant => ({
  firstname: String(known.firstname ?? ''),
  lastname: String(known.lastname ?? ''),
  date_of_birth: String(known.date_of_birth ?? ''),
  gender: String(known.gender ?? ''),
});

/** Own lines gain a name, a price and a blank record for each person; the delivery, which comes last, names nobody. */
export function withHolderSlots(body: ReservationBody, delivery: BookableOption | null): ReservationBody {
  const lines = body.tavo_details_attributes?.map((line, place, all) =>
    delivery && place === all.length - 1
      ? { ...line, name: delivery.name, price: delivery.price_adult }
      : {
          ...line,
          name: line.activityOptionsName,
          price: line.price_adult,
          personal_details: Array.from({ length: line.total_adults + line.total_childs }, () => holderFrom()),
        },
  );
  return lines ? withLines(body, lines) : body;
}

export function withHolder(body: ReservationBody, line: ReservationLine, index: number, holder: Participant) {
  const personal_details = line.personal_details?.map((entry, place) => (place === index ? holder : entry));
  return withLines(
    body,
    holderLines(body).map((other) => (other === line ? { ...line, personal_details } : other)),
  );
}

export const isNamed = (entry?: object | null) => !!entry && isCompleteParticipant(holderFrom(entry));

export const namesEverybody = (body: ReservationBody) =>
  holderLines(body).every((line) => (line.personal_details ?? []).every(isNamed));

/** The booking platform adds what is mandatory by itself. */
export const withoutMandatory = (body: ReservationBody) =>
  withLines(
    body,
    holderLines(body).filter(({ type }) => type !== 'mandatory'),
  );
