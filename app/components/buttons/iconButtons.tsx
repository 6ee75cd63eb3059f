/*
 * Small buttons built around an icon, for headers, menus, tiles and steppers. They keep no state:
 * a press goes to the caller's `onPress`, except that `BackButton` can fall back to the navigation
 * and `ExplanationButton` shows its own message. Where the caller's `style` is for the touch area,
 * it follows the defaults and so overrides them. Buttons without text need a spoken name, so
 * `RoundButton` demands an `aria-label` and the close, back and explanation buttons set theirs.
 */
import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { device } from '@/platform/device';
import { tell } from '@/services/tell';
import { Colors, Fonts, type IconName } from '@/theme';

import { CellRow } from '../kit/cells';
import { Flag } from '../kit/Flag';
import { Glyph } from '../kit/Glyph';
import { Icon, iconNamed } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { byScreenWidth, look, type ButtonProps } from './look';

type HeaderButtonProps = Omit<ButtonProps, 'style'> & {
  title?: string | null;
  position?: 'left' | 'right';
  /** A name that `Icons` lacks draws nothing. */
  icon?: string;
  /**
   * `false` and null draw no flag, so a caller can pass the result of a condition as it is.
   */
  flag?: string | false | null;
  /** Of the title. */
  style?: StyleProp<TextStyle>;
  'aria-label'?: string;
};

export function HeaderButton({ title, position, icon, flag, style, ...touch }: HeaderButtonProps) {
  // Only "left" puts the icon before the title. Without a `position` the button is laid out like a
  // right one, with the title first.
  const leading = position === 'left';
  const picture = iconNamed(icon);
  // Beside a flag the picture shrinks to 60 per cent: 20 by 30 becomes 12 by 18. That needs both
  // measures; if one is missing, no size is set here.
  const size = flag && picture?.w && picture.h ? { width: picture.w * 0.6, height: picture.h * 0.6 } : undefined;
  // Built once and placed at one of two ends below. An empty or missing title gives `false`, which
  // draws nothing.
  const label = !!title && (
    <Text numberOfLines={1} style={[styles.headerTitle, style]}>
      {title}
    </Text>
  );
  return (
    <Touchable {...touch} style={[look.face, styles.header]}>
      {!leading && label}
      {picture && <Icon icon={picture} size={leading ? 20 : undefined} style={size} />}
      {!!flag && <Flag code={flag} />}
      {leading && label}
    </Touchable>
  );
}

type LinkButtonProps = { icon?: IconName | 'Delete'; title: string; onPress?: () => void; last?: boolean };

/** A row of a menu. The icon "Delete" draws none and makes the title red. */
export function LinkButton({ icon, title, onPress, last }: LinkButtonProps) {
  // Without a picture the slot is left out as well, so the title moves to the start of the row.
  const picture = iconNamed(icon);
  return (
    <CellRow last={last}>
      <Touchable onPress={onPress} style={styles.link}>
        {picture && (
          <View style={styles.iconSlot}>
            <Icon icon={picture} />
          </View>
        )}
        <Text style={[styles.linkTitle, icon === 'Delete' && styles.warning]}>{title}</Text>
      </Touchable>
    </CellRow>
  );
}

type TileProps = ButtonProps & {
  icon?: IconName | '';
  title: string;
  /** Only greys it: a press still counts, so that the screen can say why. */
  disabled?: boolean;
};

export function IconButton({
  icon,
  title,
  position,
  disabled,
  style,
  ...touch
}: TileProps & { position?: 'left' | 'right' }) {
  // `disabled` is taken out of `touch`, so it never reaches `Touchable` and the press still gets
  // through; only the press feedback is turned off. The grey stands last among the styles to cover
  // a background from the caller. An icon needs a `position` to be drawn.
  return (
    <Touchable
      {...touch}
      pressedStyle={disabled ? null : undefined}
      style={[look.face, look.stretching, styles.iconButton, style, disabled && styles.greyed]}
    >
      {!!icon && position === 'left' && <Icon icon={icon} />}
      <Text style={[look.label, styles.iconButtonTitle, disabled && styles.greyedTitle]}>{title}</Text>
      {!!icon && position === 'right' && <Icon icon={icon} />}
    </Touchable>
  );
}

