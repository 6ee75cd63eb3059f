/*
 * Checks what an account keeps when its city changes: the tenant's name, the language and the
 * finer city name, and which stored accounts move to Abu Dhabi's own tenant.
 */
import { localeKeptIn, migratedTenant, subCityOf, tenantOf } from './city';

const tenant = (id: number, name = 'Name', country_code = 'AE') => ({ id, name, country_code, locale: 'en' });

test('the copy is named in the chosen language, else by the server name', () => {
  const riyadh = { id: 2, name: 'Riyadh', names: { ar: 'الرياض' } };
  expect([tenantOf(riyadh, 'ar').name, tenantOf(riyadh, 'en').name]).toEqual(['الرياض', 'Riyadh']);
});

// In the last row the city lists no languages, so there is no default to fall back on and the
// reader's own stays.
test.each([
  ['en', ['ar', 'en'], 'en'],
  ['ar', ['en'], 'en'],
  ['ar', undefined, 'ar'],
])('who reads %s and enters a city that offers %j reads %s', (locale, available_locales, expected) => {
  expect(localeKeptIn({ id: 3, name: 'Jeddah', available_locales }, locale)).toBe(expected);
});

test.each([
  ['staying in Dubai keeps the emirate', tenant(1), { tenant: tenant(1), city: 'Sharjah' }, 'Sharjah'],
  ['coming to Dubai from elsewhere', tenant(1), { tenant: tenant(2), city: 'Riyadh' }, 'Dubai'],
  ['any other city gives its name', tenant(3, 'Jeddah'), { tenant: tenant(1), city: 'Sharjah' }, 'Jeddah'],
])('%s', (_, chosen, before, expected) => {
  expect(subCityOf(chosen, before)).toBe(expected);
});

// Undefined means that the account stays where it is: it has already moved, belongs to another
// country or names another city.
test.each([
  ['Abu Dhabi', tenant(1), 9],
  ['Abu Dhabi', tenant(9), undefined],
  ['Abu Dhabi', tenant(2, 'Riyadh', 'SA'), undefined],
  ['Dubai', tenant(1), undefined],
])('an account in %s under %j moves to tenant %p', (city, stored, id) => {
  expect(migratedTenant({ city, tenant: stored })?.id).toBe(id);
});
