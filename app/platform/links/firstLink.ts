import { storage } from '../storage';

const KEY = '@Tavo:openedLink';

// Read and removed at once: only the restart that wrote it may heed it, or the same link couldn't start the app anew.
const openedBefore = takeOpened().catch(() => null);

async function takeOpened(): Promise<string | null> {
  const url = await storage.get(KEY);
  if (url) await storage.remove(KEY);
  return url;
}

let isReported = false;
let opened: string | null = null;

/** Hands on the link that started the app, once; `follow` answers whether it was opened. */
export async function reportFirstLink(url: string, follow: (url: string) => Promise<boolean>): Promise<void> {
  if (isReported) return;
  isReported = true;
  const isOpened = url === (await openedBefore) || (await follow(url));
  if (isOpened) opened = url;
}

/** For a restart: the system goes on naming the link that started the app, and all that isn't stored is forgotten. */
export async function keepOpenedLink(): Promise<void> {
  if (opened) await storage.set(KEY, opened);
}
