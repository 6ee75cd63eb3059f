/*
 * Offers the ways into the app: registering, a provider's login, going on as a guest, or logging
 * in with an existing account. The provider and guest ways run through the same busy state, which
 * disables the other buttons meanwhile, and way remembers which one was pressed. When embedded,
 * the Login screen is opened without its back button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, Images, providerLogin, SingleLineButton, useBusy } from '@/components';
import { t } from '@/i18n';
import { alert } from '@/platform/alert';
import { useNav, type ScreenProps } from '@/services/navigation';
import { UserStore } from '@/stores';
import type { Provider } from '@/types/account';

import { markAsGuest } from './shared/markAsGuest';
import { PhotoPage } from './shared/PhotoPage';
import { AgreementLine, LogInLine } from './shared/textLinks';
import { useCloseForMember } from './shared/useCloseForMember';
import { WideProviderButtons } from './shared/WideProviderButtons';

const SHADE = ['rgba(0, 0, 0, 0.25)', 'rgba(0, 0, 0, 0.55)'] as const;

/**
 * Turns the alert's two buttons into an answer that can be awaited: true for continue, false for
 * going back.
 */
const confirmsGuest = () =>
  new Promise<boolean>((resolve) =>
    alert(t('first.are_you_sure'), t('login.GuestMsg'), [
      { text: t('shared.go_back'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('shared.continue'), onPress: () => resolve(true) },
    ]),
  );

/** The welcome gate. `embedded` says that it is drawn inside another screen. */
export default function First({ embedded }: Partial<ScreenProps<'First'>> & { embedded?: boolean }) {
  const nav = useNav();
  const [busy, run] = useBusy();
  const [way, setWay] = useState<Provider | 'guest'>();
  // The last way stays in state after its work ends, so it counts only while busy; otherwise a
  // cancelled login would leave its button marked as under way.
  const underWay = busy ? way : undefined;
  useCloseForMember();

  const logInWith = (provider: Provider) =>
    run(async () => {
      setWay(provider);
      // Any outcome but 'complete' leaves the gate open, so the user can try again or choose
      // another way.
      if ((await providerLogin(provider, nav)) === 'complete') nav.goBack();
    });

  const continueAsGuest = () =>
    run(async () => {
      setWay('guest');
      // Nothing is marked or skipped before the guest confirms; a refusal leaves everything as it
      // was.
      if (!(await confirmsGuest())) return;
      markAsGuest();
      UserStore.skipSignUp();
      nav.reset('BetweenNavigator');
    });

  return (
    <PhotoPage picture={Images.sand} shade={SHADE} title={t('login.GuestTitle')}>
      <SingleLineButton
        title={t('register.title')}
        disabled={busy}
        onPress={() => nav.open('Register')}
        style={styles.register}
      />
      <WideProviderButtons google="red" underWay={underWay} onPress={logInWith} />
      <SingleLineButton
        title={t('login.Guest')}
        loading={underWay === 'guest'}
        disabled={busy}
        onPress={continueAsGuest}
        style={styles.guest}
      />
      <AgreementLine page="privacy" />
      <LogInLine disabled={busy} onPress={() => nav.open('Login', { showback: !embedded, firstvisit: true })} />
    </PhotoPage>
  );
}

const styles = StyleSheet.create({
  register: { backgroundColor: Colors.positive },
  guest: { borderWidth: 1.5, borderColor: Colors.light, backgroundColor: 'transparent' },
});
