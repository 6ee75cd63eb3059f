/** Servers send some switches as flags and some as texts, and screens tell the two apart: never convert them. */
export type Switch = boolean | string;

export type ServiceFees = { apply: boolean; amount: number; percentage: number };

export type AppConfig = {
  app_header_style: string | null;
  app_theme: string | null;
  cached_version: number;
  categories_style: string | null;
  enable_merit_ui: Switch;
  enable_mobily_ui: Switch;
  force_update: boolean;
  navigation_bar: string | null;
  parent_categories_style: string | null;
  payment_gateway: string | null;
  reservations_style: string;
  search_button_style: string;
  search_field_style: string;
  /** The number 1 means the classic screens; the text "1" the main home among the newer ones. */
  home_screen: number | string;
  enable_alrajhi_earn_ui: Switch;
  enable_tamara: Switch;
  fees: ServiceFees;
  user_email_valid: boolean;
  user_phone_valid: boolean;
  user_name_valid: boolean;
  website_header_theme: string | null;
};

export type AppConfigReply = Partial<Omit<AppConfig, 'fees'>> & {
  service_fees?: Partial<ServiceFees> | null;
  wallet_balance?: number | null;
};
