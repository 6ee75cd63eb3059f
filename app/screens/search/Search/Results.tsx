/*
 * Turns the store's ads, companies and activities into one list of rows, and shows a loader or a
 * message when there is no list to show. `Results` observes `DataStore` and builds the rows; the
 * memoised `Rows` draws them and reports scrolling through the shared `scrolling` object. A row
 * that wants to play a video hands its url up to `Results`, which owns the modal, so the list is
 * left alone when it opens or closes.
 */
import { observer } from 'mobx-react-lite';
import { memo, useCallback, useEffect, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { ActivityResult, LinkButton, List, Loader, SearchCardCompany, StatusView, VideoModal } from '@/components';
import { t } from '@/i18n';
import { ratingOf } from '@/rules/activity/cards';
import { resultRows, type ResultRow } from '@/rules/search/classicScreen';
import { openVendor } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { DataStore } from '@/stores';
import type { Company } from '@/types/activity';

import type { Scrolling } from './scrolling';

/**
 * Created once, outside any component: a new component type on each render would make React
 * remount the list and lose its position.
 */
const AnimatedList = Animated.createAnimatedComponent(List<ResultRow>);
const keyOf = ({ key }: ResultRow) => key;

function Organiser({ company }: { company: Company }) {
  const nav = useNav();
  return (
    <SearchCardCompany
      activity={company}
      source={company.attachment}
      rating={ratingOf(company)}
      new={company.new_company}
      title={company.name}
      cluster={company.is_cluster}
      locations={company.location_count}
      excerpt={company.excerpt}
      sharingDisabled
      onPress={() => openVendor(nav, company)}
    />
  );
}

type ListProps = { rows: ResultRow[]; top: number; scrolling: Scrolling; onVideo: (url: string) => void };

const Rows = memo(function Rows({ rows, top, scrolling, onVideo }: ListProps) {
  const { attach, onScroll, snap, forget } = scrolling;
  // Only the cleanup matters. When loading or an empty result unmounts the list, the offset goes
  // back to 0 and the chips unfold for the next list.
  useEffect(() => forget, [forget]);

  // Depends on `onVideo` alone, which is a state setter and so stays the same; the list gets no
  // new `renderItem` when the rows change.
  const renderItem = useCallback(
    ({ item }: { item: ResultRow }) => {
      if (item.kind === 'company') return <Organiser company={item.company} />;
      if (item.kind === 'activity') {
        return <ActivityResult activity={item.activity} source="search" handleVideoModal={onVideo} />;
      }
      // The remaining kind of row carries a count. Pressing it sets the flag that `resultRows`
      // takes, so `Results` computes the rows again.
      const unfold = () => DataStore.set({ showAllCompanies: true });
      return (
        <LinkButton icon="plus_circle" title={t('search.organizers', { organizers: item.count })} onPress={unfold} />
      );
    },
    [onVideo],
  );

  return (
    <AnimatedList
      testID="results"
      ref={attach}
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderItem}
      // A header, not a padding: the list counts it when it decides which rows to draw.
      ListHeaderComponent={<View style={{ height: top }} />}
      initialNumToRender={5}
      windowSize={5}
      keyboardDismissMode="on-drag"
      scrollEventThrottle={16}
      onScroll={onScroll}
      onScrollEndDrag={snap}
    />
  );
});

type Props = Pick<ListProps, 'top' | 'scrolling'> & { isTyping: boolean };

export const Results = observer(function Results({ top, scrolling, isTyping }: Props) {
  const [video, setVideo] = useState<string | null>(null);
  // `loading` is compared as a number: the list needs exactly 0, and anything above 0 shows the
  // loader, even if older rows are still in the store.
  const { ads, companyResults, searchResults, showAllCompanies, loading } = DataStore;
  const rows = useMemo(
    () => resultRows({ ads, companyResults, searchResults, showAllCompanies }),
    [ads, companyResults, searchResults, showAllCompanies],
  );
  return (
    <>
      {loading === 0 && rows.length > 0 ? (
        <Rows rows={rows} top={top} scrolling={scrolling} onVideo={setVideo} />
      ) : (
        <View style={[{ marginTop: top }, isTyping ? styles.aboveKeyboard : styles.whole]}>
          {loading > 0 ? <Loader /> : <StatusView message={t('search.nothing_found')} />}
        </View>
      )}
      <VideoModal url={video} onClose={() => setVideo(null)} />
    </>
  );
});

const styles = StyleSheet.create({ whole: { flex: 1 }, aboveKeyboard: { height: 130 } });
