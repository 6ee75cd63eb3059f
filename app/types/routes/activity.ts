import type { Activity, ActivityTerm, Company, OpeningDay } from '../activity';

export type ActivityParams = {
  /** What is known already: a card's summary, or the id and the referral code from a link. */
  activity?: Omit<Activity, 'id'> & { id: number | string };
  id?: number | string;
  /** With `id`: goes on to the ticket screen once that activity has loaded. */
  redirect_to_buy?: boolean;
};

export type ActivityRoutes = {
  Activity: ActivityParams;
  Reservation: ActivityParams;
  /** `available_days` are the activity's own, listed for a term without a start date. */
  Schedule: { term: ActivityTerm; available_days?: OpeningDay[] | null };
  Hours: { hours: OpeningDay[] };
  /** `url` is the path of a public document on the main server. */
  Pdf: { url: string };
  PDFTicket: { reservID: number; token: string | null; tenantID: number | null };
  Reviews: { activity: Activity | Company };
  Vendor: { company: Company };
};
