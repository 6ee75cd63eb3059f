/*
 * Wraps the loads of packages and activities so that screens get data, a load state and a way out
 * in one object. The three exported hooks differ in what they send; useLoadOrLeave turns a null
 * answer into a step back.
 */
import { useEffect } from 'react';

import { useLoad, useWaitForFront } from '@/components';
import { leadingActivityId } from '@/rules/booking/packages';
import { log } from '@/services/log';
import { useNav } from '@/services/navigation';
import { ActivityStore, loadPackage, refreshPackage } from '@/stores';
import type { Package } from '@/types/home';

type Id = number | string;

/** A load that may ask the family to change its city, and answers null on "No": that closes the screen. */
function useLoadOrLeave<Data>(send: (inFront: () => Promise<void>) => Promise<Data | null>, id?: Id) {
  const nav = useNav();
  const inFront = useWaitForFront();
  const load = useLoad(() => send(inFront), [id]);
  // Null and undefined differ here: null means declined and closes the screen, undefined is merely
  // no data yet.
  const isDeclined = load.data === null;
  useEffect(() => {
    if (isDeclined) nav.goBack();
  }, [isDeclined, nav]);
  // A declined load goes on counting as loading, so the screen shows no empty state while it
  // closes.
  return { ...load, data: load.data ?? undefined, loading: load.loading || isDeclined };
}

export const usePackage = (id: Id = '') => useLoadOrLeave((inFront) => loadPackage(id, inFront), id);

async function loadActivity(id: Id, inFront: () => Promise<void>) {
  try {
    const activity = await ActivityStore.load(id, inFront);
    // A null activity is passed on before any details are asked for. Otherwise the details are
    // spread last and win over fields of the same name.
    return activity && { ...activity, ...(await ActivityStore.platformDetailsOf(activity)) };
  } catch (error) {
    log('error', error);
    // Rethrown so that the load fails too, and not only the log knows.
    throw error;
  }
}

async function loadOffer(known: Package, inFront: () => Promise<void>) {
  const id = leadingActivityId(known);
  if (id === undefined) return undefined;
  // Both requests run at once, and either failing fails the whole offer.
  const [activity, packageData] = await Promise.all([loadActivity(id, inFront), refreshPackage(known)]);
  return activity && { activity, packageData };
}

/** A package that another screen knew already, and its activity. */
export const useOffer = (known: Package) => useLoadOrLeave((inFront) => loadOffer(known, inFront), known.id);

export const usePackageActivity = (id?: Id) =>
  useLoadOrLeave(async (inFront) => (id === undefined ? undefined : loadActivity(id, inFront)), id);
