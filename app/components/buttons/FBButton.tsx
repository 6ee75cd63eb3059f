/*
 * A button that runs the Facebook log-in through `useBusy`; `isBusy` both shows the spinner and
 * disables the button, since the spinner alone wouldn't block a second press.
 */
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { ConfigStore, UserStore } from '@/stores';
import { device } from '@/platform/device';
import { tellWhy } from '@/services/tell';
import { Colors } from '@/theme';

import { useBusy } from '../useBusy';
import { SingleLineButton } from './SingleLineButton';

/** Logs in with Facebook, and goes back. */
export function FBButton() {
  const { goBack } = useNav();
  const [isBusy, run] = useBusy();

  async function logIn() {
    try {
      // The device's id is awaited inside the `try` too, so a failure to get it is reported like a
      // failed log-in.
      await UserStore.loginWithFacebook(ConfigStore.FCMToken, await device.id());
      goBack();
    } catch (failure) {
      // A rejection with exactly `false` counts as cancelled and stays silent. Any other value,
      // even `undefined`, is told to the user.
      const wasCancelled = failure === false;
      if (!wasCancelled) tellWhy(t('shared.error'), failure);
    }
  }

  return (
    <SingleLineButton
      title={t('login.facebook')}
      icon="facebook"
      loading={isBusy}
      disabled={isBusy}
      onPress={() => run(logIn)}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', backgroundColor: Colors.facebook } });
