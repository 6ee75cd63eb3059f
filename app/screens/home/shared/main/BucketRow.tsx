/*
 * Turns one bucket into a titled row of tiles, or into nothing, title included, when `tilesOf`
 * returns none.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';

import { tilesOf } from '@/rules/home/tiles';
import { DataStore, UserStore } from '@/stores';
import type { Bucket } from '@/types/home';

import { CardStrip } from '../CardStrip';
import { Section } from '../Section';
import { RowTile, type TileHandlers } from './RowTile';

export const BucketRow = observer(function BucketRow({ bucket, ...handlers }: TileHandlers & { bucket: Bucket }) {
  // A tenant that isn't in the list, as before the list has loaded, counts as taking no
  // suggestions.
  const takesSuggestions = !!DataStore.tenants.find(({ id }) => id === UserStore.account.tenant.id)?.add_activities;
  // Keeps the same tiles while bucket and flag are unchanged, which lets the memoised `RowTile`
  // skip its work. It stands before the early return because hooks must run in each render.
  const tiles = useMemo(() => tilesOf(bucket, takesSuggestions), [bucket, takesSuggestions]);
  if (tiles.length === 0) return null;
  return (
    <Section testID="home-row" title={bucket.name}>
      <CardStrip data={tiles} draw={(tile) => <RowTile tile={tile} {...handlers} />} />
    </Section>
  );
});
