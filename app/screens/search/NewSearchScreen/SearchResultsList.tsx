import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';

import { Loader } from '@/components';
import { withDecimal } from '@/rules/money';
import { activityResults, isInScrollBand, oldPriceText, priceText } from '@/rules/search/results';
import { Segment } from '@/services/analytics';
import { TavoSearchStoreNew as store, UserStore } from '@/stores';
import type { SearchResultData } from '@/types/search';

import { ResultCard } from '../shared/ResultCard';
import { ResultList } from '../shared/ResultList';

const SCROLL_SAMPLE_MS = 400;

const SearchResultCard = observer(function SearchResultCard({ data }: { data: SearchResultData }) {
  return (
    <ResultCard
      data={data}
      price={priceText(withDecimal(data.new_price), UserStore.currency)}
      oldPrice={oldPriceText(data.old_price, UserStore.currency)}
      onOpen={() => Segment.track('activitySelected', { id: data.activity_id, name: data.name, source: 'search' })}
    />
  );
});

export const SearchResultsList = observer(function SearchResultsList({ header }: { header: ReactElement | null }) {
  const isWaiting = store.loading || store.locating;
  return (
    <ResultList
      results={isWaiting ? [] : activityResults(store.searchItems)}
      Card={SearchResultCard}
      header={header}
      empty={isWaiting ? <Loader /> : null}
      scrollEventThrottle={SCROLL_SAMPLE_MS}
      onScroll={({ nativeEvent }) => isInScrollBand(nativeEvent.contentOffset.y) && Segment.track('searchScroll')}
    />
  );
});
