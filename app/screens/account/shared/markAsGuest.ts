import { UserStore } from '@/stores';

/** A log-in whose form was closed early may have gone through since the gate came back; its member stays one. */
export function markAsGuest(): void {
  if (!UserStore.isLoggedIn) UserStore.editAccount({ is_guest: true });
}
