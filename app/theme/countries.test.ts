import { countryByCode, searchCountries } from './countries';

test('a country keeps the position that stored accounts hold', () => {
  expect(countryByCode('AE')).toMatchObject({ dialling_code: 971, index: 218 });
  expect(countryByCode('SA')).toMatchObject({ dialling_code: 966, index: 179 });
  expect(countryByCode('SS')).toBeUndefined();
});

test('a search ignores case and position, and keeps the order', () => {
  const codes = searchCountries('uS').map((country) => country.country_code);
  expect(codes).toEqual(['AU', 'AT', 'BY', 'CY', 'MU', 'RU', 'VI']);
});
