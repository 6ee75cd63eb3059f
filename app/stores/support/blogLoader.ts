import { rssParse } from '@/rules/feed/rss';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import type { BlogPost } from '@/types/blog';

import { Latest } from './Latest';

/** Makes a store's `getblogPosts`, which never rejects and keeps the old posts after a failure. */
export function blogLoader(store: { set(patch: { blogPosts: BlogPost[] }): void }): () => Promise<void> {
  const latest = new Latest();
  let newest = Promise.resolve();
  /** Only the newest call brings posts, so whoever asked before waits for it too. */
  async function settled(): Promise<void> {
    const awaited = newest;
    await awaited;
    if (awaited !== newest) await settled();
  }
  return () => {
    newest = latest.run({
      send: () => Api.getblogPosts(),
      apply: (reply) => store.set({ blogPosts: rssParse(reply.data).items }),
      failed: (failure) => log('catch blogpost', failure),
    });
    return settled();
  };
}
