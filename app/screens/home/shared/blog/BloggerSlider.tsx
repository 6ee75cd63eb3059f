/*
 * Draws a strip of cards, either collections or blog posts, as `type` says. Both kinds share the
 * card look and the strip, but differ in width, texts and destination. A tap is tracked first and
 * then opens the collection or the post, without waiting for the tracking.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, ReadMoreText, TapArea, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { publishedOn, summaryOf } from '@/rules/feed/posts';
import { Segment } from '@/services/analytics';
import { openCollection } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import type { BlogPost } from '@/types/blog';
import type { Collection } from '@/types/home';

import { CardStrip } from '../CardStrip';
import { Cover } from '../Cover';
import { feedLook } from '../feedParts';
import { openPost } from './openPost';

/**
 * The text block appears when there is a name or a blogger's name, and each line is drawn by
 * itself, so one may be missing. Without both, the card is just its picture.
 */
function CollectionCard({ collection }: { collection: Collection }) {
  const nav = useNav();
  const { id, name, blogger_name } = collection;

  function select() {
    void Segment.track('collectionSelected', { id, name });
    // Only the id is handed on, unlike a post, which travels whole.
    openCollection(nav, id);
  }

  return (
    <Touchable onPress={select} style={[feedLook.card, styles.card, styles.collection]}>
      <Cover of={collection} style={[styles.picture, styles.collectionPicture]} />
      {!!(name || blogger_name) && (
        <View style={styles.texts}>
          {!!name && <Text style={styles.title}>{name}</Text>}
          {!!blogger_name && <Text style={styles.note}>{`${t('shared.by')} ${blogger_name}`}</Text>}
        </View>
      )}
    </Touchable>
  );
}

/**
 * Picture and heading sit in a Touchable, the expandable summary outside it but still within the
 * TapArea; both run the same `select`. A post without a title shows neither date nor summary.
 */
function PostCard({ post }: { post: BlogPost }) {
  const nav = useNav();
  const summary = summaryOf(post.description);

  function select() {
    void Segment.track('blogclicked', { id: post.id });
    openPost(nav, post);
  }

  return (
    <TapArea onPress={select} style={[feedLook.card, styles.card, styles.post]}>
      <Touchable onPress={select}>
        <Cover of={post} style={[styles.picture, styles.postPicture]} />
        {!!post.title && (
          <View style={styles.heading}>
            <Text numberOfLines={2} style={styles.title}>
              {post.title}
            </Text>
            <Text style={styles.note}>{publishedOn(post.published)}</Text>
          </View>
        )}
      </Touchable>
      {!!post.title && !!summary && (
        <View style={styles.summary}>
          <ReadMoreText text={summary} numberOfLines={3} textStyle={styles.note} />
        </View>
      )}
    </TapArea>
  );
}

/**
 * `type` and `data` belong together: testing the one tells TypeScript which items the other holds.
 * This works while both are destructured from the same props.
 */
type Props = { type: 'collection'; data: readonly Collection[] } | { type: 'blogPosts'; data: readonly BlogPost[] };

export function BloggerSlider({ type, data }: Props) {
  if (type === 'blogPosts') return <CardStrip data={data} first={3} draw={(post) => <PostCard post={post} />} />;
  return <CardStrip data={data} first={3} draw={(collection) => <CollectionCard collection={collection} />} />;
}

/**
 * A collection's picture keeps the ratio 202 to 110: on a screen 404 wide the card is 161.6 wide
 * and the picture 88 high. Below a width of 400 `minWidth` holds the card at 160, while the height
 * still follows the screen.
 */
const styles = StyleSheet.create({
  card: { minWidth: 160, margin: 5, borderRadius: 8 },
  collection: { width: 0.4 * Constants.width },
  post: { width: 0.8 * Constants.width },
  picture: { borderTopStartRadius: 8, borderTopEndRadius: 8 },
  collectionPicture: { height: ((0.4 * Constants.width) / 202) * 110 },
  postPicture: { height: 150 },
  texts: { gap: 2, minHeight: 65, padding: 10 },
  heading: { gap: 2, padding: 10 },
  summary: { paddingHorizontal: 10, paddingBottom: 10 },
  title: { fontSize: Fonts.s, lineHeight: 18, fontWeight: 'bold', color: Colors.dark },
  note: { fontSize: Fonts.xs, lineHeight: 18, color: Colors.royal },
});
