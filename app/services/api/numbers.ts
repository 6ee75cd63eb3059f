/** What the app compares or counts with. No partner's reference, price or typed text goes by these names. */
const NAMES = new Set([
  'id',
  'tenant',
  'activity_id',
  'reservation_id',
  'package_reservation_id',
  'game_profile_id',
  'liked_review_ids',
  'ages',
  'userages',
  'persons',
  'total_likes',
  'page_number',
  'last_page',
  'rank',
  'coins',
  'target_quantity',
  'user_progress',
]);

const restored = (value: unknown) =>
  typeof value === 'string' && /^(0|[1-9]\d{0,8})$/.test(value) ? Number(value) : value;

/**
 * Our server may write a whole number as text, and ids are compared all over the app. Changes what it is given, which
 * must be fresh: the home's reply is large.
 */
export function restoreNumbers(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value)) return value.forEach(restoreNumbers);
  const record = value as Record<string, unknown>;
  for (const name in record) {
    const field = record[name];
    restoreNumbers(field);
    if (NAMES.has(name)) record[name] = Array.isArray(field) ? field.map(restored) : restored(field);
  }
}
