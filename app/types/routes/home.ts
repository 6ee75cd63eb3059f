import type { Sparse } from '../activity';
import type { TakeOverAd } from '../feed';
import type { Deal } from '../home';

export type HomeRoutes = {
  Home: undefined;
  AppUpdate: undefined;
  Track: undefined;
  Bucket: object | undefined;
  Explore: { id?: number | string; bucket?: { id: number | string } };
  DealModal: { deal: Deal };
  TakeOverAd: { data: TakeOverAd };
  ReviewModal: object | undefined;
};
