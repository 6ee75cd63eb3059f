/*
 * Places a round photo inside a progress ring, with the icon of the user's level at the ring's
 * foot and texts and an optional button beside it. The photo, the progress and the texts come from
 * props, while the level is read from `UserStore` during rendering, which is why this is an
 * observer. Giving `onPress` turns the photo into a button and changes how it is drawn.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { listOf } from '@/rules/records';
import { pictureSource } from '@/services/pictures';
import { UserStore } from '@/stores';
import { Colors, Fonts, type PictureSource } from '@/theme';

import { SecondaryButton } from '../buttons/textButtons';
import { Glyph } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { ProgressRing } from '../kit/ProgressRing';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type Props = {
  photo?: PictureSource | { uri?: string | null };
  /** The share of the level that is still missing. */
  percentage: number;
  title?: string | null;
  subtitle?: string | null;
  onPress?: () => void;
  buttonTitle?: string;
  onButtonPress?: () => void;
  large?: boolean;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
};

/** The ring is open at the bottom, for the level's icon. */
const TRACK = 80;

/** The user's photo in the ring of their level. */
export const ImgIntro = observer(function ImgIntro(props: Props) {
  const { photo, percentage, title, subtitle, onPress, buttonTitle, onButtonPress, large, style, innerStyle } = props;
  const { points_level, point_details } = UserStore.account;
  // The icon is chosen by the level's place in the list, counted from 0. A name that isn't found
  // gives -1, which is passed on as it is.
  const level = listOf(point_details.levels).findIndex(({ name }) => name === points_level.name);
  // An object carries an address in `uri`; with none the source is undefined and a glyph takes the
  // photo's place. Anything but an object is used unchanged.
  const source = typeof photo === 'object' ? (photo.uri ? pictureSource(photo.uri) : undefined) : photo;
  const picture = (
    <View style={styles.circle}>
      {source === undefined ? (
        <Glyph name={onPress ? 'camera' : 'user'} size={32} color={Colors.royalLight} />
      ) : (
        <Image aria-hidden source={source} resizeMode={onPress ? 'cover' : 'contain'} style={styles.photo} />
      )}
    </View>
  );
  // `percentage` is the missing share, so the ring fills by the rest, scaled to the track: 25
  // gives (100 - 25) * 80 / 100 = 60 of 80.
  return (
    <View style={[styles.row, style]}>
      <View style={styles.ring}>
        <ProgressRing size={130} rotation={215} track={TRACK} fill={((100 - percentage) * TRACK) / 100}>
          {onPress ? (
            <Touchable aria-label={t('a11y.photo')} onPress={onPress}>
              {picture}
            </Touchable>
          ) : (
            picture
          )}
        </ProgressRing>
        <View style={styles.level}>
          <Icon icon={UserStore.getpointsLevelIcon(level)} />
        </View>
      </View>
      <View style={[styles.texts, innerStyle]}>
        <Text numberOfLines={1} style={[styles.title, { fontSize: large ? Fonts.xxl : Fonts.xl }]}>
          {title}
        </Text>
        <Text style={{ color: Colors.royal, fontSize: large ? Fonts.xl : Fonts.l }}>{subtitle}</Text>
        {!!buttonTitle && <SecondaryButton title={buttonTitle} onPress={onButtonPress} style={styles.button} />}
      </View>
    </View>
  );
});

/**
 * The negative margin of `level` pulls the icon up over the ring, and without `pointerEvents:
 * 'none'` it would catch presses meant for the photo.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  ring: { alignItems: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    width: 100,
    height: 100,
    overflow: 'hidden',
    backgroundColor: Colors.stablelight,
  },
  photo: { width: 100, height: 100 },
  level: { marginTop: -38, pointerEvents: 'none' },
  texts: { flex: 1, gap: 4, paddingBottom: 20 },
  title: { fontWeight: 'bold', color: Colors.assertive },
  button: { alignSelf: 'flex-start', marginTop: 6 },
});
