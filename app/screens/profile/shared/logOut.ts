import { reset } from '@/services/navigation';
import { UserStore } from '@/stores';

/** Asks first. The city goes with the account, so its choice is then the only screen. */
export const logOut = () => UserStore.logout(() => reset('CitySettings', { disableClose: true, welcome: true }));
