import { useState } from 'react';

import { AwesomeAlert, Colors } from '@/components';
import { t } from '@/i18n';
import { openGuestRegistration } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { GameImages } from '@/theme/game';

import { useHeldFor } from '../shared/hooks';

/** iOS presents no modal while another, the tour or a sheet, is still leaving. */
const DELAY_MS = 400;

/** Asks a visitor to sign up, or a guest to complete the account; once for each mount. */
export function JoinAlert({ isGuest, isCovered }: { isGuest: boolean; isCovered: boolean }) {
  const nav = useNav();
  const [isAnswered, setAnswered] = useState(false);
  const isClear = useHeldFor(!isCovered, DELAY_MS);

  function join() {
    setAnswered(true);
    if (isGuest) openGuestRegistration(nav);
    else nav.open('Register');
  }

  return (
    <AwesomeAlert
      show={!isAnswered && isClear}
      icon={GameImages.error}
      title={t(isGuest ? 'game.guestError' : 'game.loginError')}
      titleStyle={{ color: Colors.gameAlert }}
      message={t('game.loginErrorMessage')}
      showCancelButton
      showConfirmButton
      cancelText="close"
      confirmText={t('game.gameOkButton')}
      confirmButtonColor={Colors.positive}
      closeOnTouchOutside={false}
      closeOnHardwareBackPress={false}
      onCancelPressed={() => setAnswered(true)}
      onConfirmPressed={join}
    />
  );
}
