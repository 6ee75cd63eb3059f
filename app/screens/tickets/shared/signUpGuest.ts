import { t } from '@/i18n';
import { device } from '@/platform/device';
import type { ContactDetails } from '@/rules/booking/order';
import { serverText } from '@/rules/failure';
import { Segment } from '@/services/analytics';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';
import { thisAccount } from '@/stores/user/state';
import { Constants } from '@/theme';

/** Gives a guest the token that a booking needs. Answers whether it did; if not, the guest has been told why. */
export async function signUpGuest(contact: ContactDetails): Promise<boolean> {
  const isSame = thisAccount();
  try {
    const { data } = await UserStore.guest_register({
      ...contact,
      platform: device.os,
      version: Constants.currentVersion,
      brand: device.brand,
      registered_devices_attributes: [{ device_id: await device.id() }],
    });
    if (!isSame()) return false;
    if (!data.authentication_token) throw new Error('The sign-up gave no token');
    Segment.login();
    Segment.setAccount({ type: 'tavo' });
    void Segment.track('loginPerformed', { type: 'tavo' });
    UserStore.mergeAccount(data);
    return true;
  } catch (failure) {
    tell(t('register.error'), serverText(failure) ?? t('shared.data_not_loaded'));
    return false;
  }
}
