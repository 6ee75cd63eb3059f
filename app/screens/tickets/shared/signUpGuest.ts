import { t } from '@/i18n';
import type { ContactDetails } from '@/rules/booking/order';
import { serverText } from '@/rules/failure';
import { tell } from '@/services/tell';
import { UserStore } from '@/stores';

/** Gives a guest the token that a booking needs. Answers whether it did; if not, the guest has been told why. */
export async function signUpGuest(contact: ContactDetails): Promise<boolean> {
  try {
    return await UserStore.signUpAsGuest(contact);
  } catch (failure) {
    tell(t('register.error'), serverText(failure) ?? t('shared.data_not_loaded'));
    return false;
  }
}
