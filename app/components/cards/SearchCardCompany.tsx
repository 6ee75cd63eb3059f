/*
 * Draws a vendor's row in the search results: picture, name, share and favourite buttons, the
 * number of places, the stars and an excerpt. The texts come ready from the host, while the search
 * record decides whether the vendor counts as on sale, which governs both deal labels. The row
 * shares its frame and measures with the other lists through `listRow`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { excerptLines } from '@/rules/activity/vendors';
import { Colors, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';

import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { ShareAndFavorite, TavoDealLabel, type ShareAndFavoriteProps } from './buttons';
import { CardFrame, CardTitle, listRow, type CardProps } from './CardFrame';
import { RatingLabel, TextLabel } from './labels';

type Props = Pick<CardProps, 'source' | 'title' | 'new' | 'rating' | 'onPress'> &
  ShareAndFavoriteProps & {
    /** The search's record of the vendor. */
    activity: Activity;
    /**
     * Drawn from 2 upwards, since a single place needs no count. `cluster` chooses whether the
     * places are called venues or locations.
     */
    locations?: number | null;
    /** The vendor is a group of venues. */
    cluster?: boolean | null;
    /**
     * The room for this text depends on the rating and the number of places, which `excerptLines`
     * turns into a limit of lines.
     */
    excerpt?: string | null;
    deal?: string | false;
    last?: boolean;
    /**
     * Takes away the favourite button along with the share button.
     */
    sharingDisabled?: boolean;
    /**
     * Comes last in the list of styles, so it can override the row's margins and its line.
     */
    cardStyleOverrides?: StyleProp<ViewStyle>;
  };

/** A vendor among search results. */
export function SearchCardCompany(props: Props) {
  const { activity, rating, locations, excerpt, deal, onPress } = props;
  // Being on sale is enough for the label above the name. The one on the picture also needs a
  // `deal` text to show.
  const isOnSale = activity.book_now === 'tavo';
  return (
    <CardFrame onPress={onPress} style={[listRow.card, !props.last && listRow.ruled, props.cardStyleOverrides]}>
      <View style={[listRow.pictureBox, styles.clip]}>
        <RemoteImage uri={props.source} style={StyleSheet.absoluteFill} />
        {!!deal && isOnSale && <TextLabel type="deal" title={deal} style={styles.label} />}
      </View>
      <View style={styles.body}>
        <View style={styles.top}>
          <View style={styles.body}>
            {isOnSale && <TavoDealLabel activity={activity} />}
            <CardTitle title={props.title} new={props.new} lines={1} onPress={onPress} style={styles.name} />
          </View>
          {!props.sharingDisabled && <ShareAndFavorite {...props} />}
        </View>
        <View style={styles.meta}>
          {!!locations && locations > 1 && (
            <Text style={styles.count}>
              {t(props.cluster ? 'vendor.venueCount' : 'vendor.locationCount', { count: locations })}
            </Text>
          )}
          {!!rating && <RatingLabel stars={rating} />}
        </View>
        {!!excerpt && (
          <Text numberOfLines={excerptLines(rating, locations)} style={styles.excerpt}>
            {excerpt}
          </Text>
        )}
      </View>
    </CardFrame>
  );
}

/**
 * `body` is used twice, for the column beside the picture and for the name inside it. In both
 * places `flex: 1` takes the width that is left, so a long name is cut short instead of pushing
 * the buttons out of the row.
 */
const styles = StyleSheet.create({
  clip: { borderRadius: 4, overflow: 'hidden' },
  label: { margin: 10 },
  body: { flex: 1, gap: 4 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { fontSize: Fonts.m, lineHeight: 21 },
  meta: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { fontSize: Fonts.xs, lineHeight: 17, color: Colors.assertive },
  excerpt: { fontSize: Fonts.xxs, lineHeight: 16, color: Colors.royal },
});
