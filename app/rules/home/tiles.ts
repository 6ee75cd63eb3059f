import type { Company } from '@/types/activity';
import type { Bucket, BucketEntry } from '@/types/home';

export type Tile =
  | { kind: 'entry'; entry: BucketEntry }
  | { kind: 'vendor'; vendor: Company }
  | { kind: 'add'; what: 'idea' | 'activity' };

const ADD_TILE_EVERY = 4;

/** What a row of the main home shows, in order. Where families may suggest something, every fourth entry invites them. */
export function tilesOf({ name, companies, activities }: Bucket, cityTakesSuggestions: boolean): Tile[] {
  if (companies?.length) return companies.map((vendor) => ({ kind: 'vendor', vendor }));
  const isForIdeas = !!name?.toLowerCase().includes('tavo at home');
  const invitation: Tile[] =
    isForIdeas || cityTakesSuggestions ? [{ kind: 'add', what: isForIdeas ? 'idea' : 'activity' }] : [];
  return (activities ?? []).flatMap((entry, index): Tile[] => [
    { kind: 'entry', entry },
    ...((index + 1) % ADD_TILE_EVERY === 0 ? invitation : []),
  ]);
}
