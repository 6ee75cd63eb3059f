import type { Scene } from '../../pictures';
import type { Translated } from '../../support/http';

export const text = (en: string, ar: string): Translated => ({ en, ar });

/** Who sells: we, the ticket supplier, the booking platform, the restaurant partner, the vendor's site, or nobody. */
export type Booking = 'tavo' | 'rayna' | 'booking_platform' | 'restaurant' | 'link' | 'none';

export type ActivitySeed = {
  id: number;
  cityId: number;
  areaId: number;
  companyId: number;
  /** Gives the pictures, the sub-category and the category. */
  scene: Scene;
  name: Translated;
  excerpt: Translated;
  booking: Booking;
  /** `booking`, where the app itself sells the tickets. */
  book_now: string | null;
  /** Of one adult's ticket; 0 is free. */
  price: number;
  /** The price before the deal, if there is one. */
  originalPrice: number | null;
  /** Youngest and oldest; 99 is 13 and over. */
  ages: [number, number];
  kind: 'place' | 'event' | 'class';
  /** First and last day, counted from today. */
  runs: [number, number];
  /** 0 is Sunday. */
  weekdays: number[];
  hours: [string, string];
  latitude: number;
  longitude: number;
  cashback: number;
  promoCode: string | null;
  hasDocument: boolean;
  hasVideo: boolean;
  /** Shown as an advert above the results of a search. */
  featured: boolean;
  favorites: number;
  views: number;
  addedDaysAgo: number;
  /** Laid over the activity's records, for a test that needs an unusual one. */
  overrides?: Record<string, unknown>;
};
