export type Visit = { id: number; placeId: number; date: string; time: string; covers: number };

export const createPartners = () => ({
  /** Places sold through the app, by activity, day and slot. */
  taken: {} as Record<string, number>,
  /** The bookings that the ticket supplier has cancelled. */
  cancelled: [] as string[],
  /** The restaurant partner's tables. Those to begin with belong to the sample bookings. */
  visits: Array.from({ length: 9 }, (_, index): Visit => ({
    id: 7001 + index,
    placeId: 0,
    date: '',
    time: '',
    covers: 2,
  })),
  lastVisitId: 8000,
});
