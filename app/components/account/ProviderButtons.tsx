/*
 * Draws a titled divider above one icon button per log-in provider, and passes the pressed
 * provider to the caller, which does the signing in.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { signIn } from '@/platform/signIn';
import { Colors, Fonts } from '@/theme';
import type { Provider } from '@/types/account';

import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

/**
 * Settled once, when the module loads. Each name also serves as the icon's name and as the end of
 * a translation key, such as 'login.google', so a new provider needs both.
 */
const PROVIDERS: Provider[] = signIn.supportsApple ? ['google', 'facebook', 'apple'] : ['google', 'facebook'];

export function ProviderButtons({ onPress }: { onPress: (provider: Provider) => void }) {
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.rule} />
        <Text style={styles.title}>{t('login.socialMediaTitle')}</Text>
        <View style={styles.rule} />
      </View>
      <View style={styles.row}>
        {PROVIDERS.map((provider) => (
          <Touchable key={provider} aria-label={t(`login.${provider}`)} onPress={() => onPress(provider)}>
            <Icon icon={provider} size={48} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Both rules have `flex: 1` and share the free width equally, which keeps the title centred.
 */
const styles = StyleSheet.create({
  block: { gap: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  rule: { flex: 1, height: 1, backgroundColor: Colors.greyBoarder },
  title: { fontSize: Fonts.s, color: Colors.royal },
});
