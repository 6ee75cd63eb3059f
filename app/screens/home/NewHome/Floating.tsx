import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Animations, Icon, Images, Touchable, WhatsappIcon } from '@/components';
import { useIsInFront } from '@/components/kit/useIsInFront';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { Animation } from '@/platform/animation';
import { hasContactNumber } from '@/rules/links/whatsApp';
import { backdropOf } from '@/rules/home/season';
import { Segment } from '@/services/analytics';
import { ConfigStore, DataStore, UserStore } from '@/stores';

/** Lies behind the top of the list. */
export const SeasonalBackdrop = observer(function SeasonalBackdrop() {
  const isInFront = useIsInFront();
  const name = backdropOf(ConfigStore.app_theme, UserStore.account.tenant.id);
  if (!name) return null;
  const { src } = Animations[name];
  return <Animation source={src} loop autoPlay={isInFront} style={[styles.backdrop, { aspectRatio: src.w / src.h }]} />;
});

export const FloatingButtons = observer(function FloatingButtons({ bottom }: { bottom: number }) {
  const { open } = useNav();
  const { tenant } = UserStore.account;

  function openGame() {
    void Segment.track('openGameTab', { Source: 'floatingButton' });
    open('BetweenNavigator', { screen: 'Game' });
  }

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

const styles = StyleSheet.create({
  // Pale, since the greeting and the rows' titles pass over it.
  backdrop: { position: 'absolute', top: -12, width: '100%', opacity: 0.45 },
  buttons: { position: 'absolute', end: 15, alignItems: 'center', gap: 10, pointerEvents: 'box-none' },
  contact: { position: 'relative', bottom: 0, end: 0 },
});
