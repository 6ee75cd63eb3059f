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
  'favorite_activities',
  'categories',
  'areas',
  'children',
] as const satisfies (keyof Account)[];

type Choice = (typeof CHOICES)[number];

/** The choices that no save has carried yet, each with the value that the server has of it. */
export type Unsaved = Partial<Pick<Account, Choice>>;

type Entry = { id?: number };
type Lists = { ours: Entry[]; theirs: Entry[]; before: Entry[] };

const picked = (account: Partial<Account>, keys: readonly string[]): Partial<Account> =>
  Object.fromEntries(Object.entries(account).filter(([key]) => keys.includes(key)));

/** Of what is large only that is kept which is needed: the ids of activities, and nothing of a picture. */
const slim = ({ favorite_activities: hearts, avatar, ...values }: Unsaved): Unsaved => ({
  ...values,
  ...(hearts && { favorite_activities: hearts.map(({ id }) => ({ id })) }),
  ...(avatar !== undefined && { avatar: null }),
});

/** What is unsaved once the patch has been laid over the account. */
export function unsavedWith(patch: Partial<Account>, account: Account, unsaved: Unsaved): Unsaved {
  const changed = CHOICES.filter((key) => key in patch && patch[key] !== account[key]);
  return changed.length > 0 ? { ...slim(picked(account, changed)), ...unsaved } : unsaved;
}

/** What is still unsaved once the server has judged what was sent: only what was changed meanwhile. */
export function unsavedAfter(sent: Account, account: Account, unsaved: Unsaved, atServer: Partial<Account>): Unsaved {
  const changed = (Object.keys(unsaved) as Choice[]).filter((key) => sent[key] !== account[key]);
  return slim(picked(atServer, changed));
}

/**
 * After a form's save has failed: what to put back into the account. Unless it was refused, the server may have taken
 * it, and is told of the old values again.
 */
export function takenBack(form: Partial<Account>, account: Account, unsaved: Unsaved, isRefused: boolean) {
  const own = (Object.keys(unsaved) as Choice[]).filter((key) => key in form && form[key] === account[key]);
  const others = Object.keys(unsaved).filter((key) => !own.includes(key as Choice));
  return {
    values: picked(unsaved, own),
    unsaved: { ...picked(unsaved, others), ...(!isRefused && picked(form, own)) } as Unsaved,
  };
}

/** A save may have reached the server without an answer: then each new child there stands for one here. */
export function recognised(children: Child[], theirs: Child[]): Child[] {
  const others = theirs.filter(({ id }) => id && !children.some((child) => child.id === id));
  return children.map((child) => {
    const at = child.id ? -1 : others.findIndex((other) => identityOf(other) === identityOf(child));
    return at < 0 ? child : { ...child, id: others.splice(at, 1)[0]?.id };
  });
}

const keyOf = (entry: Entry) => entry.id ?? identityOf(entry as Child);

/** Their list, with what was added to ours since `before` and without what was removed. */
function combined({ ours, theirs, before }: Lists): Entry[] {
  const [here, there, earlier] = [ours, theirs, before].map((list) => new Set(list.map(keyOf)));
  return [
    ...theirs.filter((entry) => here?.has(keyOf(entry)) || !earlier?.has(keyOf(entry))),
    ...ours.filter((entry) => !earlier?.has(keyOf(entry)) && !there?.has(keyOf(entry))),
  ];
}

/** The same for children, who can also be edited. */
export function combinedChildren(ours: Child[], theirs: Child[], before: Child[]): Child[] {
  const [known, earlier] = [recognised(ours, theirs), recognised(before, theirs)];
  return (combined({ ours: known, theirs, before: earlier }) as Child[]).map((child) => {
    const [own, old] = [known, earlier].map((list) => list.find((one) => keyOf(one) === keyOf(child)));
    return own && old && JSON.stringify(own) !== JSON.stringify(old) ? { ...child, ...own } : child;
  });
}

const LISTS: readonly Choice[] = ['favorite_activities', 'categories', 'areas'];

function merged(key: Choice, ours: unknown, theirs: unknown, before: unknown): unknown {
  if (key === 'children') return combinedChildren(ours as Child[], theirs as Child[], before as Child[]);
  return LISTS.includes(key) ? combined({ ours, theirs, before } as Lists) : ours;
}

/** What to take of a record that the server has sent, when the unsaved choices are to stand. */
export function laidUnder(account: Account, unsaved: Unsaved, theirs: Partial<Account>) {
  const keys = (Object.keys(unsaved) as Choice[]).filter((key) => theirs[key] !== undefined);
  const choices = keys.map((key) => [key, merged(key, account[key], theirs[key], unsaved[key])]);
  return {
    news: { ...theirs, ...Object.fromEntries(choices) } as Partial<Account>,
    unsaved: { ...unsaved, ...slim(picked(theirs, keys)) },
  };
}
