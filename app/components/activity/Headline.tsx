/*
 * Opens a header block with three rows: the name beside the logo, the links to the place, and the
 * labels. `labelsOf` makes the labels from the ages and the categories, and the children follow
 * them in the same wrapping row.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { labelsOf } from '@/rules/activity/cards';
import { Colors, Fonts, Images } from '@/theme';
import type { Activity } from '@/types/activity';

import { IconLabel } from '../cards/labels';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { LocationCrumblePath } from './LocationCrumblePath';

type Props = PropsWithChildren<{ activity: Activity; ages: string }>;

/** The name, place and labels that open the header blocks of the older pages. The children are further labels. */
export function Headline({ activity, ages, children }: Props) {
  // The name takes the width that the logo leaves and stays on one line; a long one is set in
  // smaller type to fit.
  return (
    <View style={styles.headline}>
      <View style={styles.titleRow}>
        <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
          {activity.name}
        </Text>
        <Icon icon={Images.logo} style={styles.logo} />
      </View>
      <LocationCrumblePath activity={activity} />
      <View style={styles.labels}>
        {labelsOf(ages, activity.categories).map(({ type, name }, index) => (
          <IconLabel key={index} type={type} title={name} />
        ))}
        {children}
      </View>
    </View>
  );
}

/**
 * The factor is 0.8, so a logo 100 wide is drawn 80 wide. Width and height both use it, which
 * keeps the proportions.
 */
const LOGO_SCALE = 1 / 1.25;

const styles = StyleSheet.create({
  headline: { gap: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark },
  logo: { width: Images.logo.w * LOGO_SCALE, height: Images.logo.h * LOGO_SCALE },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 10 },
});
