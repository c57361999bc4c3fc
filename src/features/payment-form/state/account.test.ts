import { mapFormToAccount } from './mapFormToAccount';
import { decodePaymentKey, getEffectivePresets } from './paymentConfig';

const account = { accountNumber: '111', ifsc: null, holderName: 'DIYA RAO' };

test.each([
  [['phone'], { phone: '+254 0712 345678' }, { phone: '254712345678' }],
  [
    ['playerIdentity'],
    { docType: 'CUIT', docId: '20-12345678-9' },
    { docType: 'CUIT', docId: '20123456789' },
  ],
  [['playerIdentity'], { docType: '', docId: '1' }, {}],
  [['bankCard', 'bank'], { bankCard: 'NEW_CARD', bank: '' }, {}],
  [['iban', 'postcode'], { iban: 'PL12 3456', postcode: '00-950' }, { iban: 'PL123456', postcode: '00950' }],
  [
    ['verifiedAccountNumber'],
    { verifiedAccountNumber: '160-0000000000001-23' },
    { accountNumber: '160000000000000123' },
  ],
  [['city', 'state', 'ifscCode', 'amount'], { city: '', ifscCode: '', amount: '5' }, { city: '', ifsc: '' }],
  [
    ['firstName', 'lastName', 'holderName'],
    {
      firstName: '\u200fJose\u0301\u00a0Luis',
      lastName: ' O’Neil-Łęcka ',
      holderName: ' ŁUCJA O’NEIL-ŁĘCKA',
    },
    { firstName: 'José Luis', lastName: "O'Neil-Łęcka", holderName: "LUCJA O'NEIL-LECKA" },
  ],
  [['bankAccount'], { bankAccount: '3' }, { accountNumber: '111', holderName: 'DIYA RAO' }],
  [
    ['accountNumber', 'bankAccount'],
    { accountNumber: '222' },
    { accountNumber: '111', holderName: 'DIYA RAO' },
  ],
  [
    ['bankAccount', 'accountNumber'],
    { accountNumber: '222' },
    { accountNumber: '222', holderName: 'DIYA RAO' },
  ],
])('%j with %j is sent as %j', (fields, values, sent) => {
  expect(mapFormToAccount('deposit', fields, values, { selectedBankAccount: account })).toEqual(sent);
});

test('a withdrawal names the phone differently', () => {
  expect(mapFormToAccount('withdrawal', ['phone'], { phone: '+48 512' })).toEqual({ phoneNumber: '48512' });
});

test('a method replaces presets and notice of the flow, all in whole units', () => {
  const config = {
    amountPreset: ['100', '200.4'],
    defaultAmount: '',
    additionalInfo: 'Soon',
    termsAndConditions: 'T',
  };
  expect(getEffectivePresets(config, undefined).amountPreset).toEqual(['100', '200']);
  const content = { amountPreset: [null, 49.9, 0], additionalInfo: '', additionalInfoColor: 'red' };
  expect(getEffectivePresets(config, { content })).toEqual({
    ...config,
    amountPreset: ['50'],
    additionalInfoColor: 'red',
  });
  expect(decodePaymentKey('bank_kora mixed_2').paymentSystem).toBe('kora mixed');
});
