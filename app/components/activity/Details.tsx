/*
 * Stacks the block under the pictures: headline, rating, deal, description, document and film,
 * then the row of actions. The props go on whole to the rating row and the action buttons, so both
 * work on the same activity and share `onPressRating`. The rating row stands above the deal when
 * there are reviews to show and below it otherwise; the two conditions are opposites, so it
 * appears exactly once.
 */
import { StyleSheet, View } from 'react-native';

import { isOwnOrSupplied } from '@/rules/activity/details';
import { Colors } from '@/theme';

import { ReadMoreText } from '../kit/ReadMoreText';
import { ActionButtons, type ActionButtonsProps } from './ActionButtons';
import { DownloadButton } from './DownloadButton';
import { Film } from './Film';
import { Headline } from './Headline';
import { Notes } from './Notes';
import { RatingRow } from './RatingRow';
import { MEDIA_HEIGHT } from './sizes';

type Props = ActionButtonsProps & {
  /** Formatted already. */
  ages: string;
  /**
   * Must be set for the description to show; its parts are then joined with line breaks.
   */
  description?: boolean;
  onPressView: () => void;
};

/** The header block of the older activity page and of a simple package. It leaves room for the pictures above it. */
export function Details(props: Props) {
  const { activity, ages } = props;
  const description = props.description ? activity.description?.join('\n') : '';
  return (
    <View style={styles.block}>
      <View style={styles.body}>
        <Headline activity={activity} ages={ages} />
        {activity.show_reviews && <RatingRow {...props} />}
        {!!activity.deal_info && !isOwnOrSupplied(activity) && (
          <Notes notes={activity.deal_info} discount={activity} contentStyle={styles.deal} />
        )}
        {!activity.show_reviews && <RatingRow {...props} />}
        {!!description && <ReadMoreText text={description} />}
        <DownloadButton activity={activity} />
        <Film link={activity.youtube_url} />
      </View>
      <ActionButtons {...props} />
    </View>
  );
}

/**
 * The pictures are positioned absolutely and take up no room, so the margin has to match their
 * height.
 */
const styles = StyleSheet.create({
  block: { marginTop: MEDIA_HEIGHT, backgroundColor: Colors.light },
  body: { gap: 12, padding: 15 },
  deal: { paddingHorizontal: 0, paddingVertical: 0 },
});
