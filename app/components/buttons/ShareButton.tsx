/*
 * A share icon in a touch area of 52 by 44, which leaves the sharing itself to `onPress`.
 */
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';

import { Icon } from '../kit/Icon';
import { Touchable } from '../kit/Touchable';

/** For the end slot of a header. */
export function ShareButton({ light, onPress }: { light?: boolean; onPress: () => void }) {
  // The icon carries no text, so a screen reader depends on this label.
  return (
    <Touchable aria-label={t('a11y.share')} onPress={onPress} style={styles.button}>
      <Icon icon={light ? 'share_light' : 'share_dark'} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' } });
