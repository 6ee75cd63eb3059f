/*
 * Shows the blog posts of the horizontal home as wide cards under a blog title. The strip hands
 * each post to `draw`, which builds the card from the post alone. Summary and date are prepared by
 * the rules for posts, so the card does no formatting.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, Text } from '@/components';
import { t } from '@/i18n';
import { publishedOn, summaryOf } from '@/rules/feed/posts';
import { TavoHorizontalHomeStore } from '@/stores';
import type { BlogPost } from '@/types/blog';

import { BlogTitle } from '../shared/blog/teasers';
import { CardStrip } from '../shared/CardStrip';
import { Cover } from '../shared/Cover';
import { Fact } from '../shared/Fact';
import { feedLook } from '../shared/feedParts';

/**
 * Stands outside the component and so keeps one identity across renders; it must not read
 * component state. Only the first author is named, and a post without authors shows just the date.
 */
const draw = (post: BlogPost) => (
  <View style={[feedLook.card, styles.card]}>
    <Cover of={post} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.title}>{post.title}</Text>
      <Text numberOfLines={3} style={styles.summary}>
        {summaryOf(post.description)}
      </Text>
      <View style={styles.facts}>
        {post.authors.length > 0 && <Fact glyph="user" text={post.authors[0]?.name} />}
        <Fact glyph="calendar" text={publishedOn(post.published)} />
      </View>
    </View>
  </View>
);

/** All posts, with author and date. It only shows: nothing in it opens. */
export const TavoBloggerSlider = observer(function TavoBloggerSlider() {
  // The title comes with a link text, but the wrapper takes no touches, so pressing it does
  // nothing. The cards lie outside the wrapper and can still be scrolled.
  return (
    <View>
      <View style={styles.still}>
        <BlogTitle link={t('home.viewAll')} />
      </View>
      <CardStrip data={TavoHorizontalHomeStore.blogPosts} draw={draw} />
    </View>
  );
});

/**
 * At the least height of 302 the picture takes 150 and leaves 152 for the texts. That part grows
 * to fill the card, and the automatic top margin pushes the facts to the bottom edge, also under a
 * short summary.
 */
const styles = StyleSheet.create({
  still: { pointerEvents: 'none' },
  card: { flexGrow: 1, width: 0.85 * Constants.width, minHeight: 302, margin: 5, borderRadius: 12, overflow: 'hidden' },
  picture: { height: 150 },
  texts: { flexGrow: 1, gap: 6, padding: 12 },
  title: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
  summary: { fontSize: Fonts.xs, lineHeight: 18, color: Colors.royal },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 'auto' },
});
