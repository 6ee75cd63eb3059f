import dayjs from 'dayjs';

import type { Child } from '@/types/account';
import type { HandedOrder } from '@/types/payment';
import type { ReservationBody, ReservationLine } from '@/types/ticket';

import { identityOf } from '../account/children';

/** Somebody who comes along, as a booking names them. */
export type Participant = Record<'firstname' | 'lastname' | 'date_of_birth' | 'gender', string>;

export const participantFrom = (child?: Child): Participant => ({
  firstname: child?.firstname ?? '',
  lastname: child?.lastname ?? '',
  date_of_birth: child?.date_of_birth ?? '',
  gender: child?.gender || 'male',
});

export const participantBirthDate = (day: Date) => dayjs(day).locale('en').format('DD-MM-YYYY');

export const isCompleteParticipant = (participant: Participant) =>
  Object.values(participant).every((entry) => entry.trim() !== '');

/** How many people an order must name: the booking platform one for each empty entry, the others all or nobody. */
export function participantsAsked({ body, activity }: HandedOrder): number {
  const platformLines = body.booking_platform_details_attributes;
  if (!platformLines) return activity.ask_for_child_details ? body.persons : 0;
  return platformLines.flatMap((line) => line.personal_details ?? []).filter((entry) => entry === null).length;
}

/** The body's lines with the participants: the platform's empty entries in order, else all on the first line. */
export function linesWith(body: ReservationBody, participants: Participant[]): Partial<ReservationBody> {
  const onFirst = (lines: ReservationLine[]) =>
    lines.map((line, place) => (place === 0 ? { ...line, personal_details: participants } : line));
  if (body.tavo_details_attributes) return { tavo_details_attributes: onFirst(body.tavo_details_attributes) };
  if (body.rayna_details_attributes) return { rayna_details_attributes: onFirst(body.rayna_details_attributes) };

  const waiting = [...participants];
  return {
    booking_platform_details_attributes: body.booking_platform_details_attributes?.map((line) => ({
      ...line,
      personal_details: line.personal_details?.map((entry) => entry ?? waiting.shift() ?? null),
    })),
  };
}

/** The complete participants whom the account doesn't know yet, each once. */
export function newChildren(known: Child[], participants: Participant[]): Child[] {
  const seen = new Set(known.map(identityOf));
  return participants.filter(isCompleteParticipant).filter((participant) => {
    const identity = identityOf(participant);
    return !seen.has(identity) && seen.add(identity);
  });
}
