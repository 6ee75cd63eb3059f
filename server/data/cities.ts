/*
 * Holds the six cities and turns a city id plus a locale into the tenant for that pair. The `city`
 * helper derives the currency and `add_activities` from the country code, so a row can't
 * contradict itself.
 */
import type { City, Tenant } from '../../app/types/city';
import type { Locale, Translated } from '../support/http';

function city(id: number, names: Translated, country_code: 'AE' | 'SA', locales: Locale[], position: [number, number]) {
  return {
    id,
    name: names.en,
    names,
    country_code,
    currency: country_code === 'AE' ? 'AED' : 'SAR',
    available_locales: locales,
    add_activities: country_code === 'AE',
    aliases: { en: names.en, ar: names.ar },
    latitude: position[0],
    longitude: position[1],
  } satisfies City & Record<string, unknown>;
}

/**
 * The first entry doubles as the fallback of `tenantOf`, so putting another city on top changes
 * what unknown ids get. Positions are latitude, then longitude.
 */
export const cities = [
  city(1, { en: 'Dubai', ar: 'دبي' }, 'AE', ['en', 'ar'], [25.2048, 55.2708]),
  city(9, { en: 'Abu Dhabi', ar: 'أبوظبي' }, 'AE', ['en', 'ar'], [24.4539, 54.3773]),
  city(4, { en: 'Sharjah', ar: 'الشارقة' }, 'AE', ['en'], [25.3463, 55.4209]),
  city(2, { en: 'Riyadh', ar: 'الرياض' }, 'SA', ['en', 'ar'], [24.7136, 46.6753]),
  city(3, { en: 'Jeddah', ar: 'جدة' }, 'SA', ['ar', 'en'], [21.5433, 39.1728]),
  city(6, { en: 'Dammam', ar: 'الدمام' }, 'SA', ['en', 'ar'], [26.4207, 50.0888]),
] as const;

export function tenantOf(cityId: number, locale: Locale): Tenant {
  // An unknown id doesn't fail: 7 yields the first city, with AED as its currency.
  const { id, names, country_code, currency, aliases } = cities.find((entry) => entry.id === cityId) ?? cities[0];
  return { id, name: names[locale], country_code, locale, currency, aliases };
}
