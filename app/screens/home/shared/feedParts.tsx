/*
 * Gathers small pieces for the home feeds: loading, ways to other screens, and looks. The two
 * functions that take the navigator do their store or tracking work first and open the screen
 * last. They get it as an argument because a hook can't be called from a tap handler. The contact
 * button and the reload both depend on the account in `UserStore`.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Constants, Fonts, RemoteImage, Touchable, useClearance, WhatsappIcon } from '@/components';
import { t } from '@/i18n';
import { hasContactNumber } from '@/rules/links/whatsApp';
import { navigationHandler } from '@/services/adLinks';
import { Segment, type EventProperties } from '@/services/analytics';
import type { Nav } from '@/services/navigation';
import { ConfigStore, SearchStore, UserStore } from '@/stores';
import type { FeedAd } from '@/types/feed';

/** For an `observer`: loads at the mount, and for another city, language or account before the old items are painted. */
export function useCityLoad(load: () => unknown) {
  // `load` is a dependency too, so it needs a stable identity; a function made anew in each render
  // would load after each one. The `void` keeps a returned promise from being taken for the
  // effect's cleanup.
  const { id: accountId, tenant } = UserStore.account;
  useLayoutEffect(() => void load(), [accountId, tenant.id, tenant.locale, load]);
}

/**
 * Clears the category ids first, so the search doesn't open with those of an earlier one.
 */
export function searchAfresh({ open }: Nav) {
  SearchStore.updateCategoryIds([]);
  open('Search');
}

type WalletReport = { event?: 'walletClicked' | 'walletSelected'; amount?: number };

/**
 * Defaults are worked out at the call, so the amount is the balance of that moment. They replace
 * only undefined: an amount of 0 is reported as 0.
 */
export function openWallet(
  { open }: Nav,
  { event = 'walletSelected', amount = ConfigStore.wallet_balance }: WalletReport = {},
) {
  void Segment.track(event, { source: 'home', amount, currency: UserStore.currency });
  void Segment.track('AB_Wallet');
  open('WalletScreen');
}

/** Kept free under a home's last item, which the contact button would else cover. */
export const CONTACT_BUTTON_ROOM = 72;

export const ContactButton = observer(function ContactButton() {
  // On a screen 800 high the button sits at 80, or higher if the clearance is larger. The hook
  // must stay above the early return, or the order of hooks would change with the tenant.
  const bottom = Math.max(0.1 * Constants.height, useClearance());
  const { tenant } = UserStore.account;
  if (!hasContactNumber(tenant.id)) return null;
  return (
    <WhatsappIcon tenant={tenant} customTracking={() => void Segment.track('whatsAppClicked')} style={{ bottom }} />
  );
});

type AdvertProps = { ad: FeedAd; picture?: string | null; report: EventProperties; style: StyleProp<ViewStyle> };

/**
 * `report` is spread after the id, so an `id` in it would replace the advert's.
 */
export function AdvertTile({ ad, picture, report, style }: AdvertProps) {
  function follow() {
    void Segment.track('adBannerClicked', { id: ad.ad_id, ...report });
    navigationHandler(ad);
  }

  // The picture is laid absolutely and gives the tile no height; `style` has to set the size.
  return (
    <Touchable aria-label={t('a11y.advert')} onPress={follow} style={[styles.advert, style]}>
      <RemoteImage uri={picture} style={StyleSheet.absoluteFill} />
    </Touchable>
  );
}

export const feedLook = StyleSheet.create({
  card: { backgroundColor: Colors.light, boxShadow: `0 1px 6px ${Colors.shadow}` },
  price: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.assertive },
  oldPrice: { fontSize: Fonts.xs, color: Colors.royalLight, textDecorationLine: 'line-through' },
});

const styles = StyleSheet.create({
  advert: { overflow: 'hidden', backgroundColor: Colors.light },
});
