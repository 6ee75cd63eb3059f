import type { AppConfig } from '@/types/config';

import { createState } from '../support/state';

export const defaults = (): AppConfig => ({
  app_header_style: null,
  app_theme: null,
  cached_version: 0,
  categories_style: null,
  enable_merit_ui: false,
  enable_mobily_ui: true,
  force_update: false,
  navigation_bar: null,
  parent_categories_style: null,
  payment_gateway: 'checkout',
  reservations_style: 'floating',
  search_button_style: 'middle',
  search_field_style: 'below',
  home_screen: 1,
  enable_alrajhi_earn_ui: false,
  enable_tamara: false,
  fees: { apply: false, amount: 2.5, percentage: 5 },
  user_email_valid: false,
  user_phone_valid: false,
  user_name_valid: false,
  website_header_theme: null,
});

/** Unlike other stores' fields these outlast a sign-out: a personal one belongs in `PERSONAL_CONFIG` of `survivors.ts`. */
export const config = createState(() => ({
  ...defaults(),
  enable_blogs: true,
  enable_reviews: true,
  /** The generation of the screens. Only the number 1 as `home_screen` chooses the older one. */
  isClassic: true,
  loadingConfigurations: false,
  /** The city for which a load last ended, well or not. */
  endedFor: null as number | null,
  /** The city and token for which one last succeeded. */
  loadedFor: null as string | null,
  /** Grows with each load that ends for the present city and token. */
  loadsEnded: 0,
  FCMToken: null as string | null,
}));
