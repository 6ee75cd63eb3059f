import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useNav } from '@/services/navigation';
import { UserStore } from '@/stores';

/** Closes a gate that comes back into view after a log-in: a member must not be offered to become a guest. */
export function useCloseForMember(): void {
  const nav = useNav();
  useFocusEffect(
    useCallback(() => {
      if (UserStore.isLoggedIn) nav.goBack();
    }, [nav]),
  );
}
