import type { ContactMessage } from '../app/types/account';
import type { AppConfigReply } from '../app/types/config';
import { createGame, type GameType } from './catalogue/game';
import { createHome } from './catalogue/promotions';
import { createCatalogue } from './catalogue/state';
import { sampleUsers } from './data/users';
import { createPartners } from './partners/state';
import { createPayments, type Booking, type LedgerEntry } from './payments/state';
import type { LoggedEvent } from './routes/eventLog';
import { createClock } from './support/clock';

const sampleConfig = (): AppConfigReply => ({
  app_header_style: null,
  app_theme: null,
  cached_version: 1,
  categories_style: null,
  enable_merit_ui: true,
  enable_mobily_ui: 'true',
  force_update: false,
  navigation_bar: null,
  parent_categories_style: null,
  payment_gateway: 'checkout',
  reservations_style: 'floating',
  search_button_style: 'middle',
  search_field_style: 'below',
  home_screen: '1',
  enable_alrajhi_earn_ui: 'true',
  enable_tamara: 'true',
  service_fees: { apply: false, amount: 2.5, percentage: 5 },
  website_header_theme: null,
});

/** All that the server remembers. Tests read it, and change it to set a scene. */
export const createWorld = (config: AppConfigReply = {}, game?: GameType) => ({
  config: { ...sampleConfig(), ...config },
  clock: createClock(),
  users: sampleUsers(),
  partners: createPartners(),
  accounts: { lastId: 1000, messages: [] as (ContactMessage & { userId: number | null })[] },
  events: [] as LoggedEvent[],
  socialEvents: [] as LoggedEvent[],
  catalogue: createCatalogue(),
  reservations: [] as Booking[],
  payments: createPayments(),
  /** Every debit of every paid payment, and nothing else. */
  ledger: [] as LedgerEntry[],
  home: createHome(),
  game: createGame(game),
});

export type World = ReturnType<typeof createWorld>;

/** The homes ask for a survey and show a take-over advert, and every member has a phone number to give. */
export const withPopUps = (world: World): World => ({
  ...world,
  home: { ...world.home, survey: true, takeover: true },
  users: world.users.map((user) => ({ ...user, phone: null })),
});
