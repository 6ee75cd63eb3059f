/*
 * Looks up, reserves and cancels restaurant tables, with the values of each operation in the query
 * of its address.
 */
import { withQuery, type QueryValue } from '@/rules/address';
import { freeTables, PROBE_TIMES } from '@/rules/booking/tables';
import { Constants } from '@/theme/constants';
import type { PartnerBooking, TableQuery, TableReply, TableRequest, TablesReply } from '@/types/partner';

import { callExternalApi } from '../api/client';
import { unlessWebPage } from '../api/http';

const call = <Data>(operation: string, values: Record<string, QueryValue>) =>
  callExternalApi<Data>(withQuery(Constants.reserveOut.url + operation, values));

/**
 * Probes go out together, and a single failed one rejects the whole lookup instead of leaving a
 * gap in the day.
 */
export async function getAvailability({ placeId, date, persons }: TableQuery) {
  const replies = await Promise.all(
    PROBE_TIMES.map((time) =>
      call<TablesReply>('availability', { placeId, date, covers: persons, time }).then(unlessWebPage),
    ),
  );
  return freeTables(replies.map((reply) => reply.data));
}

export const makeReservation = (request: TableRequest) =>
  call<TableReply>('reserve', { ...request, partner: undefined });

export const cancelReserveOut = (booking: PartnerBooking) =>
  call<{ error?: string }>('cancel', { visitId: booking.visit_id });
