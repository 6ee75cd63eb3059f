/*
 * Pins down how countries are looked up by code and found by a typed query.
 */
import { countryByCode, searchCountries } from './countries';

test('a country keeps the position that stored accounts hold', () => {
  expect(countryByCode('AE')).toMatchObject({ dialling_code: 971, index: 218 });
  expect(countryByCode('SA')).toMatchObject({ dialling_code: 966, index: 179 });
  expect(countryByCode('SS')).toBeUndefined();
});

// Arabic digits count as Latin ones, and leading zeros or a plus are ignored: "0097" finds what
// begins with 97, such as 971 and 966 not.
test.each([
  ['uS', ['AU', 'AT', 'BY', 'CY', 'MU', 'RU', 'VI']],
  ['966', ['SA']],
  ['+٩٦٦', ['SA']],
  ['0097', ['BH', 'BT', 'IL', 'MN', 'NP', 'PS', 'QA', 'AE']],
])('"%s" is a part of a name in any case, or how a dialling code begins', (query, codes) => {
  expect(searchCountries(query).map((country) => country.country_code)).toEqual(codes);
});
