import { reaction, when } from 'mobx';

import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { localeKeptIn, tenantOf } from '@/rules/city';
import { nothingIfGone } from '@/rules/failure';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Activity, Company } from '@/types/activity';
import type { City } from '@/types/city';
import type { BookableOption, PlatformFields } from '@/types/ticket';

import { cities } from '../data/cities';
import { dataState } from '../data/state';
import { learnLikes } from '../reviews/likes';
import { settleIn } from '../user/accountCity';
import { user } from '../user/state';

type PlatformDetails = PlatformFields & { time_options?: BookableOption[] };

const language = () => user.account.tenant.locale ?? 'en';

async function fetchActivity(id: number | string): Promise<Activity> {
  const { data: activity } = await Api.getActivity(id);
  if (!activity?.id) throw new Error('The reply is no activity');
  learnLikes(activity.reviews);
  // One that names no gateway has none, whatever the configuration's is.
  return { ...activity, payment_gateway: activity.payment_gateway ?? '' };
}

async function cityWithId(id: Activity['tenant']): Promise<City> {
  if (dataState.tenants.length === 0) await cities.getTenants();
  const city = dataState.tenants.find((entry) => entry.id === id);
  if (!city) throw new Error(`The activity's city ${id} is unknown`);
  return city;
}

function askToSwitch(title: string, city: City, inLanguage = language()): Promise<boolean> {
  const name = city.names?.[inLanguage] ?? city.name;
  return new Promise((answer) =>
    alert(title, t('activity.change_city', { city: name }), [
      { text: t('activity.yes'), onPress: () => answer(true) },
      { text: t('activity.no'), style: 'cancel', onPress: () => answer(false) },
    ]),
  );
}

/** Unlike the city screen this never restarts the app, which would lose the activity. */
const switchTo = (city: City) => settleIn(tenantOf(city, localeKeptIn(city, language())));

function reportSwitch(city: City) {
  void Segment.track('citySelected', { city: city.name, source: 'activity' });
  Segment.setCity(city.names?.en ?? city.name, city.id, language());
}

/** One that names no city is everywhere. */
const isHere = ({ tenant }: Pick<Activity, 'tenant'>) => tenant == null || tenant === user.account.tenant.id;

/** False when the family would rather stay in its own city. */
async function enterCityOf(activity: Activity, inFront: () => Promise<void>): Promise<boolean> {
  if (isHere(activity)) return true;
  const city = await cityWithId(activity.tenant);
  await inFront();
  if (isHere(activity)) return true;
  if (!(await askToSwitch(activity.name ?? '', city))) return false;
  switchTo(city);
  reportSwitch(city);
  return true;
}

export const FIRST_CITY = 1;

/** For what the server refuses without saying whose city it is. False when the family would rather stay. */
async function enterFirstCity(inFront: () => Promise<void>): Promise<boolean> {
  if (user.account.tenant.id === FIRST_CITY) throw new Error('Refused in the first city too');
  const city = await cityWithId(FIRST_CITY);
  await inFront();
  const agreed = await askToSwitch('', city, 'en');
  if (agreed) switchTo(city);
  return agreed;
}

/** For a collection, which is on screen already: a city that stays unknown isn't offered. False after a "No". */
async function offerCity(tenant: Activity['tenant'], inFront: () => Promise<void>): Promise<boolean> {
  await when(() => user.firstTime !== null);
  const city = isHere({ tenant }) ? undefined : await cityWithId(tenant).catch(() => undefined);
  if (!city) return true;
  await inFront();
  if (isHere({ tenant })) return true;
  const agreed = await askToSwitch('', city, 'en');
  if (agreed) switchTo(city);
  return agreed;
}

export const ActivityStore = {
  isHere,
  enterCityOf,
  enterFirstCity,
  offerCity,

  /**
   * The whole record, once the account is in the activity's city; null when the family declines to go there.
   * `inFront` resolves when the screen is the one on top, and never for one that was closed.
   */
  async load(id: number | string, inFront: () => Promise<void>): Promise<Activity | null> {
    // The stored account knows the language to ask in.
    await when(() => user.firstTime !== null);
    const askedIn = language();
    const activity = await fetchActivity(id);
    if (!(await enterCityOf(activity, inFront))) return null;
    return language() === askedIn ? activity : fetchActivity(id);
  },

  /** What the booking platform adds to an activity that is sold there. Nothing when the platform doesn't answer. */
  async platformDetailsOf(activity: Activity): Promise<PlatformDetails | undefined> {
    if (!activity.bookingplatform_id) return {};
    try {
      const { timeslots, capacity, options } = await Api.getBookingPlatformActivity(activity.bookingplatform_id);
      return { needsDate: !!timeslots, capacity, time_options: options };
    } catch (error) {
      log('Booking platform error:', error);
      return undefined;
    }
  },

  countView(id: number | string): void {
    Api.trackView(id).catch((error) => log('Count view error:', error));
  },

  /** Nothing for one that was taken down. */
  async loadVendor(id: number): Promise<Company | undefined> {
    try {
      const { data: company } = await Api.getCompany(id);
      if (!company?.id) throw new Error('The reply is no vendor');
      learnLikes(company.reviews);
      return company;
    } catch (error) {
      log('Load vendor error:', error);
      return nothingIfGone(error);
    }
  },

  /** Reloads a page after a review or a comment was posted; of several, the one opened first. Answers its remover. */
  onReloadRequest(reload: () => unknown): () => void {
    // Left raised from a time when no page was open, the flag would never change again.
    dataState.set({ needsReload: false });
    return reaction(
      () => dataState.needsReload,
      (isAsked) => {
        if (!isAsked) return;
        dataState.set({ needsReload: false });
        reload();
      },
    );
  },
};
