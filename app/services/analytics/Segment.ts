import { analytics } from '@/platform/analytics';
import { engagement, type NotificationChannel } from '@/platform/engagement';
import { homeType, withoutNames } from '@/rules/analytics';
import { log } from '@/services/log';
import { Constants } from '@/theme/constants';
import type { AccountEssentials } from '@/types/account';

import { backendTrackableEvents, type EventName, type EventProperties, supportedEvents } from './events';
import { Tracking } from './Tracking';

/** What analytics reads of the stores, each time anew. */
export interface AnalyticsSources {
  cityName(): string | null | undefined;
  homeScreen(): unknown;
  /** The account's `clevertapDetails`. */
  profile(): object;
  essentials(): AccountEssentials;
}

const CHANNELS: NotificationChannel[] = [
  { id: 'deals', name: 'deals', description: 'deals', importance: 5, badge: false },
  { id: 'bookings', name: 'bookings', description: 'bookings', importance: 1, badge: true },
];

let sources: AnalyticsSources | undefined;

/** Hardly anybody waits for analytics, so a failure is logged here; those who do wait still see it. */
function watched(work: Promise<void>): Promise<void> {
  work.catch((error: unknown) => log('Analytics error:', error));
  return work;
}

async function send(name: EventName, properties: EventProperties): Promise<void> {
  // Read before any wait: the event belongs to whoever is signed in now.
  const essentials = sources?.essentials();
  void watched(engagement.recordEvent(name, properties));
  await analytics.logEvent(name, withoutNames(properties));
  if (essentials && backendTrackableEvents.includes(name)) void Tracking.tracker(properties, essentials, name);
}

/** The app's one entry for analytics. */
export const Segment = {
  init(given: AnalyticsSources): void {
    sources = given;
    void watched(engagement.start(CHANNELS));
  },

  login(): void {
    void watched(engagement.logIn(sources?.profile() ?? {}));
  },

  setLocation(latitude: number, longitude: number): void {
    void watched(engagement.setLocation(latitude, longitude));
  },

  setAccount(properties: EventProperties = {}): void {
    void Segment.track('accountCreated', Object.assign(properties, sources?.profile()));
  },

  setCity(city: string | null, cityId: number | null, language: string | null): void {
    void watched(engagement.updateProfile({ city, city_id: cityId, language }));
  },

  setPhone(phone: string): void {
    void watched(engagement.updateProfile({ Phone: phone }));
  },

  /** Writes the city, the events' version and the home type into `properties`, and sends the event. */
  track(name: EventName, properties: EventProperties = {}): Promise<void> {
    if (!supportedEvents.includes(name)) {
      log(`Event not found! ${name}`);
      return Promise.resolve();
    }
    const city = sources?.cityName();
    if (city) properties.city = city;
    properties.version = Constants.clevertapEventsVersion;
    properties.homeType = homeType(sources?.homeScreen());
    return watched(send(name, { ...properties }));
  },
};
