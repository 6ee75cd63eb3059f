import { when } from 'mobx';

import { nothingIfGone, wasRefused } from '@/rules/failure';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Package } from '@/types/home';

import { ActivityStore, FIRST_CITY } from '../activity';
import { user } from '../user/state';

/**
 * Where the server has no such package for the family's city, the first city is offered; null when the family declines,
 * and nothing for one that the first city lacks too. Rejects when the server can't say. `inFront` is as for
 * `ActivityStore.load`.
 */
export async function loadPackage(
  id: number | string,
  inFront: () => Promise<void>,
): Promise<Package | null | undefined> {
  // The stored account knows the city to ask in.
  await when(() => user.firstTime !== null);
  const city = user.account.tenant.id;
  try {
    const { data } = await Api.getPackages(id, city);
    if (data?.id) return data;
  } catch (failure) {
    log('Get Package error', failure);
    if (!wasRefused(failure)) throw failure;
    if (city === FIRST_CITY) return nothingIfGone(failure);
  }
  return (await ActivityStore.enterFirstCity(inFront)) ? loadPackage(id, inFront) : null;
}

/** The package at its present price. What the reply lacks stays as it was known, and all of it where none comes. */
export async function refreshPackage(known: Package): Promise<Package> {
  try {
    const { data } = await Api.getPackages(known.id, known.tenant ?? user.account.tenant.id);
    if (data?.id !== known.id) return known;
    const told = Object.entries(data).filter(([, value]) => value != null);
    return { ...known, ...Object.fromEntries(told) };
  } catch (failure) {
    log('Refresh Package error', failure);
    return known;
  }
}
