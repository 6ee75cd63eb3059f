import dayjs from 'dayjs';
import { DomUtils, parseDocument } from 'htmlparser2';

const BARE_ELEMENT = /<(\w+)>(.*?)<\/\1>/;

/** What a post's description holds in its first element without attributes; those before it are pictures and frames. */
export function summaryOf(description: string | null | undefined): string {
  const inner = BARE_ELEMENT.exec(description ?? '')?.[2] ?? '';
  return DomUtils.textContent(parseDocument(inner));
}

export type Pictured = { avatar_url?: string | null; links?: readonly { url: string }[] | null };

/** The picture of a collection or of a post, which names it in its second link. */
export const coverOf = ({ avatar_url, links }: Pictured): string | undefined =>
  avatar_url || links?.[1]?.url || undefined;

/** A post's day in the running language; nothing for a date that can't be read. */
export function publishedOn(published: string | null | undefined): string {
  const day = dayjs(published || null);
  return day.isValid() ? day.format(day.locale() === 'ar' ? 'D MMMM YYYY' : 'MMMM D, YYYY') : '';
}
