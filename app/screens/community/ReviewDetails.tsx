import { StyleSheet } from 'react-native';

import {
  Byline,
  Colors,
  Fonts,
  NoResults,
  Page,
  ReadMoreText,
  Scroller,
  StatusView,
  StreamActions,
  StreamComment,
  StreamPhotoRow,
  Text,
  Touchable,
  useLoad,
} from '@/components';
import { t } from '@/i18n';
import { nothingIfGone } from '@/rules/failure';
import { listOf } from '@/rules/records';
import { Api } from '@/services/api';
import { useNav, type ScreenProps } from '@/services/navigation';
import { learnLikes } from '@/stores';
import { readable } from '@/stores/support/readable';
import type { Review } from '@/types/review';

const MARGIN = 16;

type Props = { review?: Review; activityName?: string | null; onPressActivity: () => void };

function Details({ review, activityName, onPressActivity }: Props) {
  const link = !!activityName && (
    <Touchable role="link" hitSlop={10} onPress={onPressActivity} style={styles.link}>
      <Text style={styles.activity}>{activityName}</Text>
    </Touchable>
  );
  return (
    <Scroller contentContainerStyle={styles.page}>
      {review ? (
        <>
          <Byline avatar={review.avatar_url} title={review.user_name} date={review.created_at} stars={review.stars} />
          {link}
          {!!review.content && <ReadMoreText text={review.content} numberOfLines={8} textStyle={styles.text} />}
          <StreamPhotoRow photos={listOf(review.attachments).map((uri) => ({ uri }))} margin={MARGIN} />
          <StreamActions key={review.id} review={review} />
          <StreamComment review={review} />
        </>
      ) : (
        <>
          {link}
          <NoResults />
        </>
      )}
    </Scroller>
  );
}

function LinkedReview({ id, reviewId }: { id: number | string; reviewId: number | string }) {
  const nav = useNav();
  const load = useLoad(async () => {
    const activity = await readable(Api.getActivity(id)).catch(nothingIfGone);
    learnLikes(activity?.reviews);
    return activity;
  }, [id]);
  if (!load.data) return <StatusView load={load} message={t('search.nothing_found')} />;
  return (
    <Details
      review={listOf(load.data.reviews).find((review) => String(review.id) === String(reviewId))}
      activityName={load.data.name}
      // Not `openActivity`: the page that the link has put beneath must keep its referral code.
      onPressActivity={() => nav.open('Activity', { id })}
    />
  );
}

export default function ReviewDetails({ route }: ScreenProps<'ReviewDetails'>) {
  const nav = useNav();
  const { id, review_id, data, activity } = route.params;
  return (
    <Page title={t('shared.review_details')}>
      {id && review_id ? (
        <LinkedReview id={id} reviewId={review_id} />
      ) : (
        <Details review={data} activityName={activity?.name} onPressActivity={nav.goBack} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 15, padding: MARGIN },
  link: { alignSelf: 'flex-start' },
  activity: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.positivedarker },
  text: { fontSize: Fonts.m, lineHeight: 22, color: Colors.dark },
});
