/*
 * Shows photos, reviews and activities mixed in one list, fetched whole in a single request. The
 * loader passes the reviews to `learnLikes` and then returns all entries, and each row picks its
 * contents by `type`. Coming to the front loads the stream again.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import {
  List,
  Loader,
  Page,
  StreamActivity,
  StreamItem,
  StreamPhotos,
  StreamReview,
  useIsInFront,
  useLoad,
} from '@/components';
import { t } from '@/i18n';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { learnLikes } from '@/stores';

import { NothingYet } from './shared/NothingYet';

export default function Stream() {
  const isInFront = useIsInFront();
  // `learnLikes` runs before the entries are returned, so the likes are handed over before the
  // rows that show them are drawn.
  const { data, loading, refreshing, reload } = useLoad(async () => {
    const entries = listOf((await Api.getStream()).data.streams);
    learnLikes(entries.filter(({ type }) => type === 'review'));
    return entries;
  }, []);
  // Leaving the front runs this too, but does nothing. `reload` has to stay the same function
  // between draws, or each draw would start another load.
  useEffect(() => {
    if (isInFront) void reload();
  }, [isInFront, reload]);

  // The key joins type and id because different types may share a number: `photo 5` and `review 5`
  // stay two rows.
  return (
    <Page title={t('shared.reviews')}>
      <List
        data={data}
        // Not by position: a row's like button stays with the review that it was first given.
        keyExtractor={({ type, id }) => `${type} ${id}`}
        maxToRenderPerBatch={7}
        refreshing={refreshing}
        onRefresh={reload}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          loading ? <Loader /> : <NothingYet title={t('stream.no_data_title')} subtitle={t('stream.no_data_desc')} />
        }
        renderItem={({ item }) => (
          <StreamItem data={item}>
            {item.type === 'photo' && <StreamPhotos data={item} />}
            {item.type === 'review' && <StreamReview data={item} />}
            {item.type === 'activity' && <StreamActivity data={item} />}
          </StreamItem>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 12 } });
