type Placing = { kind?: string | null; bucket?: number | null; position?: number | null };
type Shelf = { activities?: readonly unknown[] | null };

export type PlacedBanner<Banner> = Omit<Banner, 'id'> & { id: number; isBanner: true };

export type WithBanners<Bucket extends Shelf, Banner> = Omit<Bucket, 'activities'> & {
  activities?: (NonNullable<Bucket['activities']>[number] | PlacedBanner<Banner>)[] | null;
};

/**
 * The buckets with the slider banners among their activities. `bucket` and `position` count from 1, in the server's
 * own list: place the banners before any row is inserted. A banner that names no bucket of activities is skipped.
 */
export function withSliderBanners<Bucket extends Shelf, Banner extends Placing>(
  buckets: readonly Bucket[] | null | undefined,
  banners: readonly Banner[] | null | undefined,
): WithBanners<Bucket, Banner>[] {
  const lists = (buckets ?? []).map(({ activities }) => activities && [...activities]);
  let id = 0;
  for (const banner of banners ?? []) {
    const list = banner.kind === 'slider' && lists[(banner.bucket ?? 0) - 1];
    if (list) list.splice(Math.max(0, (banner.position ?? 1) - 1), 0, { ...banner, isBanner: true, id: id++ });
  }
  return (buckets ?? []).map((bucket, index) => ({ ...bucket, activities: lists[index] }));
}

const EXTRA_ROWS = [
  'recommended_activities',
  'nearby_activities',
  'recently_viewd_activities',
  'trending_activities',
] as const;

type ExtraRow = (typeof EXTRA_ROWS)[number];
type ExtraRows<Row> = Partial<Record<ExtraRow, readonly Row[] | null> & Record<`${ExtraRow}_order`, number | null>>;

/** Inserts the personal rows where the server wants them. Each place counts the rows inserted before it. */
export function withExtraRows<Row>(buckets: readonly Row[], reply: ExtraRows<NoInfer<Row>>): Row[] {
  const rows = [...buckets];
  for (const name of EXTRA_ROWS) rows.splice(reply[`${name}_order`] ?? 0, 0, ...(reply[name] ?? []));
  return rows;
}
