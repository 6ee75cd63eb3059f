import { when } from 'mobx';

import { wasAnswered } from '@/rules/failure';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Package } from '@/types/home';

import { ActivityStore } from '../activity';
import { user } from '../user/state';

/**
 * Whatever the server answers in place of the package, the family is offered the first city; null when it declines.
 * Without any answer this rejects. `inFront` is as for `ActivityStore.load`.
 */
export async function loadPackage(id: number | string, inFront: () => Promise<void>): Promise<Package | null> {
  // The stored account knows the city to ask in.
  await when(() => user.firstTime !== null);
  try {
    const { data } = await Api.getPackages(id, user.account.tenant.id);
    if (data?.id) return data;
  } catch (failure) {
    log('Get Package error', failure);
    if (!wasAnswered(failure)) throw failure;
  }
  return (await ActivityStore.enterFirstCity(inFront)) ? loadPackage(id, inFront) : null;
}
