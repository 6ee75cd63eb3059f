import { useLayoutEffect } from 'react';

import { useHoldBack } from '@/components';
import { useNav } from '@/services/navigation';
import { NewPaymentsStore } from '@/stores';
import type { Generation } from '@/types/payment';

/** Lets the store navigate from this checkout, and hold it while a request runs or points stand. For an observer. */
export function useCheckout(generation: Generation): void {
  const nav = useNav();
  useLayoutEffect(
    () =>
      NewPaymentsStore.attach(generation, {
        openPage: (screen, params) => nav.open('ModalNavigator', { screen, params }),
        showSuccess: (params) => nav.startOver('ReservationSuccess', params),
        goBack: nav.goBack,
      }),
    [generation, nav],
  );
  useHoldBack(!NewPaymentsStore.mayLeave, NewPaymentsStore.leave);
}
