import type { Account, Child } from '@/types/account';

import { identityOf } from './children';

/** What the family types, picks or taps. All else in the record is for replies and the app to write. */
const CHOICES = [
  'name',
  'email',
  'phone',
  'nationality',
  'avatar',
  'tenant',
  'city',
  'ages',
  'userages',
  'skipped',
  'gameTutorial',
  'promo_code_id',
  'favorite_activities',
  'categories',
  'areas',
  'children',
] as const satisfies (keyof Account)[];

type Choice = (typeof CHOICES)[number];
type Entry = { id?: number };
type Mark = true | Entry[];

/** The choices that no save has carried yet. Of a list: the entries that were added, removed or edited. */
export type Unsaved = Partial<Record<Choice, Mark>>;

const LISTS: readonly Choice[] = ['favorite_activities', 'categories', 'areas', 'children'];

/** Who changes an entry replaces it, and leaves the others as they are. */
function touched(from: readonly Entry[], to: readonly Entry[]): Entry[] {
  const entries = [...from.filter((entry) => !to.includes(entry)), ...to.filter((entry) => !from.includes(entry))];
  return entries.map((entry) => (entry.id ? { id: entry.id } : entry));
}

const markOf = (key: Choice, from: Partial<Account>, to: Partial<Account>): Mark =>
  LISTS.includes(key) ? touched(from[key] as Entry[], to[key] as Entry[]) : true;

/** What is unsaved once the patch has been laid over the account. */
export function unsavedWith(patch: Partial<Account>, account: Account, unsaved: Unsaved): Unsaved {
  const changed = CHOICES.filter((key) => key in patch && patch[key] !== account[key]);
  if (changed.length === 0) return unsaved;
  const marks = changed.map((key) => {
    const mark = markOf(key, account, patch);
    return [key, mark === true || [...((unsaved[key] as Entry[] | undefined) ?? []), ...mark]];
  });
  return { ...unsaved, ...Object.fromEntries(marks) };
}

/** What is still unsaved when the server has judged what was sent: only what was changed meanwhile. */
export function unsavedAfter(sent: Account, account: Account, unsaved: Unsaved): Unsaved {
  const changed = CHOICES.filter((key) => key in unsaved && sent[key] !== account[key]);
  return Object.fromEntries(changed.map((key) => [key, markOf(key, sent, account)]));
}

/** A save may have reached the server without an answer: then each new child there stands for one here. */
export function recognised<Some extends Entry>(children: readonly Some[], theirs: readonly Entry[]): Some[] {
  const others = theirs.filter(({ id }) => id && !children.some((child) => child.id === id));
  return children.map((child) => {
    const at = child.id ? -1 : others.findIndex((other) => keyOf({ ...other, id: undefined }) === keyOf(child));
    return at < 0 ? child : { ...child, id: others.splice(at, 1)[0]?.id };
  });
}

const keyOf = (entry: Entry) => entry.id ?? identityOf(entry as Child);
const sameAs = (entry: Entry) => (other: Entry) => keyOf(other) === keyOf(entry);

/** Their list, with our state of the entries that were touched here. */
function combined<Some extends Entry>(ours: readonly Some[], theirs: readonly Some[], marks: readonly Entry[]): Some[] {
  const touchedHere = recognised(marks, theirs);
  const own = recognised(ours, theirs).filter((entry) => touchedHere.some(sameAs(entry)));
  const kept = theirs.flatMap((entry) => {
    if (!touchedHere.some(sameAs(entry))) return [entry];
    const mine = own.find(sameAs(entry));
    return mine ? [{ ...entry, ...mine }] : [];
  });
  return [...kept, ...own.filter((entry) => !theirs.some(sameAs(entry)))];
}

/** The list of a form that was opened on the one `before`, for an account whose list may have changed since. */
export const editedList = <Some extends Entry>(form: readonly Some[], before: readonly Some[], now: readonly Some[]) =>
  combined(form, now, touched(before, form));

/** What to take of a record that the server has sent, when the unsaved choices are to stand. */
export function newsIn(theirs: Partial<Account>, account: Account, unsaved: Unsaved): Partial<Account> {
  const keys = CHOICES.filter((key) => key in unsaved && theirs[key] !== undefined);
  const choices = keys.map((key) => {
    const mark = unsaved[key];
    return [key, Array.isArray(mark) ? combined(account[key] as Entry[], theirs[key] as Entry[], mark) : account[key]];
  });
  return { ...theirs, ...Object.fromEntries(choices) };
}
