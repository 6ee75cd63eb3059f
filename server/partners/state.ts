export type Visit = { id: number; placeId: number; date: string; time: string; covers: number };

export const createPartners = () => ({
  /** Places sold through the app, by activity, day and slot. */
  taken: {} as Record<string, number>,
  /** The bookings that the ticket supplier has cancelled. */
  cancelled: [] as string[],
  /** The restaurant partner's tables. */
  visits: [{ id: 7001, placeId: 7504, date: '2027-01-15', time: '13:00', covers: 2 }] as Visit[],
  lastVisitId: 8000,
});
