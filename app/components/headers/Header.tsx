/*
 * Draws the bar at the top of a page, including the room of the status bar: a centred title or the
 * logo, with a slot at either edge. The season is worked out during rendering from `ConfigStore`
 * and the account's tenant, and decides both the logo's decorations and the band under the bar. A
 * height hook is exported for pages that lay the bar over their content. The status bar is set
 * only while the page is in front, so a page behind it doesn't impose its own style.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { StatusBar } from '@/platform/statusBar';
import { seasonOf } from '@/rules/home/season';
import { ConfigStore, UserStore } from '@/stores';
import { Animations, Colors, Fonts, Images } from '@/theme';

import { byScreenWidth } from '../buttons/look';
import { Animation } from '../kit/Animation';
import { Icon } from '../kit/Icon';
import { mirrored } from '../kit/mirror';
import { Text } from '../kit/Text';
import { useIsInFront } from '../kit/useIsInFront';

/**
 * Without the status bar. The bar and `useHeaderHeight` both add the top inset, so they stay
 * equal: an inset of 47 gives 99.
 */
const BAR_HEIGHT = 52;
/**
 * Also places the seasonal animation, which starts where the logo ends.
 */
const LOGO = { width: 73, height: 30 };

/** With the status bar: for pages whose content runs under the header. */
export const useHeaderHeight = () => useSafeAreaInsets().top + BAR_HEIGHT;

/**
 * The ribbon takes room in the row, while the animation and the hat are positioned absolutely and
 * leave the logo's size alone. The hat is drawn last and so lies over the logo.
 */
function Logo({ light, season }: { light: boolean; season: ReturnType<typeof seasonOf> }) {
  return (
    <>
      {season.ribbon && <Icon icon={Images.pinkRibbon} />}
      <View style={styles.logo}>
        {season.animation && <Animation source={Animations[season.animation].src} style={styles.animation} />}
        <Icon icon={light ? Images.logoLight : Images.logo} style={LOGO} />
        {season.hat && <Animation source={Animations.newyearHat.src} style={[styles.hat, mirrored]} />}
      </View>
    </>
  );
}

type Props = {
  /** Without one the bar shows the logo, decorated for the season. */
  title?: string | null;
  color?: string;
  /**
   * Besides the status bar's content this picks the logo: `light` takes the light one.
   */
  statusbar?: 'light' | 'dark';
  style?: StyleProp<ViewStyle>;
  /** The slots at the start and the end edge. */
  left?: ReactNode;
  right?: ReactNode;
  /** These have no Ramadan notice. */
  screen?: 'collection' | 'blogs';
};

export const Header = observer(function Header(props: Props) {
  const { title, color = Colors.dark, statusbar = 'dark', style, left, right, screen } = props;
  const { top } = useSafeAreaInsets();
  const isInFront = useIsInFront();
  const season = seasonOf(ConfigStore.app_theme, UserStore.account.tenant.id, screen);
  // An empty or null title brings the logo too. The slots start at the inset and are taken out of
  // the row, so a button on one side doesn't push the title off centre.
  return (
    <>
      {isInFront && <StatusBar content={statusbar} />}
      <View style={[styles.bar, { paddingTop: top, height: top + BAR_HEIGHT }, style]}>
        {!!left && <View style={[styles.slot, { top, start: 0 }]}>{left}</View>}
        {title ? (
          <Text role="heading" numberOfLines={1} style={[styles.title, { color }]}>
            {title}
          </Text>
        ) : (
          <Logo light={statusbar === 'light'} season={season} />
        )}
        {!!right && <View style={[styles.slot, { top, end: 0 }]}>{right}</View>}
      </View>
      {season.band && <Text style={styles.band}>{t('shared.ramadan')}</Text>}
    </>
  );
});

/**
 * The title's side margins of 48 keep it clear of the slots, and `flexShrink` makes a long one
 * give way and be cut to its single line. The bar's height includes its top padding, so the inset
 * has to be in both.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 2,
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
  title: {
    flexShrink: 1,
    marginHorizontal: 48,
    fontSize: byScreenWidth(Fonts.xl, Fonts.l),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  slot: { position: 'absolute', bottom: 0, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { ...LOGO, pointerEvents: 'none' },
  animation: { position: 'absolute', top: -10, start: LOGO.width, width: 50, height: 50 },
  hat: { position: 'absolute', top: -14, start: -42, width: 50, height: 50 },
  band: {
    padding: 6,
    fontSize: Fonts.s,
    fontWeight: 'bold',
    color: Colors.light,
    textAlign: 'center',
    backgroundColor: Colors.bandYellow,
  },
});
