/*
 * An input for a promo code, with a button that applies it. Typed text goes straight into the
 * promo's state, and both the button and the keyboard's done key start the same check. Once the
 * code is final the input becomes read-only and a badge takes the button's place.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import type { PromoCode } from '@/stores';
import { Colors, Fonts } from '@/theme';

import { field } from '../forms/field';
import { Input } from '../forms/Input';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { orderLook as look } from './orderLook';

/**
 * The check is handed over as a bare function, so it must work without being called on the promo
 * object, and it has to cope with the event as its argument.
 */
export const PromoBox = observer(function PromoBox({ promo }: { promo: PromoCode }) {
  // Read during render, so that the observer redraws on each keystroke and when a check starts or
  // ends. While checking, a spinner replaces the button's caption.
  const { typed, checking } = promo.state;
  return (
    <View style={[look.row, look.field]}>
      <Input
        placeholder={t('reservation.promotional')}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        readOnly={promo.isFinal}
        value={typed}
        onChangeText={(text) => promo.state.set({ typed: text })}
        onSubmitEditing={promo.check}
        style={field.bare}
      />
      {promo.isFinal ? (
        <Text style={styles.applied}>{t('payment.applied')}</Text>
      ) : (
        <Touchable aria-label={t('payment.apply')} aria-busy={checking} onPress={promo.check} style={styles.apply}>
          {checking ? (
            <ActivityIndicator color={Colors.positive} />
          ) : (
            <Text style={styles.accent}>{t('payment.apply')}</Text>
          )}
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  // It reaches the box's border.
  apply: {
    alignSelf: 'stretch',
    alignItems: 'flex-end',
    justifyContent: 'center',
    minWidth: 68,
    marginEnd: -12,
    paddingEnd: 12,
  },
  accent: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.positivedarker },
  applied: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: Fonts.s,
    color: Colors.light,
    backgroundColor: Colors.positivedark,
  },
});
