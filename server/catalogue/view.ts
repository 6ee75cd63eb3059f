/*
 * Gathers what the answers depend on from a request: language, origin, city, position and user.
 * The resulting View is passed through the catalogue functions, which therefore need no request
 * themselves. Pictures, the activities of a city and distances are worked out here too, as several
 * modules share them.
 */
import type { Context } from 'hono';

import type { Coordinates } from '../../app/types/activity';
import type { User } from '../data/users';
import type { Scene } from '../pictures';
import { cityOf, visitorOf } from '../support/auth';
import { type Locale, localeOf, originOf } from '../support/http';
import type { World } from '../world';

/** Who looks at the catalogue, from where, and in which language. */
export type View = {
  world: World;
  locale: Locale;
  origin: string;
  cityId: number;
  /**
   * Left out by anonymousViewOf; viewOf fills it in when there is a visitor.
   */
  user?: User;
  position?: Coordinates;
};

export function anonymousViewOf(c: Context, world: World): View {
  const latitude = Number.parseFloat(c.req.query('latitude') ?? '');
  const longitude = Number.parseFloat(c.req.query('longitude') ?? '');
  // The sum is NaN when either number is missing or unreadable, so one test covers both. Half a
  // position is dropped, while 0 remains a valid coordinate.
  const position = Number.isFinite(latitude + longitude) ? { latitude, longitude } : undefined;
  return { world, locale: localeOf(c), origin: originOf(c), cityId: cityOf(c).id, position };
}

/**
 * Asynchronous because of the visitor lookup; callers that don't need the user can use
 * anonymousViewOf without waiting.
 */
export async function viewOf(c: Context, world: World): Promise<View> {
  return { ...anonymousViewOf(c, world), user: await visitorOf(c, world) };
}

/**
 * Asks for the origin alone, so it can be called without a full view.
 */
export const pictureOf = ({ origin }: Pick<View, 'origin'>, scene: Scene, seed: number) =>
  `${origin}/pictures/${scene}/${seed}.svg`;

export const activitiesIn = ({ world, cityId }: View) =>
  world.catalogue.activities.filter((activity) => activity.cityId === cityId);

const KILOMETRES_PER_DEGREE = 111.2;

/** Flat-earth arithmetic, which is good enough within a country. */
export function kilometresBetween(a: Coordinates, b: Coordinates): number {
  // Degrees of longitude get narrower away from the equator, hence the cosine, which needs
  // radians. Only the latitude of a is used.
  const across = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180);
  // Multiplying by 10 before rounding and dividing after keeps one decimal. From (25.2048,
  // 55.2508) to (25.1972, 55.2744) the differences are 0.0076 and about 0.0214 degrees, which
  // gives 2.5 kilometres.
  return Math.round(Math.hypot(a.latitude - b.latitude, across) * KILOMETRES_PER_DEGREE * 10) / 10;
}
