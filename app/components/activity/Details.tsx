import { StyleSheet, View } from 'react-native';

import { labelsOf } from '@/rules/activity/cards';
import { isOwnOrSupplied } from '@/rules/activity/details';
import { Colors, Fonts, Images } from '@/theme';

import { IconLabel } from '../cards/labels';
import { Icon } from '../kit/Icon';
import { ReadMoreText } from '../kit/ReadMoreText';
import { Text } from '../kit/Text';
import { ActionButtons, type ActionButtonsProps } from './ActionButtons';
import { DownloadButton } from './DownloadButton';
import { Film } from './Film';
import { LocationCrumblePath } from './LocationCrumblePath';
import { Notes } from './Notes';
import { RatingRow } from './RatingRow';
import { MEDIA_HEIGHT } from './sizes';

type Props = ActionButtonsProps & {
  /** Formatted already. */
  ages: string;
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
        <View style={styles.heading}>
          <View style={styles.titleRow}>
            <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
              {activity.name}
            </Text>
            <Icon icon={Images.logo} style={styles.logo} />
          </View>
          <LocationCrumblePath activity={activity} />
        </View>
        <View style={styles.labels}>
          {labelsOf(ages, activity.categories).map(({ type, name }, index) => (
            <IconLabel key={index} type={type} title={name} />
          ))}
        </View>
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

const LOGO_SCALE = 1 / 1.25;

const styles = StyleSheet.create({
  block: { marginTop: MEDIA_HEIGHT, backgroundColor: Colors.light },
  body: { gap: 12, padding: 15 },
  heading: { gap: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  logo: { width: Images.logo.w * LOGO_SCALE, height: Images.logo.h * LOGO_SCALE },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  deal: { paddingHorizontal: 0, paddingVertical: 0 },
});
