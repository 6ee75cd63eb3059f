export type Variant = { tag: string; variant: string };

/** `tag` is reported with each booking, `variant` is what the screens test. */
export const experiments: Record<string, Variant[]> = {
  signup: [
    { tag: '3rd time', variant: '3rd' },
    { tag: 'on buying', variant: 'buy' },
  ],
  wallet: [
    { tag: 'show balance', variant: 'show_balance' },
    { tag: 'hide balance', variant: 'hide_balance' },
  ],
  home: [
    { tag: 'home buy now', variant: 'home_buy_now' },
    { tag: 'home best buys', variant: 'home_best_buys' },
    { tag: 'home best deals', variant: 'home_best_deals' },
  ],
};

/** One number between 0 and 1 chooses in every experiment, so the choices go together. */
export function variantOf(name: string, id: number | null): Variant | undefined {
  const variants = experiments[name];
  return id && variants ? variants[Math.ceil(id * variants.length) - 1] : undefined;
}

export const tagsOf = (id: number | null) =>
  Object.keys(experiments)
    .flatMap((name) => variantOf(name, id)?.tag ?? [])
    .join(', ');
