/*
 * Shows the reviews of the current city and account under a banner with a search field. Each
 * mounted `Feed` makes one `ReviewFeed`, opens it after the first draw and hands it to the rows,
 * so that they share one set of likes, drafts and entries. Search text goes from the banner into
 * that feed, and the list redraws from its `entries`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { BackButton, Colors, Header, Images, List, Page, ReviewSearch, StatusView } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { ReviewFeed, UserStore } from '@/stores';

import { ReviewFeedItem } from './ReviewFeedItem';

/**
 * The picture and the veil are positioned absolutely and come first, so the header and the search
 * field are drawn over them.
 */
function Banner({ onSearch }: { onSearch: (text: string) => void }) {
  const nav = useNav();
  return (
    <View style={styles.banner}>
      <Image aria-hidden source={Images.reviewsHeader.src} resizeMode="cover" style={styles.picture} />
      <View style={[styles.picture, styles.veil]} />
      <Header
        title={t('shared.reviews')}
        color={Colors.light}
        statusbar="light"
        left={<BackButton light onPress={() => nav.open('Home')} />}
        style={styles.bar}
      />
      <ReviewSearch onChangeText={onSearch} />
    </View>
  );
}

const Feed = observer(function Feed() {
  // Passed as a function, so that a feed is built for the first draw only and not again at each
  // redraw.
  const [feed] = useState(() => new ReviewFeed());
  const [isSearching, setSearching] = useState(false);
  // `void` keeps the promise from being returned, as React would take a returned value for the
  // effect's clean-up function.
  useEffect(() => void feed.open(), [feed]);

  // An empty text ends the search, yet still goes to the feed so that it can drop the old one.
  // `isSearching` only picks the message for an empty list.
  function search(text: string) {
    setSearching(text !== '');
    void feed.search(text);
  }

  // `reload` is taken off the feed and called on its own, so it has to work without `this`.
  const { entries, loading, failed, refreshing, reload } = feed;
  return (
    <Page header={<Banner onSearch={search} />}>
      <List
        testID="reviews"
        data={entries}
        keyExtractor={({ type, id }) => `${type} ${id}`}
        maxToRenderPerBatch={7}
        keyboardDismissMode="on-drag"
        refreshing={refreshing}
        onRefresh={reload}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          <StatusView
            load={{ loading, failed, reload }}
            message={t(isSearching ? 'search.nothing_found' : 'stream.no_reviews')}
          />
        }
        renderItem={({ item }) => <ReviewFeedItem review={item} feed={feed} />}
      />
    </Page>
  );
});

/** The tab stays mounted: another city or account begins a new visit. */
export default observer(function ReviewsFeed() {
  // A new key makes React discard `Feed` with its state and build another. The space keeps pairs
  // apart: city 1 with account 23 gives `1 23`, city 12 with account 3 gives `12 3`.
  const { id, tenant } = UserStore.account;
  return <Feed key={`${tenant.id} ${id}`} />;
});

const PICTURE_HEIGHT = 153;
// The search field hangs over the picture's lower edge by this much.
const OVERHANG = 32;

/**
 * The banner is at least 153 + 32 = 185 high while the picture stops at 153. `space-between`
 * pushes the search field to the bottom, which is what makes it hang over the edge.
 */
const styles = StyleSheet.create({
  banner: { justifyContent: 'space-between', minHeight: PICTURE_HEIGHT + OVERHANG, marginBottom: 6 },
  picture: { position: 'absolute', top: 0, width: '100%', height: PICTURE_HEIGHT },
  veil: { opacity: 0.1, backgroundColor: Colors.black },
  bar: { borderBottomWidth: 0 },
  list: { paddingTop: 12, paddingHorizontal: '5%' },
});
