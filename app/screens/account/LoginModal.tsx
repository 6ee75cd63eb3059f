/*
 * Offers the ways into the app on a card: register, go on as a guest, use a provider, or open the
 * login form. The guest, provider and close paths end by going back from this modal, while the
 * other two lead on to further screens. UserStore decides whether closing also counts as skipping
 * sign-up.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  Backdrop,
  Colors,
  Glyph,
  LinkLine,
  ProviderButtons,
  providerLogin,
  RoundedButton,
  TermsLine,
  Touchable,
  useBusy,
  Wordmark,
} from '@/components';
import { t } from '@/i18n';
import { openProfile } from '@/services/destinations';
import { useNav, type ScreenProps } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Provider } from '@/types/account';

import { markAsGuest } from './shared/markAsGuest';
import { useCloseForMember } from './shared/useCloseForMember';

export default function LoginModal({ route }: ScreenProps<'LoginModal'>) {
  const nav = useNav();
  const { top, bottom } = useSafeAreaInsets();
  const [, run] = useBusy();
  useCloseForMember();

  // Closing leaves the modal in either case. The skip is recorded first, and is left out when
  // sign-up is forced, so the store doesn't take the closing for a refusal.
  function close() {
    if (!UserStore.forceSignup) UserStore.skipSignUp();
    nav.goBack();
  }

  function continueAsGuest() {
    markAsGuest();
    nav.goBack();
  }

  // The modal goes back on 'complete' alone. With another result it stays open, so a different way
  // in can still be chosen.
  const logInWith = (provider: Provider) =>
    run(async () => {
      if ((await providerLogin(provider, nav)) === 'complete') nav.goBack();
    });

  const openLoginForm = () => openProfile(nav, { showback: false, firstvisit: true, activity: route.params?.activity });

  // The safe area insets are added to a fixed margin: a top inset of 47 gives a padding of 63, and
  // a device without insets still keeps 16.
  return (
    <View style={[styles.screen, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
      <Backdrop />
      <View style={styles.card}>
        <Touchable aria-label={t('a11y.close')} onPress={close} style={styles.close}>
          <Glyph name="x" size={22} color={Colors.royal} />
        </Touchable>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Wordmark />
          <View style={styles.choices}>
            <Choice title={t('login.GuestRegister')} color={Colors.assertive} onPress={() => nav.open('Register')} />
            <Choice title={t('login.Guest')} color={Colors.positivedarker} onPress={continueAsGuest} />
          </View>
          <ProviderButtons onPress={logInWith} />
          <LinkLine lead={t('login.signin')} accent={t('login.login')} onPress={openLoginForm} />
          <TermsLine />
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * One colour serves both the button and its outline. The style comes after the spread props, so it
 * can't be replaced from them.
 */
function Choice(props: { title: string; color: string; onPress: () => void }) {
  return <RoundedButton {...props} style={[styles.outlined, { borderColor: props.color }]} />;
}

/**
 * The close button is laid over the scroll view, and its zIndex keeps it above the content that
 * comes later in the tree. It is about 50 high (an icon of 22 plus twice 14), and the top padding
 * of 40 in the content keeps the wordmark mostly below it. The card can shrink, so on a low screen
 * its content scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  card: { flexShrink: 1, width: '100%', maxWidth: 400, borderRadius: 20, backgroundColor: Colors.light },
  close: { position: 'absolute', top: 0, end: 0, zIndex: 1, padding: 14 },
  content: { paddingHorizontal: 24, paddingTop: 40, paddingBottom: 16 },
  choices: { gap: 12, marginTop: 28, marginBottom: 12 },
  outlined: { borderWidth: 1.5, backgroundColor: Colors.light },
});
