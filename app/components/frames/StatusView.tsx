import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Colors, Fonts, type IconName, type Picture } from '@/theme';
import type { Load } from '@/types/load';

import { SingleLineButton } from '../buttons/SingleLineButton';
import { BouncingDots } from '../kit/BouncingDots';
import { Glyph } from '../kit/Glyph';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';

export function Loader() {
  return (
    <View accessible aria-label={t('a11y.loading')} aria-busy style={styles.page}>
      <BouncingDots />
    </View>
  );
}

type FailureProps = { message?: string; action?: string; onPress: () => void };

/** A load that failed, with a way on: another try, unless something else is said. */
export function Failure({ message = t('shared.network_error'), action = t('shared.retry'), onPress }: FailureProps) {
  return (
    <View style={styles.page}>
      <Glyph name="cloud-off" size={44} color={Colors.stabledark} />
      <Text role="alert" style={styles.message}>
        {message}
      </Text>
      <SingleLineButton title={action} onPress={onPress} style={styles.retry} />
    </View>
  );
}

type Props = PropsWithChildren<{
  load?: Load;
  /** These three and the children make the empty view. */
  icon?: IconName | Picture;
  title?: string;
  message?: string;
}>;

/** What a screen or list shows while it has nothing else: it is waiting, its load failed, or it is empty. */
export function StatusView({ load, icon, title, message, children }: Props) {
  if (load?.loading) return <Loader />;
  if (load?.failed) return <Failure onPress={() => void load.reload()} />;
  return (
    <View style={styles.page}>
      {icon && <Icon icon={icon} />}
      {!!title && <Text style={styles.title}>{title}</Text>}
      {!!message && <Text style={styles.message}>{message}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 28 },
  title: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  message: { fontSize: Fonts.m, lineHeight: 22, color: Colors.royal, textAlign: 'center' },
  retry: { minWidth: 160 },
});
