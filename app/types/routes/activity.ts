import type { Activity, Company } from '../activity';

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
  Schedule: object | undefined;
  Hours: object | undefined;
  /** `url` is the path of a public document on the main server. */
  Pdf: { url: string };
  PDFTicket: { reservID: number; token: string | null; tenantID: number | null };
  Reviews: { activity: Activity | Company };
  Vendor: { company: { id: number } };
};
