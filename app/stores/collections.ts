import { when } from 'mobx';

import { position } from '@/platform/position';
import { nothingIfGone } from '@/rules/failure';
import { Segment } from '@/services/analytics';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { Reply } from '@/types/failure';

import { readable } from './support/readable';
import { user } from './user/state';

type Id = number | string | undefined;

/** Nothing for what was taken down. */
async function loadCurated<Data>(id: Id, ask: (id: number | string) => Promise<Reply<Data>>) {
  try {
    if (id === undefined) throw new Error('No id was given');
    // On a start by link, only the stored account knows the language to ask in.
    await when(() => user.firstTime !== null);
    return await readable(ask(id));
  } catch (error) {
    log('Load collection error:', error);
    return nothingIfGone(error);
  }
}

export const loadCollection = (id: Id) => loadCurated(id, Api.getSubBucket);

/** At the device's position, if that can be had. */
export const loadBucket = (id: Id) =>
  loadCurated(id, async (known) => {
    const fix = await position.rough();
    if (fix) Segment.setLocation(fix.latitude, fix.longitude);
    return Api.getBucket(known, fix);
  });
