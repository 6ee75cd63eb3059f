import type { Account, PointsLevel } from '@/types/account';

const ICONS = ['fun_explorer', 'fun_superstar', 'fun_champion', 'fun_guru', 'fun_master'] as const;

export const levelIcon = (index: number) => ICONS[Math.min(index, ICONS.length - 1)] ?? ICONS[0];

/** The last level is never offered as the next one. */
export function nextLevel(levels: PointsLevel[], current: PointsLevel): PointsLevel | null {
  const position = levels.map(({ max }) => max).lastIndexOf(current.max) + 1;
  return levels.slice(0, -1)[position] ?? null;
}

/** The per cent of the level's maximum that is still missing, counted from zero points. */
export const tillNextLevel = ({ points, points_level: { max } }: Pick<Account, 'points' | 'points_level'>): number =>
  max ? Math.round(((max - points) * 100) / max) : 0;
