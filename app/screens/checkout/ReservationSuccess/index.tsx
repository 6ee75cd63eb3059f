/*
 * Thanks the customer after a payment and leads on to the home tab, the bookings, the wallet or a
 * related activity. The facts of the purchase arrive as route parameters, and the user store adds
 * the currency and is asked to reload the balance. The activity's own cashback appears as a badge
 * on the page, while game winnings go to `GamePopups`. A game cashback sets the badge's amount to
 * 0, so the two cashbacks are not announced together.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BlankHeader,
  Colors,
  Fonts,
  Footer,
  Icon,
  Page,
  Scroller,
  SimilarActivities,
  SingleLineButton,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { pushActivity } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { amountOf, figureText } from '@/rules/money';
import { UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { trackRelatedTap } from './events';
import { GamePopups } from './GamePopups';
import { RatingButton } from './RatingButton';

/** Stands in the place of the checkout that was paid. */
export default observer(function ReservationSuccess({ route }: ScreenProps<'ReservationSuccess'>) {
  const { activity, isWalletOrLoyality, gameCashback, gameEventCoins } = route.params;
  const nav = useNav();
  // The amount for the badge, which is rendered only above 0. An activity cashback of 15 shows as
  // 15 after a card payment without game winnings, but becomes 0 if wallet or loyalty points were
  // used or if `gameCashback` is, say, 5.
  const cashback = isWalletOrLoyality || gameCashback ? 0 : amountOf(activity.cashback);
  // `void` makes the effect return undefined, since React would treat any other return value as a
  // cleanup function. The reload runs once per mount and nothing waits for it.
  useEffect(() => void UserStore.reloadBalance(), []);

  const navigateToTab = (screen: 'Home' | 'Bookings') => nav.open('BetweenNavigator', { screen });
  // In React Navigation's nested parameters, `initial: false` keeps the first screen of the
  // Profile stack beneath Wallet, so going back from the wallet leads there.
  const cashBackPress = () =>
    nav.open('BetweenNavigator', { screen: 'Profile', params: { screen: 'Wallet', initial: false } });

  // The tapped activity comes first and the booked one second. Both have the type Activity, so the
  // compiler would not notice a swap, and the event would then name the wrong one as the original.
  function navigateToActivity(related: Activity) {
    trackRelatedTap(related, activity);
    pushActivity(nav, related);
  }

  // Both buttons open a tab inside 'BetweenNavigator' and share the width equally through `flex:
  // 1`.
  const footer = (
    <Footer style={styles.buttons}>
      <SingleLineButton
        title={t('reservationSuccess.home')}
        icon="home"
        onPress={() => navigateToTab('Home')}
        style={[styles.button, styles.home]}
      />
      <SingleLineButton
        title={t('reservationSuccess.viewTicket')}
        icon="ticket"
        onPress={() => navigateToTab('Bookings')}
        style={styles.button}
      />
    </Footer>
  );
  return (
    <Page header={<BlankHeader />} footer={footer}>
      <Scroller contentContainerStyle={styles.content}>
        <View style={styles.thanks}>
          <View style={styles.circle}>
            <Icon icon="checkmarkCircle" size={64} />
            <Text role="heading" numberOfLines={4} style={styles.message}>
              {`${t('reservationSuccess.thanks')}\n`}
              <Text style={styles.bold}>{t('reservationSuccess.success')}</Text>
            </Text>
          </View>
          {cashback > 0 && (
            <Touchable onPress={cashBackPress} style={styles.badge}>
              <Icon icon="ribbon" size={44} />
              <Text style={[styles.earned, styles.bold]}>
                {t('reservationSuccess.youGot', { price: figureText(cashback, 'fixed'), currency: UserStore.currency })}
              </Text>
            </Touchable>
          )}
          <RatingButton />
        </View>
        <SimilarActivities activities={activity.relatedActivities} onPress={navigateToActivity} />
      </Scroller>

      <GamePopups coins={gameEventCoins ?? 0} cashback={gameCashback ?? 0} />
    </Page>
  );
});

/**
 * The circle's radius of 112 is half of its 224 width and height; change the three together or it
 * stops being round.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  thanks: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingTop: 24 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    width: 224,
    height: 224,
    paddingHorizontal: 28,
    borderRadius: 112,
    backgroundColor: Colors.positivelight,
  },
  message: { fontSize: Fonts.xl, lineHeight: 26, color: Colors.titleText, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 24,
    borderWidth: 2,
    borderStyle: 'dotted',
    borderRadius: 40,
    borderColor: Colors.positive,
  },
  earned: { fontSize: Fonts.m, lineHeight: 22, color: Colors.titleText, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, flexDirection: 'row-reverse', height: 52 },
  home: { backgroundColor: Colors.positive },
});
