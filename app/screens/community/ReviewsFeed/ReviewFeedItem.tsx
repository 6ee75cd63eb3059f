/*
 * Draws one review as a card, with like and reply controls under it and then its comments with
 * controls of their own. Likes, drafts and hiding belong to the `feed` that the parent passes in;
 * the item itself remembers only whether its reply sheet is up. Actions that change something go
 * through `gated`, which either runs them or asks for a log-in. Opening the activity needs no
 * log-in, and sharing makes its own check.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar, Colors, Fonts, Glyph, Icon, TapArea, Text, Touchable, type GlyphName } from '@/components';
import { t } from '@/i18n';
import { listOf } from '@/rules/records';
import { askToLogIn, openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { Actions, UserStore, type ReviewFeed } from '@/stores';
import type { StreamEntry } from '@/types/review';

import { look } from './look';
import { ReplySheet } from './ReplySheet';

/**
 * Counted in characters and compared with `>`: a name of 35 keeps the normal size, one of 36 gets
 * the smaller font.
 */
const LONG_NAME = 35;

/**
 * `isOn` both colours the title and tells screen readers that the control is selected; controls
 * without such a state leave it out. The minimum height of 36 plus 4 of `hitSlop` above and below
 * gives a touch height of 44, the same as a `GlyphControl`.
 */
function TextControl({ title, isOn, onPress }: { title: string; isOn?: boolean; onPress: () => void }) {
  return (
    <Touchable aria-selected={isOn} hitSlop={{ top: 4, bottom: 4 }} onPress={onPress} style={styles.textControl}>
      <Text style={[styles.controlTitle, isOn && styles.on]}>{title}</Text>
    </Touchable>
  );
}

/**
 * A glyph has no text for a screen reader to read out, so `label` is required here.
 */
function GlyphControl({ name, label, onPress }: { name: GlyphName; label: string; onPress: () => void }) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.glyphControl}>
      <Glyph name={name} size={18} color={Colors.royal} />
    </Touchable>
  );
}

/**
 * `feed` must be the one that `review` came from, because the actions hand it nothing but ids.
 */
type Props = { review: StreamEntry; feed: ReviewFeed };

export const ReviewFeedItem = observer(function ReviewFeedItem({ review, feed }: Props) {
  const nav = useNav();
  const [isReplying, setReplying] = useState(false);
  const { id, activity, author, avatar_url, stars, content, date } = review;

  // Builds a press handler and runs nothing while drawing. The log-in is checked at the press, so
  // a row drawn before logging in works afterwards. The action isn't passed on to `askToLogIn`:
  // after logging in, the person has to press again.
  const gated = (action: () => unknown) => () => void (UserStore.isLoggedIn ? action() : askToLogIn(nav));
  const showActivity = () => activity && openActivity(nav, activity);

  // Doesn't use `gated`, because here the log-in request carries the activity along. The first
  // check also narrows `activity` to a present value for the calls below.
  function shareReview() {
    if (!activity) return;
    if (UserStore.isLoggedIn) void Actions.shareReview(activity, id);
    else askToLogIn(nav, { activity });
  }

  // The log-in is checked again although opening the sheet needed it too, since it can end while
  // the sheet is up. The second pair of brackets is needed: `gated` only returns a handler.
  // `postReply` gets just the id, under which the feed already has the draft.
  function post() {
    setReplying(false);
    gated(() => feed.postReply(id))();
  }

  // The `!!` matters for `stars`: a plain `0 && …` would yield the number 0, and React Native
  // raises an error for a bare number outside a `Text`. Without an activity the card still shows,
  // but with no name and no share button, and pressing it does nothing.
  return (
    <View testID={`review-${id}`} style={styles.item}>
      <TapArea onPress={showActivity} style={styles.card}>
        <View style={styles.author}>
          <Avatar uri={avatar_url} />
          {!!stars && (
            <View accessible role="img" aria-label={t('a11y.rating', { rating: stars })} style={styles.author}>
              <Text style={look.name}>{stars}</Text>
              <Icon icon="fill_star_large" size={14} />
            </View>
          )}
        </View>
        <Touchable onPress={showActivity} style={look.texts}>
          <Text style={look.name}>{author}</Text>
          <Text style={[styles.activity, (activity?.name?.length ?? 0) > LONG_NAME && styles.longName]}>
            {activity?.name}
          </Text>
          {!!content && <Text style={look.text}>{content}</Text>}
        </Touchable>
        <View style={styles.glyphs}>
          {activity && <GlyphControl name="share-2" label={t('a11y.share')} onPress={shareReview} />}
          <GlyphControl name="trash-2" label={t('a11y.hideReview')} onPress={gated(() => feed.hide(id))} />
        </View>
      </TapArea>

      <View style={styles.controls}>
        <TextControl
          title={t('shared.like.singular')}
          isOn={feed.isLiked(id)}
          onPress={gated(() => feed.toggleLike(id))}
        />
        <TextControl title={t('shared.reply')} onPress={gated(() => setReplying(true))} />
        <Text style={styles.date}>{date}</Text>
      </View>

      {listOf(review.comments).map((comment) => (
        <View key={comment.id} style={styles.comment}>
          <View style={[look.row, styles.bubble]}>
            <Avatar />
            <View style={look.texts}>
              <Text style={look.name}>{comment.user?.name}</Text>
              <Text style={look.text}>{comment.comment}</Text>
            </View>
          </View>
          <View style={styles.controls}>
            <TextControl
              title={t('shared.like.singular')}
              isOn={feed.isCommentLiked(comment.id)}
              onPress={gated(() => feed.toggleCommentLike(id, comment.id))}
            />
            <TextControl title={t('shared.remove')} onPress={gated(() => feed.hideComment(id, comment.id))} />
          </View>
        </View>
      ))}

      {isReplying && <ReplySheet review={review} feed={feed} onPost={post} close={() => setReplying(false)} />}
    </View>
  );
});

/**
 * The card's two glyph buttons stack to 2 × 44 = 88. The margin of -10 above and below lets them
 * claim only 68 of the card's inner height, and they reach into its padding of 12 with 2 to spare.
 * A change to one of these numbers has to consider the others.
 */
const styles = StyleSheet.create({
  item: { paddingBottom: 10 },
  card: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 12,
    paddingStart: 12,
    borderRadius: 12,
    backgroundColor: Colors.light,
    boxShadow: `0 1px 6px ${Colors.shadow}`,
  },
  author: { alignItems: 'center', gap: 2 },
  activity: { fontSize: 14, color: Colors.positivedarker },
  longName: { fontSize: Fonts.xxs },
  glyphs: { justifyContent: 'space-between', marginVertical: -10 },
  glyphControl: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  controls: { flexDirection: 'row', alignItems: 'center' },
  textControl: { justifyContent: 'center', minHeight: 36, paddingHorizontal: 12 },
  controlTitle: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.darkGey },
  on: { color: Colors.positive },
  date: { marginStart: 'auto', marginEnd: 12, fontSize: Fonts.xs, color: Colors.royal },
  comment: { marginStart: 36 },
  bubble: { padding: 10, borderRadius: 12, backgroundColor: Colors.stable },
});
