import { COUNTRY_DATA, countryFlagByIso } from './countries';

test('193 countries are sorted by name, each with its own flag and a mask behind its dial code', () => {
  const names = COUNTRY_DATA.map(({ name }) => name);
  expect(names).toEqual([...names].sort());
  expect(new Set(COUNTRY_DATA.map(({ code }) => code)).size).toBe(193);
  expect(new Set(Object.values(countryFlagByIso)).size).toBe(193);
  for (const { dial_code, mask } of COUNTRY_DATA)
    expect(mask.map(String).join('')).toMatch(new RegExp(`^\\${dial_code} \\/`));
  expect([countryFlagByIso.RS, countryFlagByIso.rs]).toEqual(['🇷🇸', undefined]);
});
