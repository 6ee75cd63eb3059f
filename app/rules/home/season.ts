import { isCityIn } from '../cityGroups';

const ANIMATIONS = { ramadan2: 'ramadan', eid: 'eid', summer: 'summerBeach', saudi: 'saudiFlag' } as const;

/** How the configuration's `app_theme` decorates a header. Only the band also shows under a title. */
export function seasonOf(theme: string | null, cityId?: number | null, screen?: string) {
  return {
    animation: Object.entries(ANIMATIONS).find(([name]) => name === theme)?.[1],
    hat: theme === 'newyear' && isCityIn('newYearDecoration', cityId),
    ribbon: theme === 'pink',
    band: theme === 'ramadan' && screen !== 'collection' && screen !== 'blogs',
  };
}

const BACKDROPS = { ramadan: 'ramadanm', eid: 'ballons', summer: 'summerBallons', saudi: 'ballons' } as const;

/** The animation across the top of the main home. */
export const backdropOf = (theme: string | null, cityId?: number | null) =>
  seasonOf(theme, cityId).hat ? 'snow' : Object.entries(BACKDROPS).find(([name]) => name === theme)?.[1];

/** The same for `HomeA` and `HomeB`, which know Ramadan under its second name, and no New Year. */
export function variantBackdropOf(theme: string | null): ReturnType<typeof backdropOf> {
  if (theme === 'ramadan') return undefined;
  return backdropOf(theme === 'ramadan2' ? 'ramadan' : theme);
}
