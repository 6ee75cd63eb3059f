/*
 * Draws two teasers of the blog from the posts in `TavoHorizontalHomeStore`. Each takes up to
 * three posts from the front of the list, gives the first a wide card and the others small ones,
 * and draws nothing when the list is empty. The cards supply picture, frame and tap, while the
 * texts are passed in as children, so both teasers share the cards and differ in their texts. As
 * observers they follow the store when its posts change.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, Glyph, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { summaryOf } from '@/rules/feed/posts';
import { truncateString } from '@/rules/text/truncate';
import { useNav } from '@/services/navigation';
import { TavoHorizontalHomeStore } from '@/stores';
import type { BlogPost } from '@/types/blog';

import { CardStrip } from '../CardStrip';
import { Cover } from '../Cover';
import { feedLook } from '../feedParts';
import { openPost } from './openPost';

/** "Our Blog", with a link to all posts. */
export function BlogTitle({ link }: { link: string }) {
  const { open } = useNav();
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.heading}>
        {t('home.blogPosts')}
      </Text>
      <Touchable hitSlop={12} onPress={() => open('ActivityFlow', { screen: 'BlogPosts' })} style={styles.link}>
        <Text style={styles.linkText}>{link}</Text>
        <Glyph mirror name="right" size={14} color={Colors.positivedarker} />
      </Touchable>
    </View>
  );
}

/**
 * The caller chooses the texts, so a card knows nothing of summaries or title lengths.
 */
type CardProps = { post: BlogPost; children: ReactElement };

/**
 * The tap that opens the post belongs to the text side. Picture and texts share the width 2 to 3:
 * on a screen 400 wide, margins of 15 leave 370, which makes 148 and 222.
 */
function WideCard({ post, children }: CardProps) {
  const nav = useNav();
  return (
    <View style={[feedLook.card, styles.wide]}>
      <Cover of={post} style={styles.sidePicture} />
      <Touchable onPress={() => openPost(nav, post)} style={styles.sideTexts}>
        {children}
      </Touchable>
    </View>
  );
}

/**
 * Here the whole card takes the tap. The width comes from the caller, because a scrolling row and
 * a fixed pair need different ones.
 */
function SmallCard({ post, width, children }: CardProps & { width: number }) {
  const nav = useNav();
  return (
    <Touchable onPress={() => openPost(nav, post)} style={[feedLook.card, styles.small, { width }]}>
      <Cover of={post} style={styles.topPicture} />
      {children}
    </Touchable>
  );
}

/**
 * The title's limit varies with the card, 40 characters on the wide one and 50 on a small one,
 * while the summary's stays at 80. The arrow's automatic top margin pushes it to the bottom of the
 * card, however short the texts are.
 */
const withSummary = (post: BlogPost, titleLength: number) => (
  <View style={styles.texts}>
    <Text style={styles.title}>{truncateString(post.title, titleLength)}</Text>
    <Text style={styles.summary}>{truncateString(summaryOf(post.description), 80)}</Text>
    <Glyph mirror name="arrow-right-circle" color={Colors.positivedarker} style={styles.arrow} />
  </View>
);

/**
 * "Read more" is plain text here: the tap is handled by the card around it.
 */
const titleAlone = (post: BlogPost) => (
  <View style={styles.texts}>
    <Text style={styles.title}>{truncateString(post.title, 23)}</Text>
    <View style={[styles.link, styles.last]}>
      <Text style={styles.linkText}>{t('shared.readMore')}</Text>
      <Glyph name="arrow-right" size={14} color={Colors.positivedarker} />
    </View>
  </View>
);

/** The three newest posts: one wide card, and two in a row that scrolls. */
export const BloggerSliderA = observer(function BloggerSliderA() {
  // The order is the store's own; nothing is sorted here. `slice` makes a new array, so the
  // store's list is untouched, and `others` holds two posts at most and may be empty.
  const [first, ...others] = TavoHorizontalHomeStore.blogPosts.slice(0, 3);
  // Leaves the heading out as well, so no title stands above an empty space.
  if (!first) return null;
  const draw = (post: BlogPost) => (
    <SmallCard post={post} width={0.6 * Constants.width}>
      {withSummary(post, 50)}
    </SmallCard>
  );
  return (
    <View>
      <BlogTitle link={t('shared.readMore')} />
      <WideCard post={first}>{withSummary(first, 40)}</WideCard>
      <CardStrip data={others} draw={draw} />
    </View>
  );
});

/** The same without a heading and without summaries. */
export const BloggerSliderB = observer(function BloggerSliderB() {
  // The small cards fill the row exactly: on a screen 400 wide each is 400 / 2 - 20 = 180, or 190
  // with its margins, and two of them with the row's padding of 10 on both sides make 400. A
  // change to the margin or the padding has to change the 20 too.
  const [first, ...others] = TavoHorizontalHomeStore.blogPosts.slice(0, 3);
  if (!first) return null;
  return (
    <View>
      <WideCard post={first}>{titleAlone(first)}</WideCard>
      <View style={styles.pair}>
        {others.map((post) => (
          <SmallCard key={post.id} post={post} width={Constants.width / 2 - 20}>
            {titleAlone(post)}
          </SmallCard>
        ))}
      </View>
    </View>
  );
});

/**
 * Shared by cards and pictures, so that a picture's outer corners follow those of its card: the
 * start side on the wide card, the top on a small one.
 */
const RADIUS = 12;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15, paddingVertical: 10 },
  heading: { flex: 1, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.positivedarker },
  wide: { flexDirection: 'row', minHeight: 104, marginHorizontal: 15, marginVertical: 5, borderRadius: RADIUS },
  sidePicture: { flex: 2, borderTopStartRadius: RADIUS, borderBottomStartRadius: RADIUS },
  sideTexts: { flex: 3 },
  pair: { flexDirection: 'row', paddingHorizontal: 10 },
  small: { minHeight: 199, margin: 5, borderRadius: RADIUS },
  topPicture: { height: 120, borderTopStartRadius: RADIUS, borderTopEndRadius: RADIUS },
  texts: { flexGrow: 1, gap: 4, padding: 10 },
  title: { fontSize: Fonts.s, lineHeight: 18, fontWeight: 'bold', color: Colors.dark },
  summary: { fontSize: Fonts.xs, lineHeight: 17, color: Colors.royal },
  arrow: { alignSelf: 'flex-end', marginTop: 'auto' },
  last: { marginTop: 'auto' },
});
