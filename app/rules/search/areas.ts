import type { Area } from '@/types/activity';

import { holds } from './filters';

type Chosen = readonly { id: number }[];

/** An area without a name is never listed. */
export const areasNamed = (areas: readonly Area[], text = '') =>
  areas.filter(({ name }) => name?.toLowerCase().includes(text.toLowerCase()));

/** By id, not by count: the choice may hold online areas, or those of another city. */
export const holdsAllAreas = (chosen: Chosen, offered: readonly Area[]) =>
  areasNamed(offered).every((area) => holds(chosen, area));

export const allAreasOrNone = (chosen: Chosen, offered: readonly Area[]) =>
  holdsAllAreas(chosen, offered) ? [] : [...offered];
