import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { DataStore, UserStore } from '@/stores';
import type { Load } from '@/types/load';

const INDICATOR_LINGERS_MS = 500;

/** Loads the bookings whenever the screen comes to the front, so that one just paid is there. For an `observer`. */
export function useBookings() {
  const token = UserStore.account.authentication_token;
  const [outcome, setOutcome] = useState<'waiting' | 'loaded' | 'failed'>('waiting');
  const [refreshing, setRefreshing] = useState(false);
  const lastCall = useRef(0);

  const getBookings = useCallback(async () => {
    if (!token) return;
    const call = ++lastCall.current;
    const isLast = () => call === lastCall.current;
    setOutcome('waiting');
    setRefreshing(true);
    const ended = await DataStore.getReservations().then(
      () => 'loaded' as const,
      () => 'failed' as const,
    );
    if (isLast()) setOutcome(ended);
    setTimeout(() => isLast() && setRefreshing(false), INDICATOR_LINGERS_MS);
  }, [token]);

  useFocusEffect(useCallback(() => void getBookings(), [getBookings]));

  const load: Load = {
    loading: !!token && outcome === 'waiting',
    failed: !!token && outcome === 'failed',
    reload: getBookings,
  };
  // Without a token, what the store holds can only be somebody else's.
  if (!token) return { upcoming: [], past: [], load, refreshing: false };
  return { upcoming: UserStore.reservations, past: UserStore.pastReservations, load, refreshing };
}
