/*
 * Draws a payment method's logo as a tab. The active one gets a thicker border in the method's
 * colour, and the others lie under a half-transparent veil.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Icon } from '@/components';
import { t } from '@/i18n';
import type { PaymentMethod } from '@/types/payment';

import { Control } from '../shared/Control';
import { views } from './views';

type Props = { method: PaymentMethod; isActive: boolean; onPress: () => void };

export function PaymentMethodTab({ method, isActive, onPress }: Props) {
  const { image, mainColor } = views[method];
  // The logo has no text, so the translated method title serves as the label for screen readers.
  return (
    <Control
      role="tab"
      aria-label={t(`newPayment.${method}.title`)}
      aria-selected={isActive}
      hitSlop={6}
      onPress={onPress}
      style={[styles.tile, isActive && { borderWidth: 2, borderColor: mainColor }]}
    >
      <Icon icon={image} style={styles.logo} />
      {!isActive && <View style={styles.veil} />}
    </Control>
  );
}

/**
 * With a `Constants.width` of 400 a tile is 80 wide and its logo 56. `overflow: 'hidden'` cuts the
 * veil to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    width: 0.2 * Constants.width,
    height: 40,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.stableMeduim,
    overflow: 'hidden',
    backgroundColor: Colors.light,
  },
  logo: { width: 0.14 * Constants.width, height: 30 },
  veil: { position: 'absolute', inset: 0, opacity: 0.4, backgroundColor: Colors.stabledark },
});
