/*
 * Lists the activities found by the search store, with a status view in place of an empty list.
 * Each card adds its formatted prices and records an event when opened.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';

import { StatusView } from '@/components';
import { priceIfAny } from '@/rules/money';
import { activityResults, isInScrollBand } from '@/rules/search/results';
import { Segment } from '@/services/analytics';
import { TavoSearchStoreNew as store, UserStore } from '@/stores';
import type { SearchResultData } from '@/types/search';

import { ResultCard } from '../shared/ResultCard';
import { ResultList } from '../shared/ResultList';

/**
 * Spaces out the scroll events, so the band test sees samples of the position and may send several
 * events.
 */
const SCROLL_SAMPLE_MS = 400;

/**
 * Both prices pass through priceIfAny before formatting, and the two use different formats.
 */
const SearchResultCard = observer(function SearchResultCard({ data }: { data: SearchResultData }) {
  return (
    <ResultCard
      data={data}
      price={UserStore.priceText(priceIfAny(data.new_price), 'grouped')}
      oldPrice={UserStore.priceText(priceIfAny(data.old_price), 'asSent')}
      onOpen={() => Segment.track('activitySelected', { id: data.activity_id, name: data.name, source: 'search' })}
    />
  );
});

export const SearchResultsList = observer(function SearchResultsList({ header }: { header?: ReactElement }) {
  // Finding the location counts as waiting too, and earlier results are hidden meanwhile.
  const isWaiting = store.loading || store.locating;
  return (
    <ResultList
      results={isWaiting ? [] : activityResults(store.searchItems)}
      Card={SearchResultCard}
      header={header}
      empty={<StatusView load={{ loading: isWaiting, failed: store.failed, reload: () => store.search(true) }} />}
      scrollEventThrottle={SCROLL_SAMPLE_MS}
      onScroll={({ nativeEvent }) => isInScrollBand(nativeEvent.contentOffset.y) && Segment.track('searchScroll')}
    />
  );
});
