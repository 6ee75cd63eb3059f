/*
 * Offers Facebook, Google and, where the platform supports it, Apple as wide buttons. A press only
 * reports the provider; the sign-in and its progress belong to the caller, who passes the progress
 * back as `underWay`.
 */
import { StyleSheet } from 'react-native';

import { Colors, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { AppleButton } from '@/platform/appleButton';
import { signIn } from '@/platform/signIn';
import type { Provider } from '@/types/account';

type Props = {
  /**
   * Also the name of the style that is looked up, so a new value needs an entry in `styles`. White
   * comes with blue as the button's `color`; red leaves that to the button.
   */
  google: 'red' | 'white';
  /** What is under way: the provider of that name spins, and all rest but Apple's button, which is the system's. */
  underWay?: string;
  onPress: (provider: Provider) => void;
};

export function WideProviderButtons({ google, underWay, onPress }: Props) {
  // With 'google' under way, Google spins and both buttons are disabled. A name that matches
  // neither disables both, and none spins.
  const propsOf = (provider: Provider) => ({
    title: t(`login.${provider}`),
    loading: underWay === provider,
    disabled: !!underWay,
    onPress: () => onPress(provider),
  });
  return (
    <>
      <SingleLineButton {...propsOf('facebook')} style={styles.facebook} />
      <SingleLineButton
        {...propsOf('google')}
        color={google === 'white' ? Colors.googleBlue : undefined}
        style={styles[google]}
      />
      {signIn.supportsApple && (
        <AppleButton label={t('login.apple')} onPress={() => onPress('apple')} style={styles.apple} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  facebook: { backgroundColor: Colors.facebookNavy },
  red: { backgroundColor: Colors.googleRed },
  white: { backgroundColor: Colors.light },
  apple: { width: '100%', height: 45 },
});
