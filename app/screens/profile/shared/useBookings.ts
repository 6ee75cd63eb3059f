import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { DataStore, UserStore } from '@/stores';
import { Latest } from '@/stores/support/Latest';
import type { Load } from '@/types/load';
import type { Reservation } from '@/types/reservation';

const INDICATOR_LINGERS_MS = 500;

/** The log-in form stands in place of the bookings, but never in place of tickets that are there. For an `observer`. */
export const asksToLogIn = (shown: readonly Reservation[]) =>
  UserStore.mustLogInAgain ? shown.length === 0 : !UserStore.isLoggedIn && !UserStore.account.is_guest;

/** Loads the bookings whenever the screen comes to the front, so that one just paid is there. For an `observer`. */
export function useBookings() {
  const token = UserStore.account.authentication_token;
  // A log-in may bring back the token that was refused.
  const asker = token && `${token} ${UserStore.mustLogInAgain}`;
  const [latest] = useState(() => new Latest());
  const [loading, setLoading] = useState(true);
  const [failed, setFailed] = useState(false);
  const [loadedFor, setLoadedFor] = useState<string>();
  const [refreshing, setRefreshing] = useState(false);

  const getBookings = useCallback(async () => {
    if (!asker) return;
    setRefreshing(true);
    await latest.run({
      // The log-in form says it all: the alert would blame the connection.
      send: () => DataStore.getReservations(!UserStore.mustLogInAgain),
      apply() {
        setFailed(false);
        setLoadedFor(asker);
      },
      failed: () => setFailed(true),
      loading: setLoading,
    });
  }, [latest, asker]);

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
  return { upcoming, past, load, refreshing, firstVisit: loadedFor !== asker };
}

export type KeptBookings = ReturnType<typeof useBookings>;
