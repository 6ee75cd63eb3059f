/*
 * Shows one modal with two uses, chosen by the isAppReview route parameter. With it, typed words
 * go to Contributions.reviewApp; without it, picking stars leads on to the Review screen with the
 * activity and the rating. Both share the title bar and the close action of the modal.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, PartialModal, SingleLineButton, Stars, TextInputBlock, useSend } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Contributions, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

/** Long enough to see the chosen stars. */
const MOVES_ON_AFTER_MS = 500;

function Rating({ activity }: { activity?: Activity }) {
  const { open, goBack } = useNav();
  const [stars, setStars] = useState(0);

  useEffect(() => {
    // Zero means that no star has been picked yet, so opening the modal starts no timer.
    if (stars === 0) return;
    const timer = setTimeout(() => {
      // The modal is closed first, so that it does not stay in the history beneath the Review
      // screen.
      goBack();
      open('ModalNavigator', { screen: 'Review', params: { activity, stars } });
    }, MOVES_ON_AFTER_MS);
    // A second pick within the 500 ms cancels the first timer, so 3 stars changed to 4 opens
    // Review once, with 4. Closing the modal early cancels the move as well.
    return () => clearTimeout(timer);
  }, [stars, activity, open, goBack]);

  return <Stars rating={stars} onChange={setStars} style={styles.stars} />;
}

function Feedback() {
  const [feedback, setFeedback] = useState('');
  const [busy, send] = useSend();

  return (
    <>
      <TextInputBlock
        multiline
        autoCapitalize="sentences"
        placeholder={t('review.app_review')}
        onChangeText={setFeedback}
      />
      <SingleLineButton
        title={t('review.send')}
        loading={busy}
        onPress={() => send(() => Contributions.reviewApp(feedback))}
      />
    </>
  );
}

/** Asks for the stars of a past visit, or for words about the app. */
export default function ReviewModal({ route }: ScreenProps<'ReviewModal'>) {
  const { goBack } = useNav();
  // State keeps the activity of the first render, so a later change in the store cannot swap the
  // title or the activity being rated. A null becomes undefined to suit the optional prop.
  const [activity] = useState(UserStore.activity_to_review ?? undefined);
  const isAppReview = route.params?.isAppReview;
  const title = isAppReview ? t('review.app_review_title') : t('modals.feedback', { location: activity?.name ?? '' });
  return (
    <PartialModal color="white" title={title} modalTitleStyle={styles.title} close={goBack}>
      {isAppReview ? <Feedback /> : <Rating activity={activity} />}
    </PartialModal>
  );
}

const styles = StyleSheet.create({ title: { color: Colors.dark }, stars: { justifyContent: 'center' } });
