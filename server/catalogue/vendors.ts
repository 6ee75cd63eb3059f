/*
 * Derives vendors, their locations and their pages from the activities they offer, since no
 * location is stored anywhere here. offeredBy gathers the activities behind an id, which may
 * belong to a vendor or to a location. vendorOf describes the whole vendor, locationOf narrows
 * that to one area, and vendorPage picks between them and adds the locations, activities and
 * reviews.
 */
import type { Company } from '../../app/types/activity';
import { type ActivitySeed, text } from '../data/catalogue/types';
import { found } from '../support/http';
import { openingDaysOf } from './calendar';
import { ratingOf, reviewRecord, reviewsOf } from './reviews';
import { cityRecordOf, companyOf, summariesOf, websiteOf } from './summary';
import { areaOf } from './taxonomy';
import { pictureOf, type View } from './view';

/** A location's id is its vendor's followed by its area's. */
const LOCATIONS_PER_VENDOR = 100;
/**
 * Vendor 101 in area 11 gives 101 * 100 + 11 = 10111. Area ids must stay below 100, or two vendors
 * could end up with the same location id.
 */
const locationIdOf = ({ companyId, areaId }: ActivitySeed) => companyId * LOCATIONS_PER_VENDOR + areaId;

/**
 * Keeps the first seed for each key, in the original order, so the order of the input decides
 * which activity represents a vendor or a location.
 */
const firstOfEach = (seeds: ActivitySeed[], key: (seed: ActivitySeed) => number) =>
  seeds.filter((seed, index) => seeds.findIndex((other) => key(other) === key(seed)) === index);

/**
 * One id serves for both kinds: 101 finds all activities of the vendor, 10111 just those in area
 * 11. This works while no vendor id equals a location id. The city of the view is not applied, so
 * activities elsewhere count too.
 */
const offeredBy = ({ world }: View, id: number) =>
  world.catalogue.activities.filter((seed) => seed.companyId === id || locationIdOf(seed) === id);

export function whereaboutsOf(seed: ActivitySeed, view: View) {
  const { locale } = view;
  const city = cityRecordOf(seed);
  // The address puts the area before the city, joined by the comma of the language. The phone
  // number is made up from the country of the city and ends in the vendor's id.
  return {
    address: [areaOf(seed).name[locale], city.names[locale]].join(text(', ', '، ')[locale]),
    latitude: seed.latitude,
    longitude: seed.longitude,
    hide_map: false,
    website: websiteOf(view, seed.companyId),
    phone: `${city.country_code === 'AE' ? '+9714' : '+96611'}0000${seed.companyId}`,
    available_days: openingDaysOf(seed, locale),
  };
}

/** The vendor of an activity, as lists get it. */
export function vendorOf(seed: ActivitySeed, view: View) {
  const { id, name, isCluster } = companyOf(seed);
  const { locale } = view;
  const offered = offeredBy(view, id);
  // The vendor's first activity lends its scene, with the given seed as the fallback if the vendor
  // offers nothing in the catalogue. Using the vendor's id as the picture's seed keeps the picture
  // the same whichever activity led here.
  const picture = pictureOf(view, (offered[0] ?? seed).scene, id);
  const city = cityRecordOf(seed).names[locale];
  // Activities in the same area share a location: 505 in area 12 with 509 and 513 in area 15 make
  // two locations for vendor 106, not three.
  const locations = firstOfEach(offered, locationIdOf);
  const excerpt = text(`Days out for families in ${city}.`, `نزهات للعائلات في ${city}.`)[locale];
  // A vendor with a single location is placed by its area, one with more by the city of the given
  // activity. The rating covers everything the vendor offers.
  return {
    id,
    name: name[locale],
    excerpt,
    description: [excerpt, ...offered.map((own) => own.excerpt[locale])],
    location: city,
    location_name: locations.length === 1 ? areaOf(seed).name[locale] : city,
    attachment: picture,
    attachment_large: picture,
    website: websiteOf(view, id),
    is_cluster: isCluster,
    location_count: locations.length,
    has_products: false,
    new_company: false,
    new_item: false,
    ...ratingOf(
      view,
      offered.map((own) => own.id),
    ),
  } satisfies Company;
}

/**
 * Takes one activity for each company, and that activity also decides which city the vendor is
 * shown in.
 */
export const vendorsOf = (seeds: ActivitySeed[], view: View) =>
  firstOfEach(seeds, ({ companyId }) => companyId).map((seed) => vendorOf(seed, view));

function locationOf(seed: ActivitySeed, view: View): Company {
  const company = vendorOf(seed, view);
  const picture = pictureOf(view, seed.scene, seed.id);
  // Narrower than the vendor's own list: just the activities in this area, which supply both the
  // rating and the summaries.
  const offered = offeredBy(view, locationIdOf(seed));
  // The order matters: the vendor's values come first, then the location's address and rating
  // replace them, and the fields below the spreads have the last word. A cluster's location is
  // named after its activity, others after the vendor. The whole vendor stays available under
  // company.
  return {
    ...company,
    ...whereaboutsOf(seed, view),
    ...ratingOf(
      view,
      offered.map(({ id }) => id),
    ),
    id: locationIdOf(seed),
    name: company.is_cluster ? seed.name[view.locale] : company.name,
    location_name: company.name,
    area_name: areaOf(seed).name[view.locale],
    branch: null,
    attachment: picture,
    attachment_large: picture,
    is_cluster: false,
    location_count: 1,
    activities: summariesOf(offered, view),
    company,
  };
}

/** The page of a vendor, or of one of its locations. */
export function vendorPage(id: number, view: View): Company {
  const offered = offeredBy(view, id);
  // An id that matches nothing leaves an empty list, so found receives undefined before anything
  // below reads the first activity.
  const first = found(offered[0], 'Company');
  const ids = offered.map((seed) => seed.id);
  // The first activity shows which kind of id came in: its companyId equals a vendor's id but not
  // a location's. For a location, the list of locations holds that one location alone.
  return {
    ...(first.companyId === id ? vendorOf(first, view) : locationOf(first, view)),
    ...ratingOf(view, ids),
    attachments: offered.map((seed) => pictureOf(view, seed.scene, seed.id)),
    locations: firstOfEach(offered, locationIdOf).map((seed) => locationOf(seed, view)),
    activities: summariesOf(offered, view),
    reviews: reviewsOf(view, ids).map((review) => reviewRecord(review, view)),
  };
}
