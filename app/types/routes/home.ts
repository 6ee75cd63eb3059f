import type { Sparse } from '../activity';
import type { Deal } from '../home';

export type HomeRoutes = {
  Home: undefined;
  AppUpdate: undefined;
  Track: undefined;
  Bucket: object | undefined;
  Explore: { id?: number | string; bucket?: { id: number | string } };
  DealModal: { deal: Deal };
  TakeOverAd: { data: Sparse<{ image_url: string; title: string; description: string; ticket_url: string }> };
  ReviewModal: object | undefined;
};
