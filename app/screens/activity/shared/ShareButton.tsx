/*
 * Draws a light or dark share icon centred in a fixed 52 by 44 touch area and leaves the sharing
 * itself to `onPress`.
 */
import { StyleSheet } from 'react-native';

import { Icon, Touchable } from '@/components';
import { t } from '@/i18n';

/** For the end slot of a header. */
export function ShareButton({ light, onPress }: { light?: boolean; onPress: () => void }) {
  return (
    <Touchable aria-label={t('a11y.share')} onPress={onPress} style={styles.button}>
      <Icon icon={light ? 'share_light' : 'share_dark'} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' } });
