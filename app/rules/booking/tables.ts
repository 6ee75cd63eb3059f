import type { FreeTables, TablesReply } from '@/types/partner';

/** The restaurant partner answers for a time and its two neighbours, so these cover the day. It wants "8:30". */
export const PROBE_TIMES = '8:30 10:00 11:30 13:00 14:30 16:00 17:30 19:00 20:30 22:00 23:30'.split(' ');

export function freeTables(replies: TablesReply[]): FreeTables {
  const areas = replies.flatMap((reply) => (reply?.success ? (reply.result?.results?.slice(0, 1) ?? []) : []));
  const times = areas
    .flatMap((area) => [area.previous, area.current, area.next])
    .flatMap((slot) => (slot?.available === 'AVAILABLE' ? [`${slot.time[0]}:${slot.time[1] || '00'}`] : []));
  return { availability: [...new Set(times)], areaId: areas.find((area) => area.areaId)?.areaId ?? null };
}
