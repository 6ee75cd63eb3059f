/*
 * Draws the pop-up that congratulates a player, with a close button, a middle part of texts and
 * one action, and a picture below. The caller supplies the texts, for which `ClaimLine` gives a
 * ready line with a coin, and owns the visibility: nothing here hides the pop-up. Coins won are
 * reported on mount, and the press on the action is reported before it is handed on.
 */
import { useEffect, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { useEvent } from '@/platform/useEvent';
import { Segment } from '@/services/analytics';
import { Colors, Constants, FontFamily, Fonts, Images, type Picture } from '@/theme';

import { SingleLineButton } from '../buttons/SingleLineButton';
import { Glyph } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { mirrored } from '../kit/mirror';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type LineProps = { before?: string; coin?: boolean; bold?: string };

/** A content line of the pop-up: a plain text, the coin and a bold text, each where it is given. */
export function ClaimLine({ before, coin, bold }: LineProps) {
  // The texts are tested with `!!` because an empty one would otherwise land in the `View` as a
  // bare string, which React Native does not allow. Parts that do not fit wrap onto a further row.
  return (
    <View style={styles.line}>
      {!!before && <Text style={styles.lineText}>{before}</Text>}
      {coin && <Icon icon={Images.ganeCoin} size={20} />}
      {!!bold && <Text style={[styles.lineText, styles.bold]}>{bold}</Text>}
    </View>
  );
}

type Props = {
  text: ReactNode;
  /** Only in the milestone form, which has no title. */
  text2?: ReactNode;
  /**
   * Swaps two parts: the title goes and `text2` comes. The other form ignores `text2` even if it
   * is given.
   */
  isMileStonePopup?: boolean;
  image: Picture;
  /** The coins won. */
  amount?: number | null;
  buttonText?: string;
  /** For analytics. */
  popUpOpenLocation: string;
  onClose: () => void;
  onPressRedeem: () => void;
};

/** The game's congratulation, for a `ModernModal`. */
export function Claimpopup(props: Props) {
  const { amount, isMileStonePopup, buttonText = 'Redeem' } = props;
  // Null, 0 and negative amounts are not reported, so a pop-up without coins leaves no
  // `winGameCoins`.
  const report = useEvent(() => {
    if (amount && amount > 0) void Segment.track('winGameCoins', { amount });
  });
  // Runs once for each mount as long as `useEvent` returns the same function at every render. A
  // new function each time would count the same coins again.
  useEffect(() => report(), [report]);

  // Does not call `onClose`, so `onPressRedeem` has to close the pop-up where that is wanted.
  function redeem() {
    void Segment.track('openGameTab', { Source: props.popUpOpenLocation });
    props.onPressRedeem();
  }

  // The background comes first and is laid out absolutely, so the rest is drawn over it and the
  // box clips it to its round corners. The other three parts spread from top to bottom.
  return (
    <View style={styles.box}>
      <Image aria-hidden source={Images.gameBackground.src} resizeMode="cover" style={[styles.background, mirrored]} />
      <Touchable aria-label={t('a11y.close')} hitSlop={13} onPress={props.onClose} style={styles.close}>
        <Glyph name="close" size={25} />
      </Touchable>
      <View style={styles.middle}>
        {!isMileStonePopup && (
          <Text role="heading" style={styles.title}>
            {t('game.claim.congrats')}
          </Text>
        )}
        {props.text}
        {isMileStonePopup && props.text2}
        <SingleLineButton title={buttonText} onPress={redeem} style={styles.button} textStyle={styles.buttonText} />
      </View>
      <Icon icon={props.image} />
    </View>
  );
}

/**
 * The height is a minimum and grows with the texts: a window of 400 by 800 gives a box 360 wide
 * and at least 480 high.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 0.9 * Constants.width,
    maxWidth: '100%',
    minHeight: 0.6 * Constants.height,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: Colors.light,
  },
  background: { position: 'absolute', width: '100%', height: '100%' },
  close: { alignSelf: 'flex-end', padding: 12 },
  middle: { alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  title: { fontFamily: FontFamily.showcard, fontSize: 26, color: Colors.gameMainBorder, textAlign: 'center' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  lineText: { fontSize: Fonts.l, color: Colors.dark },
  bold: { fontWeight: 'bold' },
  button: { minWidth: 100, minHeight: 44, paddingHorizontal: 24, borderRadius: 20 },
  buttonText: { fontSize: 14, fontWeight: 'bold' },
});