export function IconTopButton({ icon, title, subtitle, disabled, style, ...touch }: TileProps & { subtitle?: string }) {
  // Stacks its parts in a column and treats `disabled` as `IconButton` does: greyed, but still
  // open to presses. The texts keep their colour here.
  return (
    <Touchable
      {...touch}
      pressedStyle={disabled ? null : undefined}
      style={[look.face, look.stretching, styles.topButton, style, disabled && styles.greyed]}
    >
      {!!icon && <Icon icon={icon} style={styles.topIcon} />}
      <Text style={styles.topTitle}>{title}</Text>
      {!!subtitle && <Text style={styles.topTitle}>{subtitle}</Text>}
    </Touchable>
  );
}

type RoundProps = ButtonProps & {
  icon: IconName;
  'aria-label': string;
  /**
   * Unlike the one in `TileProps`, this is passed on to `Touchable` with the other props.
   */
  disabled?: boolean;
  imgStyles?: StyleProp<ImageStyle>;
};

export function RoundButton({ icon, style, imgStyles, ...touch }: RoundProps) {
  // The circle is only 21 wide, so `hitSlop` adds 10 on each side: 21 + 2 * 10 = 41 to aim at.
  return (
    <Touchable {...touch} hitSlop={10} style={[look.face, styles.round, style]}>
      <Icon icon={icon} size={13} style={imgStyles} />
    </Touchable>
  );
}

/** `underlayColor` is the colour of the glyph. */
export function CloseButton({
  underlayColor = Colors.dark,
  style,
  ...touch
}: ButtonProps & { underlayColor?: string }) {
  // The style lets the button grow along a header's row, while its `maxHeight` holds it at 50 if
  // the parent is a column.
  return (
    <Touchable {...touch} aria-label={t('a11y.close')} style={[styles.close, style]}>
      <Glyph name="close-circle" size={25} color={underlayColor} />
    </Touchable>
  );
}

/** For the start slot of a header. It goes back unless `onPress` says otherwise. */
export function BackButton({ light, onPress, style }: ButtonProps & { light?: boolean }) {
  // Fetched even when `onPress` replaces it, because a hook has to run on each render.
  const { goBack } = useNav();
  return (
    <Touchable aria-label={t('a11y.back')} onPress={onPress ?? goBack} style={[look.face, styles.back, style]}>
      <Icon icon={light ? 'chevron_left_light' : 'chevron_left_dark'} />
    </Touchable>
  );
}

type ExplanationProps = Pick<ButtonProps, 'style'> & { title: string; message: string };

export function ExplanationButton({ title, message, style }: ExplanationProps) {
  // The button shows its message itself, so a parent passes only the texts and no handler.
  const explain = () => tell(title, message);
  return (
    <Touchable aria-label={t('a11y.info')} hitSlop={8} onPress={explain} style={[styles.why, style]}>
      <Icon icon="why" />
    </Touchable>
  );
}

/**
 * `byScreenWidth(50, 45)` gives 50 on a width of 375 and 45 on 320. The least width of `iconSlot`
 * lines up the titles of menu rows whose icons are narrower than 20.
 */
const styles = StyleSheet.create({
  header: { gap: 6, minWidth: 44, height: device.os === 'ios' ? 43 : 40, paddingHorizontal: 12 },
  headerTitle: { flexShrink: 1, fontSize: Fonts.s, color: Colors.royal, textAlign: 'center' },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  iconSlot: { minWidth: 20, alignItems: 'center' },
  linkTitle: { flexShrink: 1, fontSize: Fonts.m, color: Colors.positive },
  warning: { color: Colors.assertive },
  iconButton: { minHeight: byScreenWidth(50, 45), paddingHorizontal: 10, backgroundColor: Colors.assertive },
  iconButtonTitle: { fontSize: Fonts.s },
  greyed: { backgroundColor: Colors.stable },
  greyedTitle: { color: Colors.royal },
  topButton: { flexDirection: 'column', gap: 0, minHeight: byScreenWidth(65, 45), backgroundColor: Colors.light },
  topIcon: { height: 20, marginBottom: 4 },
  topTitle: { fontSize: Fonts.xxs, fontWeight: 'bold', color: Colors.royal, textAlign: 'center' },
  round: { width: 21, height: 21, borderRadius: 99, backgroundColor: Colors.light },
  close: { flexGrow: 1, height: 50, maxHeight: 50, minWidth: 44, justifyContent: 'center', paddingHorizontal: 12 },
  back: { width: 44, height: 44 },
  why: { alignSelf: 'flex-end', padding: 6 },
});
