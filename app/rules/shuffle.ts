/** A copy in random order; every order is equally likely. */
export function shuffle<Item>(list: readonly Item[]): Item[] {
  const remaining = [...list];
  return list.flatMap(() => remaining.splice(Math.floor(Math.random() * remaining.length), 1));
}
