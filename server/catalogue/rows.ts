import { rows } from '../data/catalogue/curated';
import { type ActivitySeed, text } from '../data/catalogue/types';
import type { Translated } from '../support/http';
import { IDS_PER_CITY } from './promotions';
import { summariesOf } from './summary';
import { agesOf } from './taxonomy';
import { vendorsOf } from './vendors';
import { activitiesIn, kilometresBetween, type View } from './view';

const EXTRA_ROW_LENGTH = 6;

const rowOf = (view: View, number: number, name: string, seeds: ActivitySeed[]) => ({
  id: view.cityId * IDS_PER_CITY + number,
  name,
  activities: summariesOf(seeds, view),
});

export function activityRowsOf(view: View) {
  const filled = rows
    .map(({ name, holds }) => ({ name: name[view.locale], seeds: activitiesIn(view).filter(holds) }))
    .filter(({ seeds }) => seeds.length > 0);
  const count = view.world.home.rowCount ?? filled.length;
  return Array.from({ length: Math.ceil(count / (filled.length || 1)) })
    .flatMap((_, round) => filled.map(({ name, seeds }) => ({ name: round ? `${name} ${round + 1}` : name, seeds })))
    .slice(0, count)
    .map(({ name, seeds }, index) => rowOf(view, index + 1, name, seeds));
}

export const vendorRowOf = (view: View) => ({
  id: view.cityId * IDS_PER_CITY + 800,
  name: text('Places families love', 'أماكن تحبها العائلات')[view.locale],
  company_bucket: true,
  companies: vendorsOf(activitiesIn(view), view),
});

/** The rows that the app inserts itself; each is a list of one row, or empty. */
export function extraRowsOf(view: View, ages: number[]) {
  const { position } = view;
  const all = activitiesIn(view);
  const extra = (number: number, name: Translated, seeds: ActivitySeed[]) =>
    seeds.length ? [rowOf(view, number, name[view.locale], seeds.slice(0, EXTRA_ROW_LENGTH))] : [];
  const suited = all.filter((seed) => ages.length > 0 && ages.every((age) => agesOf(seed).includes(age)));
  const near = position ? all.toSorted((a, b) => kilometresBetween(position, a) - kilometresBetween(position, b)) : [];
  const viewed = all.filter(({ views }) => views > 0).sort((a, b) => b.views - a.views);
  const liked = all.toSorted((a, b) => b.favorites - a.favorites);
  return {
    recommended_activities: extra(801, text('Picked for your family', 'مختارة لعائلتك'), suited.reverse()),
    recommended_activities_order: 2,
    nearby_activities: extra(802, text('Near you', 'بالقرب منك'), near),
    nearby_activities_order: 4,
    recently_viewd_activities: extra(803, text('Recently viewed', 'شوهدت مؤخرًا'), viewed),
    recently_viewd_activities_order: 6,
    trending_activities: extra(804, text('Trending now', 'الأكثر رواجًا'), liked),
    trending_activities_order: 1,
  };
}
