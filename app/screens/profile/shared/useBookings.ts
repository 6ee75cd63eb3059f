import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { DataStore, UserStore } from '@/stores';
import { Latest } from '@/stores/support/Latest';
import type { Load } from '@/types/load';

const INDICATOR_LINGERS_MS = 500;

/** Loads the bookings whenever the screen comes to the front, so that one just paid is there. For an `observer`. */
export function useBookings() {
  const token = UserStore.account.authentication_token;
  const [latest] = useState(() => new Latest());
  const [loading, setLoading] = useState(true);
  const [failed, setFailed] = useState(false);
  const [loadedFor, setLoadedFor] = useState<string>();
  const [refreshing, setRefreshing] = useState(false);

  const getBookings = useCallback(async () => {
    if (!token) return;
    setRefreshing(true);
    await latest.run({
      send: () => DataStore.getReservations(),
      apply() {
        setFailed(false);
        setLoadedFor(token);
      },
      failed: () => setFailed(true),
      loading: setLoading,
    });
  }, [latest, token]);

  useEffect(() => {
    if (loading) return;
    const timer = setTimeout(() => setRefreshing(false), INDICATOR_LINGERS_MS);
    return () => clearTimeout(timer);
  }, [loading]);

  useFocusEffect(useCallback(() => void getBookings(), [getBookings]));

  const load: Load = { loading: !!token && loading, failed: !!token && failed, reload: getBookings };
  // Without a token, what the store holds can only be somebody else's.
  if (!token) return { upcoming: [], past: [], load, refreshing: false, firstVisit: false };
  const { reservations: upcoming, pastReservations: past } = UserStore;
  return { upcoming, past, load, refreshing, firstVisit: loadedFor !== token };
}

export type KeptBookings = ReturnType<typeof useBookings>;
