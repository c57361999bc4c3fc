const mockLoaded = jest.fn();

const mockFiles = [
  'koraMixed',
  'pay54MixedNgn',
  'koraNgMixed',
  'flexifyNgMixed',
  'interkassaPlMixed',
  'cashonrailsNgMixed',
  'bitoloNgMixed',
  'direpay',
  'smartFastPayArs',
  'smartFastPayCp',
  'vukapay',
];

test('a list of banks is loaded when a form first needs it, without the others', () => {
  for (const file of mockFiles) {
    jest.doMock(`./data/${file}.json`, () => {
      mockLoaded(file);
      return jest.requireActual(`./data/${file}.json`);
    });
  }
  require('..');
  const { getBankOptions } = require('.') as typeof import('.');
  expect(getBankOptions(undefined)).toEqual([]);
  expect(getBankOptions('')).toEqual([]);
  expect(getBankOptions(' vukapay')).toEqual([]);
  expect(mockLoaded).not.toHaveBeenCalled();

  const banks = getBankOptions('direpay');
  expect(banks).toHaveLength(39);
  expect(banks[0]).toEqual({ value: 'apb', label: 'Airtel Payments Bank Ltd' });
  expect(getBankOptions('DirePayQR')).toBe(banks);
  expect(mockLoaded.mock.calls).toEqual([['direpay']]);

  for (const system of ['kora mixed', '54pay mixedngn', 'kora ngmixed', 'flexify ngmixed'])
    getBankOptions(system);
  for (const system of ['interkassa plmixed', 'cashonrails ngmixed', 'bitolo ngmixed'])
    getBankOptions(system);
  for (const system of ['smartfastpayarsmix', 'smartfastpaycpmix', 'vukapay']) getBankOptions(system);
  expect(mockLoaded.mock.calls.flat().sort()).toEqual([...mockFiles].sort());
});
