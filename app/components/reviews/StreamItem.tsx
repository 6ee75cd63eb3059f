/*
 * Renders an entry of the community stream. `StreamItem` draws the card and header and takes its
 * body as children, so the caller picks the body component and hands the same entry to both. The
 * header leads to the entry's activity, and the bodies reuse the photo row and review card shared
 * with other views.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { sentenceOf } from '@/rules/community/entries';
import { listOf } from '@/rules/records';
import { openActivity } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { Actions } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { StreamEntry } from '@/types/review';

import { ShareButton } from '../buttons/ShareButton';
import { RatingLabel } from '../cards/labels';
import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { Byline } from './Byline';
import { ReviewCard } from './ReviewCard';
import { StreamPhotoRow } from './StreamPhoto';

type Props = { data: StreamEntry };

/**
 * Shared by the padding of the photo body and the row inside it. The row cancels exactly this
 * much, so two different values would make the photos stop short of the card's edge or overrun it.
 */
const MARGIN = 12;

/** The card of a stream entry: its author's header over one of the three bodies below. */
export function StreamItem({ data, children }: PropsWithChildren<Props>) {
  const nav = useNav();
  const { id, activity, avatar_url, date, stars } = data;
  const sentence = sentenceOf(data, {
    photo: t('stream.photo'),
    review: t('stream.review'),
    activity: t('stream.activity'),
    at: t('stream.at'),
  });
  // An entry without an activity has nothing to open or share: its header is disabled and the
  // share button is left out. The second check in `onPress` narrows the type for the call.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Touchable disabled={!activity} onPress={() => activity && openActivity(nav, activity)} style={styles.author}>
          <Byline avatar={avatar_url} title={sentence} date={date} stars={stars} />
        </Touchable>
        {activity && <ShareButton onPress={() => void Actions.shareReview(activity, id)} />}
      </View>
      {children}
    </View>
  );
}

/**
 * The photos open separately, each in a viewer without its neighbours.
 */
export function StreamPhotos({ data }: Props) {
  return (
    <View style={styles.body}>
      <StreamPhotoRow apart photos={listOf(data.photos)} margin={MARGIN} />
    </View>
  );
}

export function StreamReview({ data }: Props) {
  // The entry doubles as `item`, so likes and comments act on it. No `onPress` is given, which
  // leaves the words untappable; the way to the activity is the header above.
  return (
    <ReviewCard
      withActions
      item={data}
      reviewer={data.reviewer}
      company={data.company}
      rating={data.stars}
      review={data.content}
      attachments={listOf(data.photos).map(({ uri }) => uri)}
      margin={MARGIN}
    />
  );
}

export function StreamActivity({ data: { src, rating, title, subtitle, location, description } }: Props) {
  // The rating label lies over the picture, and a missing rating is passed as 0.
  return (
    <>
      <View>
        <RemoteImage uri={src?.uri} style={styles.picture} />
        <RatingLabel stars={rating ?? 0} style={styles.rating} />
      </View>
      {!!(title || location || description) && (
        <View style={styles.texts}>
          {!!title && <Text style={styles.title}>{title}</Text>}
          {!!subtitle && <Text style={styles.text}>{subtitle}</Text>}
          {!!description && <Text style={styles.text}>{description}</Text>}
        </View>
      )}
    </>
  );
}

/**
 * `overflow` clips a full-width picture to the card's round corners. `start` rather than `left`
 * makes the rating change sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.light,
    boxShadow: `0 1px 6px ${Colors.shadow}`,
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingStart: 12 },
  author: { flex: 1 },
  body: { paddingHorizontal: MARGIN, paddingBottom: 12 },
  picture: { width: '100%', aspectRatio: 3 / 2 },
  rating: { position: 'absolute', bottom: 10, start: 10 },
  texts: { gap: 4, padding: 12 },
  title: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  text: { fontSize: Fonts.s, lineHeight: 20, color: Colors.royal },
});
