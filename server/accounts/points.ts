/*
 * Keeps a user's points as a list of awards and works out the total and the level from it at each
 * reading, so no stored sum can disagree with the list.
 */
import type { PointsKind, User } from '../data/users';
import type { Locale } from '../support/http';

const POINTS: Record<PointsKind, number> = {
  review: 50,
  suggestion_add: 75,
  suggestion_edit: 25,
  share: 10,
  reservation: 100,
};

const POINTS_PER_LEVEL = 500;
const LEVELS = [
  { en: 'Fun Explorer', ar: 'مستكشف المرح' },
  { en: 'Fun Superstar', ar: 'نجم المرح' },
  { en: 'Fun Champion', ar: 'بطل المرح' },
  { en: 'Fun Guru', ar: 'خبير المرح' },
  { en: 'Fun Master', ar: 'أستاذ المرح' },
];

export function awardPoints(user: User, kind: PointsKind): void {
  // Newest first. The worth is written into the entry, so a later change to POINTS leaves earlier
  // awards as they were.
  user.pointsHistory.unshift({ points: POINTS[kind], kind, created_at: new Date().toISOString() });
}

/** The part of a user's record that tells of points and levels. */
export function standingOf({ pointsHistory }: User, locale: Locale) {
  const points = pointsHistory.reduce((sum, entry) => sum + entry.points, 0);
  // Levels are 500 points wide: "0 - 499", "500 - 999" and so on up to "2000 - 2499". With 500
  // points a user is therefore at the second level, and from 2500 on stays at the last, which
  // `at(-1)` supplies.
  const levels = LEVELS.map((names, index) => {
    const max = (index + 1) * POINTS_PER_LEVEL - 1;
    return { name: names[locale], range: `${index * POINTS_PER_LEVEL} - ${max}`, max };
  });
  return {
    points,
    points_level: levels.find(({ max }) => points <= max) ?? levels.at(-1),
    point_details: { levels, actions: Object.entries(POINTS).map(([type, worth]) => ({ type, points: worth })) },
    all_points: pointsHistory,
  };
}
