import { idAfter, segmentAfter } from './parts';
import { webAddress } from './webAddress';

export type AdTarget =
  { kind: 'activity' | 'bucket' | 'category' | 'package'; id: string } | { kind: 'page'; address: string };

function screenTarget(link: string): AdTarget | null {
  const target = (kind: 'activity' | 'bucket' | 'package', id: string | null) => (id ? { kind, id } : null);
  if (link.includes('activities')) {
    const marker = link.includes('dashboard') && link.includes('activity/') ? 'activity/' : 'activities/';
    return target('activity', idAfter(link, marker));
  }
  if (link.includes('sub_buckets')) return target('bucket', idAfter(link, 'sub_buckets/'));
  return target('package', idAfter(link, 'packages/'));
}

/** Where an advert's link leads: to a screen of the app if it names one, else to its web page, else nowhere. */
export function adTarget(link: string | null | undefined): AdTarget | null {
  if (!link) return null;
  if (link.includes('categories') && !/activities|sub_buckets/.test(link)) {
    const id = segmentAfter(link, 'categories/');
    return id !== null && Number.isFinite(Number(id)) ? { kind: 'category', id } : null;
  }
  const address = webAddress(link);
  return screenTarget(link) ?? (address ? { kind: 'page', address } : null);
}

/** The referral campaign that a home advert's link names, unless it names something that ranks higher. */
export const campaignOf = (link: string | null | undefined): string | null =>
  link && !/activities|sub_buckets|categories/.test(link) ? idAfter(link, 'campaigns/') : null;
