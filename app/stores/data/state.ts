import { allAges } from '@/rules/search/ages';
import type { Named } from '@/types/account';
import type { Activity } from '@/types/activity';
import type { City } from '@/types/city';
import type { GameEvent } from '@/types/game';
import type { ReservationBody } from '@/types/ticket';

import { createState } from '../support/state';

export const data = createState(() => ({
  tenants: [] as City[],
  /** The app version of the over-the-air update that is running, if one is. */
  coreVersion: undefined as string | undefined,
  categories: [] as Named[],
  sub_categories: [] as Named[],
  areas: [] as Named[],
  ages: allAges(),
  weekend_start_date: null as string | null,
  weekend_end_date: null as string | null,
  currentGameEvent: null as GameEvent | null,
  wheelData: [] as { id: number }[],
  wheelCodes: [] as { id: number }[],

  // What screens hand to each other.
  /** The app was opened by a link or a notification: the homes keep their pop-ups back. */
  fromExternal: false,
  showAds: false,
  loadActivity: null as Activity | null,
  /** A review or a comment was posted since the activity was loaded. */
  needsReload: false,
  useTamara: false,
  showActivityShare: false,
  packageActivityType: '',
  /** The step of a package's booking; `reservations` and `allTerms` gather what the steps yield. */
  ticketIndex: 0,
  reservations: [] as ReservationBody[],
  allTerms: '',
  checkout_stc_number: '',
  stcOTPData: { reservation_id: null as number | null, otp_value: '' },
  stcLoading: false,
}));
