/*
 * Renders the author row of a review: picture, title, date and star label. `Byline` lays out the
 * row and leaves the picture to `Avatar`, which also works alone and chooses between the given
 * address and a placeholder.
 */
import { StyleSheet, View } from 'react-native';

import { postedText } from '@/rules/community/entries';
import { Colors, Constants, Fonts } from '@/theme';

import { RatingLabel } from '../cards/labels';
import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';

const NOBODY = `${Constants.api_url}/images/thumb/missing.png`;

type AvatarProps = { uri?: string | null; size?: number; radius?: number };

/** An author's picture. The server's placeholder stands in for one that is missing or can't be loaded. */
export function Avatar({ uri, size = 30, radius = size / 2 }: AvatarProps) {
  // An empty address, or one with "missing" anywhere in it, counts as no picture. The placeholder
  // then loads as the main image, and no second copy is set behind it.
  const own = uri && !uri.includes('missing') ? uri : undefined;
  return (
    <RemoteImage
      uri={own ?? NOBODY}
      placeholder={own && { uri: NOBODY }}
      placeholderContentFit="cover"
      style={{ width: size, height: size, borderRadius: radius }}
    />
  );
}

type Props = { avatar?: string | null; title?: string | null; date?: string | null; stars?: number | null };

/** Who wrote a review, when, and with how many stars. */
export function Byline({ avatar, title, date, stars }: Props) {
  // Titles are cut after two lines. `!!stars` turns 0 into false, because a bare 0 would be
  // rendered as text directly inside a View, which React Native rejects.
  return (
    <View style={styles.row}>
      <Avatar uri={avatar} size={50} radius={8} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.details}>
          <Text style={styles.date}>{postedText(date)}</Text>
          {!!stars && stars > 0 && <RatingLabel stars={stars} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.dark },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  date: { fontSize: Fonts.xs, color: Colors.royal },
});
