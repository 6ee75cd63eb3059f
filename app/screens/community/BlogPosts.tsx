import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';

import {
  BackButton,
  Colors,
  Fonts,
  Glyph,
  Header,
  Images,
  List,
  NoResults,
  Page,
  RemoteImage,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { coverOf, summaryOf } from '@/rules/feed/posts';
import { truncateString } from '@/rules/text/truncate';
import { useNav } from '@/services/navigation';
import { TavoHorizontalHomeStore } from '@/stores';
import type { BlogPost } from '@/types/blog';

function PostCard({ post }: { post: BlogPost }) {
  const nav = useNav();
  const summary = truncateString(summaryOf(post.description), 70);
  return (
    <View style={styles.card}>
      <RemoteImage uri={coverOf(post)} style={styles.picture} />
      <Touchable onPress={() => nav.open('BlogDetails', { item: post })} style={styles.texts}>
        <Text style={styles.title}>{truncateString(post.title, 40)}</Text>
        {!!summary && <Text style={styles.summary}>{summary}</Text>}
        <View style={styles.more}>
          <Text style={styles.moreText}>{t('shared.read_more')}</Text>
          <Glyph mirror name="arrow-right" size={14} color={Colors.positivedarker} />
        </View>
      </Touchable>
    </View>
  );
}

export default observer(function BlogPosts() {
  return (
    <Page header={null}>
      <Image aria-hidden source={Images.registerBg.src} resizeMode="stretch" style={styles.background} />
      <Header screen="blogs" left={<BackButton />} style={styles.bar} />
      <List
        data={TavoHorizontalHomeStore.blogPosts}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.list}
        ListEmptyComponent={NoResults}
        renderItem={({ item }) => <PostCard post={item} />}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: '100%', height: '100%' },
  bar: { borderBottomWidth: 0 },
  list: { gap: 14, padding: 16 },
  card: {
    flexDirection: 'row',
    minHeight: 130,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.light,
    boxShadow: `0 1px 6px ${Colors.shadow}`,
  },
  picture: { flex: 1 },
  texts: { flex: 1.5, gap: 6, padding: 12 },
  title: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  summary: { fontSize: Fonts.xs, lineHeight: 18, color: Colors.royal },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 'auto' },
  moreText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.positivedarker },
});
