/*
 * Home screen headers, built on one `Bar` that has a start side, a centred logo and an end side.
 * Each variant chooses what fills the sides and leaves most presses to its caller; the city button
 * and the magnifier of `TavoHorizontalHomeHeader` navigate by themselves. Account, city and
 * balance come straight from the stores. `CityButton`, `Balance` and `TavoHeader` do those reads
 * and are observers, so the other variants need not be.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { seasonOf } from '@/rules/home/season';
import { Segment } from '@/services/analytics';
import { isCityIn } from '@/rules/cityGroups';
import { ConfigStore, DataStore, UserStore } from '@/stores';
import { Animations, Colors, Fonts, Images } from '@/theme';

import { HeaderButton } from '../buttons/iconButtons';
import { Animation } from '../kit/Animation';
import { Glyph } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

type BarProps = { start: ReactNode; logo?: ReactNode; end: ReactNode };

/** Both sides take the same room, so the logo stays in the middle. */
function Bar({ start, logo = <Icon icon={Images.logo} />, end }: BarProps) {
  // The inset is a margin, not padding, because the bar's height is fixed at 60: padding would eat
  // into that room. With an inset of 47 the bar ends at 107.
  return (
    <View style={[styles.bar, { marginTop: useSafeAreaInsets().top }]}>
      <View style={styles.side}>{start}</View>
      {logo}
      <View style={[styles.side, styles.end]}>{end}</View>
    </View>
  );
}

type GlyphProps = { name: 'menu' | 'search'; color: string; onPress?: () => void };

/**
 * The label's key is built from the glyph's name, 'menu' giving `a11y.menu`, so a new name in
 * `GlyphProps` needs a translation under the same name.
 */
function GlyphButton({ name, color, onPress }: GlyphProps) {
  return (
    <Touchable aria-label={t(`a11y.${name}`)} hitSlop={8} onPress={onPress} style={styles.button}>
      <Glyph name={name} size={22} color={color} />
    </Touchable>
  );
}

const CityButton = observer(function CityButton() {
  const nav = useNav();
  const { name, country_code } = UserStore.account.tenant;
  // This wrapper may shrink, so a long city name gives way inside its side.
  return (
    <View style={styles.yielding}>
      <HeaderButton
        title={name}
        position="left"
        flag={DataStore.tenants.length > 0 && country_code}
        onPress={() => nav.open('ModalNavigator', { screen: 'CitySettings' })}
      />
    </View>
  );
});

/**
 * Draws nothing for an account without a name. Otherwise it shows the amount even when it is zero,
 * unlike the wallet in `TavoHeader`.
 */
const Balance = observer(function Balance({ color, onPress }: { color: string; onPress?: () => void }) {
  if (!UserStore.account.name) return null;
  return (
    <Touchable onPress={onPress} style={[styles.button, styles.yielding]}>
      <Text numberOfLines={1} style={[styles.balance, { color }]}>
        {UserStore.priceText(ConfigStore.wallet_balance, 'asSent')}
      </Text>
    </Touchable>
  );
});

type WalletProps = { onPressWallet?: () => void };

export function TavoHomeHeader({ onPressWallet }: WalletProps) {
  return <Bar start={<CityButton />} end={<Balance color={Colors.assertive} onPress={onPressWallet} />} />;
}

export function TavoHorizontalHomeHeader({ onPressWallet }: WalletProps) {
  const nav = useNav();

  // The event is sent without waiting for it, then Search opens without params.
  function search() {
    void Segment.track('SearchClicked', { source: 'Home magnifier' });
    nav.open('Search');
  }

  const end = (
    <>
      <Balance color={Colors.assertive} onPress={onPressWallet} />
      <GlyphButton name="search" color={Colors.royal} onPress={search} />
    </>
  );
  return <Bar start={<CityButton />} end={end} />;
}

/**
 * The menu is a picture here and not a `Glyph`, so it can't use `GlyphButton` and repeats its
 * label and touch area.
 */
export function Header1({ onPressWallet, onPressMenu }: WalletProps & { onPressMenu?: () => void }) {
  const menu = (
    <Touchable aria-label={t('a11y.menu')} onPress={onPressMenu} style={styles.button}>
      <Icon icon="menuIcon" />
    </Touchable>
  );
  return (
    <Bar
      start={menu}
      logo={<Icon icon={Images.logo2} />}
      end={<Balance color={Colors.light} onPress={onPressWallet} />}
    />
  );
}

export function Header2({
  navigateToSearch,
  onPressMenu,
}: {
  navigateToSearch?: () => void;
  onPressMenu?: () => void;
}) {
  return (
    <Bar
      start={<GlyphButton name="menu" color={Colors.assertive} onPress={onPressMenu} />}
      end={<GlyphButton name="search" color={Colors.assertive} onPress={navigateToSearch} />}
    />
  );
}

type TavoHeaderProps = WalletProps & { onPressSearch?: () => void; left?: ReactNode };

/**
 * Reads the stores in its own body, so it must remain an observer to follow a change of city,
 * balance or theme.
 */
export const TavoHeader = observer(function TavoHeader({ onPressWallet, onPressSearch, left }: TavoHeaderProps) {
  const { tenant, wallet } = UserStore.account;
  const { wallet_balance, search_button_style } = ConfigStore;
  // The magnifier depends on the configured button style alone. The wallet needs three things at
  // once: a city in the 'walletInHeader' group, a wallet on the account and a balance above zero.
  // `!!` and `> 0` make these conditions booleans, since React Native would try to draw a bare 0
  // outside a `Text` and fail.
  const end = (
    <>
      {search_button_style === 'magnifier' && (
        <GlyphButton name="search" color={Colors.royal} onPress={onPressSearch} />
      )}
      {isCityIn('walletInHeader', tenant.id) && !!wallet && wallet_balance > 0 && (
        <Touchable onPress={onPressWallet} style={styles.button}>
          <Glyph name="wallet" color={Colors.positive} />
          <Text style={styles.smallBalance}>{UserStore.priceText(wallet_balance, 'asSentTight')}</Text>
        </Touchable>
      )}
    </>
  );
  const menu = <Glyph name="menu" size={22} color={Colors.royal} style={styles.menu} />;
  // The theme and the city together decide the season. One without an animation leaves the plain
  // logo.
  const { animation } = seasonOf(ConfigStore.app_theme, tenant.id);
  const logo = (
    <>
      <Icon icon={Images.logo} />
      {animation && <Animation source={Animations[animation].src} style={styles.animation} />}
    </>
  );
  // Only a null or missing `left` falls back to the menu glyph; `false` would leave the side
  // empty.
  return <Bar start={left ?? menu} logo={logo} end={end} />;
});

/**
 * `side` has `flex: 1` on both ends, which holds the logo in the middle; `yielding` lets a long
 * name or amount shrink within its side.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 60, paddingHorizontal: 8 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end' },
  button: { alignItems: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 8 },
  yielding: { flexShrink: 1 },
  animation: { width: 50, height: 50 },
  menu: { marginHorizontal: 8 },
  balance: { maxWidth: '100%', fontSize: Fonts.s, fontWeight: 'bold' },
  smallBalance: { fontSize: Fonts.xxxs, color: Colors.black },
});
