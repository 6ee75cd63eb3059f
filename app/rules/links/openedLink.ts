import type { alone, beforeId } from './linkWords';
import { idAfter, originOf, pathOf, referralCodeOf } from './parts';

export type LinkTarget =
  | { kind: 'activity'; id: string; referral_code: string }
  | { kind: 'package' | 'collection'; id: string }
  | { kind: 'review'; id: string; review_id: string }
  | { kind: 'blogPost'; url: string }
  | { kind: 'bookings' | 'inviteFriends' | 'game' | 'tabBar' };

/** The addresses of the web site, and of the hosts that belong to the app itself. */
export type LinkHosts = { site: string; app: string[] };

type WordBeforeId = (typeof beforeId)[number];
type Word = WordBeforeId | (typeof alone)[number];

/**
 * The link's path with "/" at both ends. In the app's scheme it begins right behind the "//", or with a single "/". What
 * web addresses call "activities" is "activity" there; further back than behind a language it names something else, such
 * as a category of posts.
 */
function closedPathOf(link: string): string {
  if (!/^https?:/i.test(link)) return `${pathOf(link.replace(/^[^:/?#]+:\/?(?=\/)/, ''))}/`;
  return `${pathOf(link)}/`.replace(/^(\/\w\w)?\/activities\//, '$1/activity/');
}

function isOnSite(link: string, { site, app }: LinkHosts): boolean {
  const isAt = (host: string) => originOf(host) === originOf(link).toLowerCase();
  return isAt(site) && !app.some(isAt);
}

/** Where a link that opened the app leads, step by step: a review opens over its activity. */
export function openedLinkTargets(link: string, hosts: LinkHosts): LinkTarget[] {
  const path = closedPathOf(link);
  const has = (word: Word) => path.includes(`/${word}/`);
  const idOf = (word: WordBeforeId) => idAfter(path, `/${word}/`);

  const activity = idOf('activity');
  const bundle = idOf('packages');
  const collection = idOf('collections') ?? idOf('sub_buckets') ?? idOf('explore');
  const review = /[?&]review_id=([\w-]+)/.exec(link)?.[1];

  const targets: LinkTarget[] = [];
  if (activity) targets.push({ kind: 'activity', id: activity, referral_code: referralCodeOf(link) });
  if (bundle) targets.push({ kind: 'package', id: bundle });
  if (has('bookings')) targets.push({ kind: 'bookings' });
  if (has('invitefriends')) targets.push({ kind: 'inviteFriends' });
  if (collection) targets.push({ kind: 'collection', id: collection });
  if (activity && review) targets.push({ kind: 'review', id: activity, review_id: review });
  if (has('game')) targets.push({ kind: 'game' });
  if (targets.length > 0 || path.includes('/reservations/')) return targets;

  if (has('profile')) return [{ kind: 'tabBar' }];
  return isOnSite(link, hosts) && /[^/]/.test(path) ? [{ kind: 'blogPost', url: link }] : [];
}
