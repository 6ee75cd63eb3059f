/*
 * Answers as a booking platform would, with an activity's price groups and packages in a linked
 * resource format, and with its free slots for a day. Both routes look the activity up through
 * listedAt by the id in the path. For the activity itself, each option is flattened into a
 * resource and its shares, which go into one included list; the relationships then refer to
 * entries of that list by type and id.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import type { Option } from '../data/offers';
import { listedAt, slotsOf } from '../partners/slots';
import { checked } from '../support/http';
import type { World } from '../world';

type Link = { type: string; id: string };

/**
 * Drops everything but type and id, so relationships hold references and the full resources appear
 * just once, in the included list.
 */
const linkTo = ({ type, id }: Link) => ({ type, id });
const many = (resources: Link[]) => ({ data: resources.map(linkTo) });

/** So many of a price group: a rule of an option, or a part of a package. */
const share = (type: string, owner: Option, { amount, option }: { amount: number; option: number }) => ({
  type,
  id: `${owner.id}-${option}`,
  attributes: { amount },
  relationships: { price_group: { data: { type: 'price_groups', id: String(option) } } },
});

/**
 * Turns an option into its own resource followed by its shares. A package 7 that holds two of
 * option 3 gives packages "7" and packages_price_groups "7-3" with amount 2, which points to price
 * group "3".
 */
function resourcesOf(option: Option) {
  const isPackage = option.kind === 'package';
  const relation = isPackage ? 'packages_price_groups' : 'price_rules';
  // The holds list wins if there is one; otherwise a single needs entry becomes a list of one, and
  // an option with neither gets no shares.
  const shares = (option.holds ?? (option.needs ? [option.needs] : [])).map((part) => share(relation, option, part));
  // Ids are sent as strings. Only a price group carries a kind, with "ticket" for an option that
  // names none. The relationship's name matches the type of the shares it links to.
  const resource = {
    type: isPackage ? 'packages' : 'price_groups',
    id: String(option.id),
    attributes: { name: option.name.en, price: option.adult, ...(!isPackage && { kind: option.kind ?? 'ticket' }) },
    relationships: { [relation]: many(shares) },
  };
  return [resource, ...shares];
}

/**
 * The date must be a full date and time with a zone, as "Z" or an offset such as "+03:00"; a bare
 * date is refused.
 */
const dateQuery = z.object({ date: z.iso.datetime({ offset: true }) });

/** The booking platform. It is never told the app's language, so it answers in English. */
export const bookingPlatformRoutes = (world: World) =>
  new Hono()
    .basePath('/partners/platform/api/v1/activities/:id')

    .get('/', (c) => {
      const { activity, offer } = listedAt(world, 'booking_platform', c.req.param('id'));
      const included = offer.options.flatMap(resourcesOf);
      // Picks top-level links by type, so the shares stay in the included list and are reached
      // through the option that owns them.
      const all = (type: string) => many(included.filter((resource) => resource.type === type));
      return c.json({
        data: {
          type: 'activities',
          id: c.req.param('id'),
          attributes: { name: activity.name.en, availability: 20, timeslots: offer.needsDate ? true : null },
          relationships: { price_groups: all('price_groups'), packages: all('packages') },
        },
        included,
      });
    })

    .get('/availabilities', (c) => {
      const { activity } = listedAt(world, 'booking_platform', c.req.param('id'));
      // A moment, of which the platform knows no zone but its own.
      const day = new Date(checked(c.req.query(), dateQuery).date).toISOString().slice(0, 10);
      // The day is the one in UTC: 01:00 at +03:00 falls on the day before. A slot's time is taken
      // out and joined with that day, so "10:30" becomes a start_time ending in "T10:30:00Z".
      return c.json(
        slotsOf(world, activity, day).map(({ time, ...slot }) => ({ ...slot, start_time: `${day}T${time}:00Z` })),
      );
    });
