/*
 * Floats up to two buttons over the home: one to the game while there is a current game event, and
 * one to the city's WhatsApp contact where it has a number.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Icon, Images, Touchable, WhatsappIcon } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { hasContactNumber } from '@/rules/links/whatsApp';
import { Segment } from '@/services/analytics';
import { DataStore, UserStore } from '@/stores';

export const FloatingButtons = observer(function FloatingButtons({ bottom }: { bottom: number }) {
  const { open } = useNav();
  const { tenant } = UserStore.account;

  function openGame() {
    void Segment.track('openGameTab', { Source: 'floatingButton' });
    open('BetweenNavigator', { screen: 'Game' });
  }

  // `!!` turns a missing or zero id into false, which React Native draws as nothing; a bare 0
  // outside a `Text` would fail.
  return (
    <View style={[styles.buttons, { bottom }]}>
      {!!DataStore.currentGameEvent?.id && (
        <Touchable aria-label={t('a11y.game')} onPress={openGame}>
          <Icon icon={Images.gameLogo} size={50} />
        </Touchable>
      )}
      {hasContactNumber(tenant.id) && <WhatsappIcon tenant={tenant} style={styles.contact} />}
    </View>
  );
});

/**
 * `box-none` lets touches between the buttons reach the page below.
 */
const styles = StyleSheet.create({
  buttons: { position: 'absolute', end: 15, alignItems: 'center', gap: 10, pointerEvents: 'box-none' },
  contact: { position: 'relative', bottom: 0, end: 0 },
});
