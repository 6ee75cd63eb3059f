/*
 * Lists what the home area's screens are opened with, where `undefined` alone means that a screen
 * takes nothing.
 */
import type { TakeOverAd } from '../feed';
import type { Deal } from '../home';

/** Of both ids, the plain one counts. */
type CuratedId = { id?: number | string; bucket?: { id: number | string } };

export type HomeRoutes = {
  Home: undefined;
  AppUpdate: undefined;
  Track: undefined;
  Bucket: CuratedId;
  Explore: CuratedId;
  DealModal: { deal: Deal };
  TakeOverAd: { data: TakeOverAd };
  ReviewModal: { isAppReview?: boolean } | undefined;
};
