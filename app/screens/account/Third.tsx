/*
 * Gathers nationality, city and an optional coupon on the last of the welcome pages. Each row
 * opens a screen or a prompt and passes no callback for the result: the texts are read from
 * UserStore, and the observer redraws them when it changes. The finish button checks the account,
 * starts a save and goes back.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CellButton, CellGroup, CellRow } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { openOutside } from '@/services/openOutside';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';
import { settings } from '@/theme/settings';

import { CouponPrompt } from './shared/CouponPrompt';
import { StarsPage } from './shared/StarsPage';
import { TextLink } from './shared/textLinks';

export default observer(function Third() {
  const nav = useNav();
  const [promptVisible, setPromptVisible] = useState(false);
  const { nationality, tenant, promo_code_id } = UserStore.account;

  // A nationality and a tenant are required, and the coupon is not. With one of the two absent the
  // user gets an alert and stays here. The save isn't awaited, so the page goes back at once,
  // whatever becomes of the request.
  function finish() {
    if (!nationality.country_name || !tenant.id) return tell(t('third.alert'));
    void UserStore.saveQuietly();
    nav.goBack();
  }

  // The welcome param makes Nationalities drop its close button and report its source as
  // 'register', even though profile is passed too. The coupon row goes by promo_code_id: empty, it
  // invites the user to enter a code, and set, it says that one is activated. The prompt gets no
  // onActivated here, since an activation has no further screen to open.
  return (
    <StarsPage title={t('third.title')} subtitle={t('third.subtitle')} button={t('fourth.start')} onPress={finish}>
      <CellGroup title={t('shared.location')} location="login">
        <CellRow>
          <CellButton
            title={t('third.nationalitiy')}
            text={UserStore.nationalityText}
            onPress={() => nav.open('Nationalities', { welcome: true, profile: true })}
          />
        </CellRow>
        <CellRow last>
          <CellButton
            title={t('third.city')}
            text={UserStore.cityText}
            onPress={() => nav.open('CitySettings', { welcome: true, disableClose: true })}
          />
        </CellRow>
      </CellGroup>
      <CellGroup title={t('third.coupon')} location="login">
        <CellRow last>
          <CellButton
            title={t('profile.coupon_code')}
            text={t(promo_code_id ? 'third.coupon_activated' : 'third.coupon_enter')}
            onPress={() => setPromptVisible(true)}
          />
        </CellRow>
      </CellGroup>
      <View style={styles.terms}>
        <TextLink title={t('third.terms_and_conditions')} onPress={() => openOutside(settings.sitePages.terms)} />
      </View>
      <CouponPrompt visible={promptVisible} close={() => setPromptVisible(false)} />
    </StarsPage>
  );
});

const styles = StyleSheet.create({ terms: { paddingHorizontal: 24, paddingVertical: 16 } });
