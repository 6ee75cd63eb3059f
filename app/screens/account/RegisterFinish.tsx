/*
 * Closes the registration with a picture and a start button that opens BetweenNavigator. It logs
 * the successful registration on arrival. The subtitle is left out for accounts linked with
 * Facebook or Google.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, Images, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { logRegistrationSuccess } from '@/services/analytics';
import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';

import { StepPage } from './shared/StepPage';

export default observer(function RegisterFinish() {
  const nav = useNav();
  const { facebook, google } = UserStore.account;
  // The empty dependency list makes this run on mount and not on the redraws the observer causes,
  // which would log the registration again. The arrow function returns the logger's result, which
  // React takes as a cleanup, so the logger must return nothing or a function.
  useEffect(() => logRegistrationSuccess(UserStore), []);

  const disc = (
    <View style={styles.disc}>
      <Icon icon={Images.finish} />
    </View>
  );
  return (
    <StepPage
      picture={disc}
      title={t('register.new.step4.title')}
      subtitle={facebook || google ? undefined : t('register.new.step4.subtitle')}
    >
      <SingleLineButton title={t('register.new.step4.start')} onPress={() => nav.open('BetweenNavigator')} />
    </StepPage>
  );
});

/**
 * Half of this is used as the corner radius, 72.5, which turns the square into a circle.
 */
const DISC = 145;

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    marginTop: 32,
    borderRadius: DISC / 2,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
});
