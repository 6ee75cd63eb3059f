/*
 * Composes the rows of activities for the homes, both the regular ones from the rows table and the
 * extra ones that the app places itself. listsOf builds all lists that need shuffling together, in
 * screen order, so that neighbouring rows don't open with the same cards. activityRowsOf and
 * extraRowsOf then each take their share of that result, and need the same ages to fit together.
 */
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

/** What stood in front of an earlier row, and most of all of the last one, stands further back in the next. */
function varied(lists: ActivitySeed[][]) {
  // Higher means seen later. Row r gives its second card 2r and its first 2r + 1, and an unseen
  // one ranks as -1. If row 0 opens with A, B, then row 1 with A, B, D becomes D, B, A. The sort
  // is stable, so unseen cards keep their order.
  const seen = new Map<ActivitySeed, number>();
  const lastSeen = (seed: ActivitySeed) => seen.get(seed) ?? -1;
  return lists.map((list, row) => {
    const seeds = list.toSorted((a, b) => lastSeen(a) - lastSeen(b));
    const [first, second] = seeds;
    if (second) seen.set(second, 2 * row);
    if (first) seen.set(first, 2 * row + 1);
    return seeds;
  });
}

/** The main home's lists that aren't in an order of their own, by their places on the screen. */
function listsOf(view: View, ages: number[]) {
  const all = activitiesIn(view);
  const liked = all.toSorted((a, b) => b.favorites - a.favorites).slice(0, EXTRA_ROW_LENGTH);
  // An activity must suit all the ages given. Without ages the list is empty, where every alone
  // would have let everything through.
  const suited = all.filter((seed) => ages.length > 0 && ages.every((age) => agesOf(seed).includes(age))).reverse();
  const [first = [], second = [], ...others] = rows.map(({ holds }) => all.filter(holds));
  // The order is that of the screen: the extra rows stand between the regular ones while varied
  // runs. They are then taken out from front to back. Removing the liked list at 1 moves the
  // suited one from 3 to 2, so the two splices can't be swapped. What remains lines up with the
  // rows table again.
  const lists = varied([first, liked, second, suited, ...others]);
  const [trending = []] = lists.splice(1, 1);
  const [picked = []] = lists.splice(2, 1);
  return { own: lists, trending, picked };
}

export function activityRowsOf(view: View, ages: number[] = []) {
  const { own } = listsOf(view, ages);
  const filled = rows
    .map(({ name }, index) => ({ name: name[view.locale], seeds: own[index] ?? [] }))
    // One card alone looks forgotten.
    .filter(({ seeds }) => seeds.length > 1);
  // Without a set count there is one round. With 6 rows and a count of 15, three rounds make 18,
  // cut to 15, and the repeats get names ending in 2 and 3. The || 1 prevents dividing by zero
  // when no row is filled; the result is then empty whatever the count.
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
  // Cuts to six only here, after the order is settled. An empty list sends no row, although the
  // order keys below are sent regardless.
  const extra = (number: number, name: Translated, seeds: ActivitySeed[]) =>
    seeds.length ? [rowOf(view, number, name[view.locale], seeds.slice(0, EXTRA_ROW_LENGTH))] : [];
  const near = position ? all.toSorted((a, b) => kilometresBetween(position, a) - kilometresBetween(position, b)) : [];
  const viewed = all.filter(({ views }) => views > 0).sort((a, b) => b.views - a.views);
  const { trending, picked } = listsOf(view, ages);
  return {
    recommended_activities: extra(801, text('Picked for your family', 'مختارة لعائلتك'), picked),
    recommended_activities_order: 2,
    nearby_activities: extra(802, text('Near you', 'بالقرب منك'), near),
    nearby_activities_order: 4,
    recently_viewd_activities: extra(803, text('Recently viewed', 'شوهدت مؤخرًا'), viewed),
    recently_viewd_activities_order: 6,
    trending_activities: extra(804, text('Trending now', 'الأكثر رواجًا'), trending),
    trending_activities_order: 1,
  };
}
