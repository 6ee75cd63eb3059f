/*
 * Shows the chosen delivery option with its fee and lets the buyer take another one. A switch
 * unfolds a field, the field opens a sheet with the cart's options, and a tap there writes the
 * option to the cart. Only the choice itself lives in the cart; whether the field is unfolded and
 * the sheet is open is local state.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Switch, View } from 'react-native';

import { t } from '@/i18n';
import type { TicketsStore } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { BookableOption } from '@/types/ticket';

import { Glyph } from '../kit/Glyph';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { Sheet } from '../modals/Sheet';
import { orderLook as look } from './orderLook';

/**
 * The height of the unfolded field. The panel clips its content, so a field taller than this would
 * be cut off.
 */
const PANEL_HEIGHT = 56;

/**
 * One animated value from 0 to 1 serves as the opacity and, interpolated, as the height: halfway,
 * at 0.5, the panel is half opaque and 28 high.
 */
function useUnfolding(isOpen: boolean) {
  // Held in state with an initializer, so that one value is created and kept over all renders. A
  // new one on each render would restart the animation.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver cannot animate a height, so this runs in JavaScript. Starting again on the
    // same value stops the running animation, so a quick flip of the switch continues from the
    // height reached.
    Animated.timing(opacity, { toValue: isOpen ? 1 : 0, duration: 300, useNativeDriver: false }).start();
  }, [opacity, isOpen]);
  return { opacity, height: opacity.interpolate({ inputRange: [0, 1], outputRange: [0, PANEL_HEIGHT] }) };
}

/** Where goods are sent, and at what fee. Nothing for a cart without delivery. */
export const DeliveryChoice = observer(function DeliveryChoice({ cart }: { cart: TicketsStore }) {
  // Switching this off folds the field and disables it, but leaves the cart's chosen option as it
  // is.
  const [wantsAnother, setWantsAnother] = useState(false);
  const [choosing, setChoosing] = useState(false);
  const unfolding = useUnfolding(wantsAnother);
  const chosen = cart.deliveryOption;
  // The return stands below the hooks, so they run even for a cart without delivery.
  if (!chosen) return null;

  // Replaces the cart's option, then closes the sheet. The name and fee above follow through the
  // observer.
  function choose(deliveryOption: BookableOption) {
    cart.set({ deliveryOption });
    setChoosing(false);
  }

  return (
    <View style={look.card}>
      <View style={look.row}>
        <Text style={look.label}>{t('tickets.delivery.title')}</Text>
        <Text style={look.value}>{chosen.name}</Text>
      </View>
      <View style={look.row}>
        <Text style={look.label}>{t('tickets.delivery.fees')}</Text>
        <Text style={look.value}>{chosen.price_adult}</Text>
      </View>
      <View>
        <View style={look.row}>
          <Text style={look.label}>{t('tickets.delivery.select_city')}</Text>
          <Switch
            accessibilityLabel={t('tickets.delivery.select_city')}
            trackColor={{ false: Colors.stabledark, true: Colors.positive }}
            thumbColor={Colors.light}
            value={wantsAnother}
            onValueChange={setWantsAnother}
          />
        </View>
        <Animated.View aria-hidden={!wantsAnother} style={[styles.panel, unfolding]}>
          <Touchable
            aria-label={`${t('shared.choose_city')}, ${chosen.name}`}
            disabled={!wantsAnother}
            onPress={() => setChoosing(true)}
            style={[look.row, look.field]}
          >
            <Text style={[look.label, look.value]}>{chosen.name}</Text>
            <Glyph name="chevron-down" color={Colors.royal} />
          </Touchable>
        </Animated.View>
      </View>
      <Sheet visible={choosing} title={t('shared.choose_city')} close={() => setChoosing(false)}>
        {cart.deliveryOptions.map((option) => (
          <Touchable key={option.id} onPress={() => choose(option)} style={[look.row, styles.city]}>
            <Text style={[look.label, look.value]}>{option.name}</Text>
            {option === chosen && <Text style={styles.picked}>{t('shared.picked')}</Text>}
          </Touchable>
        ))}
      </Sheet>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', justifyContent: 'flex-end' },
  city: { height: 56, paddingHorizontal: 16, borderBottomWidth: 1, borderColor: Colors.greyBoarder },
  picked: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.positivedarker },
});
