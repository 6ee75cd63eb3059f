import type { Account, PointsLevel, ServerUser } from '@/types/account';

const ICONS = ['fun_explorer', 'fun_superstar', 'fun_champion', 'fun_guru', 'fun_master'] as const;

export const levelIcon = (index: number) => ICONS[Math.min(index, ICONS.length - 1)] ?? ICONS[0];

/** A level wears the badge of its place in the account's list; one that isn't listed wears the first. */
export const badgeOf = (levels: readonly PointsLevel[], level: PointsLevel) =>
  levelIcon(levels.findIndex(({ name }) => name === level.name));

/** The last level is never offered as the next one. */
export function nextLevel(levels: PointsLevel[], current: PointsLevel): PointsLevel | null {
  const position = levels.map(({ max }) => max).lastIndexOf(current.max) + 1;
  return levels.slice(0, -1)[position] ?? null;
}

/** The per cent of the level's maximum that is still missing, counted from zero points. */
export const tillNextLevel = ({ points, points_level: { max } }: Pick<Account, 'points' | 'points_level'>): number =>
  max ? Math.round(((max - points) * 100) / max) : 0;

/** The next level starts one point above the maximum. */
export const pointsLeft = ({ points, points_level: { max = 0 } }: Pick<Account, 'points' | 'points_level'>): number =>
  max - points + 1;

/** What a record tells of points and rank. It may speak another phone's language: a level that is known keeps its words. */
export function pointsIn(
  { points, all_points, points_level, point_details }: ServerUser,
  levels: readonly PointsLevel[],
): ServerUser {
  const max = points_level?.max;
  const known = max == null ? undefined : levels.find((level) => level.max === max);
  return { points, all_points, ...(known ? { points_level: known } : { points_level, point_details }) };
}
