/*
 * Draws the small buttons of a card: text buttons for booking, tickets and documents, a full-width
 * deal bar, the share and favourite pair, and an animated play button. The text buttons all end in
 * `BuyNowButton`, which holds the look and the fallback title, so a wrapper only picks the words
 * and the handler. Booking and the deal bar hand the activity to `openBooking`, which settles
 * log-in and city before a screen opens, while the document button checks the log-in itself.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { askToLogIn } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { webAddress } from '@/rules/links/webAddress';
import { Segment } from '@/services/analytics';
import { openOutside } from '@/services/openOutside';
import { UserStore } from '@/stores';
import { Animations, Colors, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';

import { RoundButton } from '../buttons/iconButtons';
import { Animation } from '../kit/Animation';
import { Glyph, type GlyphName } from '../kit/Glyph';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { openBooking } from './openBooking';

type BuyNowProps = { title?: string | null; icon?: GlyphName; onPress?: () => void; style?: StyleProp<ViewStyle> };

/**
 * The title falls back on an empty text as well as on null, so a `book_now_button` of '' reads as
 * `activity.buy`. The caller's `style` comes last and wins: the deal bar lifts the limit of 112 to
 * the full width that way.
 */
export function BuyNowButton({ title, icon, onPress, style }: BuyNowProps) {
  return (
    <Touchable hitSlop={8} onPress={onPress} style={[styles.button, style]} pressedStyle={styles.pressed}>
      {icon && <Glyph name={icon} size={11} color={Colors.light} />}
      <Text numberOfLines={1} style={styles.title}>
        {title || t('activity.buy')}
      </Text>
    </Touchable>
  );
}

type OfActivity = { activity: Activity };

export function BookingButton({ activity }: OfActivity) {
  const nav = useNav();
  return <BuyNowButton title={activity.book_now_button} onPress={() => openBooking(nav, activity)} />;
}

/** A link that is no web page, such as an e-mail address, is left to `otherwise`. */
export function TicketLinkButton({ activity, otherwise }: OfActivity & { otherwise?: () => void }) {
  const address = webAddress(activity.ticket_url);
  // The press opens the address that `webAddress` returned and not the raw `ticket_url`, so
  // whatever it turns down never reaches `openOutside`.
  return <BuyNowButton title={activity.book_now_button} onPress={address ? () => openOutside(address) : otherwise} />;
}

export function DocumentButton({ activity: { id, name }, url }: OfActivity & { url: string }) {
  const nav = useNav();
  function download() {
    // Leaves before the tracking call, so `downloadfile` counts only the presses that go on to the
    // PDF screen.
    if (!UserStore.isLoggedIn) return askToLogIn(nav, { showback: false });
    // Not awaited: the PDF opens without waiting for the report.
    void Segment.track('downloadfile', { activity: { name, id } });
    nav.open('ActivityFlow', { screen: 'Pdf', params: { url } });
  }
  return <BuyNowButton title={t('activity.download')} icon="download" onPress={download} />;
}

export function TavoDealLabel({ activity }: OfActivity) {
  const nav = useNav();
  return (
    <BuyNowButton
      title={t('labels.tavo_deal').toUpperCase()}
      onPress={() => openBooking(nav, activity)}
      style={styles.bar}
    />
  );
}

export type ShareAndFavoriteProps = { sharePress?: () => void; favoritePress?: () => void; favorite?: boolean };

/** Each button shows only with its handler. */
export function ShareAndFavorite({ sharePress, favoritePress, favorite }: ShareAndFavoriteProps) {
  return (
    <View style={styles.pair}>
      {sharePress && <RoundButton icon="share" aria-label={t('a11y.share')} onPress={sharePress} />}
      {favoritePress && (
        <RoundButton
          icon={favorite ? 'favorite_fill' : 'favorite_outline'}
          aria-label={t(favorite ? 'a11y.removeFavorite' : 'a11y.addFavorite')}
          onPress={favoritePress}
        />
      )}
    </View>
  );
}

// The animation must not compete with the first layout of its list.
const PLAYS_AFTER_MS = 1000;

export function PlayButton({ onPress }: { onPress: () => void }) {
  // Goes from false to true once and never back, so a later render of the list does not pause a
  // running animation. A button that is mounted anew waits again.
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), PLAYS_AFTER_MS);
    // A button that leaves the list within the first second takes its timer along, and no state is
    // set after it is gone.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Touchable aria-label={t('a11y.play')} hitSlop={4} onPress={onPress}>
      <Animation source={Animations.play.src} paused={!isSettled} style={styles.play} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 80,
    maxWidth: 112,
    height: 28,
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: Colors.orange,
  },
  bar: { width: '100%', maxWidth: '100%', borderRadius: 0 },
  pressed: { opacity: 0.75 },
  title: { flexShrink: 1, fontSize: Fonts.xxs, fontWeight: 'bold', color: Colors.light },
  pair: { flexDirection: 'row', gap: 10 },
  play: { width: 40, height: 40 },
});
