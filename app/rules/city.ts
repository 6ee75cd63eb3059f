import type { City, MapCoords, Tenant } from '@/types/city';

import { isCityIn } from './cityGroups';

const DUBAI = 1;

export const defaultLocaleOf = (city: City) => city.available_locales?.[0];

/** The language for somebody who enters a city without being asked for one: theirs, if the city offers it. */
export const localeKeptIn = (city: City, locale: string) =>
  city.available_locales?.includes(locale) ? locale : (defaultLocaleOf(city) ?? locale);

export function tenantOf(city: City, locale: string): Tenant {
  return {
    id: city.id,
    name: city.names?.[locale] ?? city.name,
    country_code: city.country_code ?? null,
    locale,
    currency: city.currency ?? null,
    aliases: city.aliases ?? {},
  };
}

/** The account's `city`. Dubai's tenant once held other emirates too, and who chose one of them keeps it. */
export function subCityOf(tenant: Tenant, before: { tenant: Tenant; city?: string | null }): string | null {
  if (tenant.id !== DUBAI) return tenant.name;
  return (before.tenant.id === DUBAI && before.city) || 'Dubai';
}

export const aliasesText = (city: City) =>
  Object.values(city.aliases ?? {}).join(isCityIn('aliasesOnTwoLines', city.id) ? ',\n' : ', ') || city.name;

/** The city's name in every language. */
export const namesText = (city: City) => Object.values(city.names ?? {}).join(', ') || city.name;

/** Abu Dhabi became a tenant of its own after accounts had been stored under Dubai's. */
export function migratedTenant({ city, tenant }: { city?: string | null; tenant: Tenant }): Tenant | undefined {
  if (city !== 'Abu Dhabi' || tenant.id === 9 || tenant.country_code !== 'AE') return undefined;
  return { id: 9, name: 'Abu Dhabi', country_code: 'AE', locale: 'en', currency: 'AED' };
}

// Seeds that the map widens with its results, not boxes: a minimum may exceed its maximum.
const MAP_SEEDS: Record<string, [number, number, number, number]> = {
  Alexandria: [31.317705, 31.050981, 29.855626, 29.911185],
  Cairo: [30.238566, 30.010507, 31.245117, 31.234131],
  Dammam: [26.451489, 26.3701, 50.08979, 50.091896],
  'Dubai/Abu Dhabi': [25.938287, 23.738251, 54.561625, 54.85126],
  Jeddah: [21.722385, 21.443205, 39.159117, 39.158707],
  Manama: [25.489479, 25.16696, 56.019287, 55.975342],
  Muscat: [23.758953, 23.482594, 58.553948, 58.552516],
  Riyadh: [25.727849, 24.219571, 46.75086, 46.779785],
};

export function mapSeedOf(cityName: string | null): MapCoords {
  const [min_latitude, max_latitude, min_longitude, max_longitude] = MAP_SEEDS[cityName ?? ''] ?? [9999, 0, 9999, 0];
  return { min_latitude, max_latitude, min_longitude, max_longitude };
}
