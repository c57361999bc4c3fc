import { resolveKycAddress } from './resolveKycAddress';

test.each([
  ['street and house', { street: 'Main St.', buildingNumber: '12' }, 'Main St. 12'],
  ['characters that no street has', { street: '12/3, Main St.' }, '12 3 Main St.'],
  [
    'the full address, when only the house is known',
    { buildingNumber: '5', fullAddress: 'No. 5, (Near)\tPark' },
    'No. 5 Near Park',
  ],
  ['the street alone, also when nothing of it is left', { street: '#/,', fullAddress: 'Park 5' }, ''],
  ['vowel signs of Indian scripts', { street: 'महात्मा गांधी मार्ग १२' }, 'महात्मा गांधी मार्ग'],
  ['accents of their own, but not without a letter', { street: 'Jose\u0301 5\u0301' }, 'Jose\u0301 5'],
  ['a curly apostrophe', { street: 'O’Connell St', buildingNumber: '1' }, "O'Connell St 1"],
  ['letters beyond the first plane, half a character', { street: '𐐀𐐁 \ud801 7' }, '𐐀𐐁 7'],
  ['no address', undefined, ''],
])('reads %s', (_name, address, line) => {
  expect(resolveKycAddress(address)).toBe(line);
});
