/*
 * Offers login, registering or going on as a guest to someone who wants to book the activity in
 * the route. A guest goes straight into the booking flow. A provider's login ends either in the
 * personal step of registering or back on the screen behind, while a loader takes the place of the
 * buttons.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Loader, PartialModal, providerSession, Text, useBusy } from '@/components';
import { t } from '@/i18n';
import { bookingFactsOf } from '@/rules/activity/details';
import { Segment } from '@/services/analytics';
import { useNav, type ScreenProps } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Provider } from '@/types/account';

import { LightStatusBar } from './shared/LightStatusBar';
import { markAsGuest } from './shared/markAsGuest';
import { AgreementLine, LogInLine, TextLink } from './shared/textLinks';
import { useCloseForMember } from './shared/useCloseForMember';
import { WideProviderButtons } from './shared/WideProviderButtons';

/** The older form of `LoginModal`: its guest goes straight on to the booking. */
export default function GetAccessModal({ route }: ScreenProps<'GetAccessModal'>) {
  const nav = useNav();
  const { activity } = route.params;
  const [busy, run] = useBusy();
  useCloseForMember();

  // Marks the guest before the booking opens. The tracking isn't awaited, so it can't hold the
  // booking up. An activity with a reserve_out_id opens ReserveOut, one without opens NewTickets.
  function continueAsGuest() {
    markAsGuest();
    void Segment.track('buyNowClickedInActivity', bookingFactsOf(activity));
    nav.open('ActivityFlow', { screen: activity.reserve_out_id ? 'ReserveOut' : 'NewTickets', params: { activity } });
  }

  const logInWith = (provider: Provider) =>
    run(async () => {
      // Without a session the modal stays as it is, and nothing is recorded.
      if (!(await providerSession(provider))) return;
      Segment.setAccount({ type: provider });
      // For Apple only the account type is set here; the loginPerformed event is left out.
      if (provider !== 'apple') void Segment.track('loginPerformed', { type: provider });
      // Register opens only if the account still needs it and this modal is in front, since the
      // user may have moved on during the login. In the other cases it goes back.
      if (UserStore.shouldRegister && nav.isInFront()) nav.open('Register', { screen: 'RegisterPersonal' });
      else nav.goBack();
    });

  return (
    <PartialModal color="blue" title={t('modals.register_login')} close={nav.goBack}>
      <LightStatusBar />
      <LogInLine onPress={() => nav.open('Login', { showback: false, firstvisit: true })} />
      <Text style={styles.or}>{t('shared.Or')}</Text>
      <TextLink light title={t('login.Guest')} onPress={continueAsGuest} />
      <View style={styles.ways}>
        {busy ? (
          <Loader />
        ) : (
          <>
            <WideProviderButtons google="white" onPress={logInWith} />
            <AgreementLine page="privacy" />
            <TextLink light title={t('login.create')} onPress={() => nav.open('Register')} />
          </>
        )}
      </View>
    </PartialModal>
  );
}

/**
 * The minimum height keeps the modal from shrinking when the small loader replaces the buttons.
 */
const styles = StyleSheet.create({
  or: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
  ways: { gap: 10, minHeight: 210, marginTop: 10 },
});
