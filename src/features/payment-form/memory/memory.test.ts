import { seam } from '@test/seam';
import { secureStore } from '@/shared/platform/secureStore';
import { storage } from '@/shared/platform/storage';
import { readLastBankCard, readStoredFieldValues, savePaymentFormData } from './fieldValues';

const profile = {
  id: 7,
  firstName: 'Diya',
  lastName: null,
  email: null,
  phone: null,
  birthdate: null,
  kycAddress: null,
};
const submission = {
  flow: 'withdrawal',
  profile,
  methodName: 'bank_vukapay',
  fields: ['firstName', 'city', 'iban', 'bank', 'accountNumber', 'amount'],
  values: {
    firstName: 'Tara',
    city: 'Pune',
    iban: 'PL12 3456',
    bank: 'opay',
    accountNumber: '123',
    upiId: 'x@ok',
  },
} as const;

/** The memory as the next start of the application reads it. */
const open = () => {
  let openMemory!: typeof import('./openMemory').openMemory;
  jest.isolateModules(() => {
    ({ openMemory } = require('./openMemory'));
  });
  return openMemory();
};
const mustOpen = async () => {
  const store = await open();
  if (!store) throw new Error('No memory');
  return store;
};

test('keeps submitted values of the method’s fields, unless they equal the profile’s', async () => {
  const store = await mustOpen();
  savePaymentFormData(store, submission);
  const remembered = {
    firstName: 'Tara',
    city: 'Pune',
    iban: 'PL123456',
    bankName: 'opay',
    accountNumber: '123',
  };
  expect(readStoredFieldValues(await mustOpen(), 'withdrawal', '7')).toMatchObject(remembered);
  expect(readStoredFieldValues(store, 'withdrawal', '7')).not.toHaveProperty('upiId');
  expect(readStoredFieldValues(store, 'deposit', '7')).toEqual({});
  expect(readStoredFieldValues(store, 'withdrawal', '8')).toEqual({});

  savePaymentFormData(store, { ...submission, values: { firstName: 'Diya', city: ' ' } });
  const next = readStoredFieldValues(store, 'withdrawal', '7');
  expect(next.city).toBe('Pune');
  expect(next.firstName).toBeUndefined();

  savePaymentFormData(store, { ...submission, profile: { ...profile, id: 8 }, values: { city: 'Goa' } });
  expect(readStoredFieldValues(store, 'withdrawal', '8')).toEqual({ profileId: '8', city: 'Goa' });
  expect(readStoredFieldValues(store, 'withdrawal', '7')).toEqual({});
});

test('moves the plain records of all players, and each player reads his own once', async () => {
  seam.state.stored.set(
    'depositFieldValues',
    JSON.stringify({ profileId: '7', firstName: 'New', city: 'Pune' }),
  );
  seam.state.stored.set('deposit*card', JSON.stringify({ profileId: '7', firstName: 'Old' }));
  seam.state.stored.set('deposit*bank', JSON.stringify({ profileId: '8', firstName: 'Other' }));
  seam.state.stored.set('deposit*broken', '{');
  seam.state.stored.set('withdrawal-bankCard', JSON.stringify({ profileId: '7', bankCard: 'NEW_CARD' }));
  seam.state.stored.set('depositor', 'stays');

  const store = await mustOpen();
  expect(storage.getAllKeys()).toEqual(['depositor']);
  expect(readStoredFieldValues(store, 'deposit', '7')).toEqual({
    profileId: '7',
    firstName: 'Old',
    city: 'Pune',
  });
  expect(store.getAllKeys().sort()).toEqual([
    'deposit*bank',
    'deposit*broken',
    'depositFieldValues',
    'withdrawal-bankCard',
  ]);
  expect(readLastBankCard(store, 'withdrawal', '7')).toBe('NEW_CARD');
  expect(readLastBankCard(store, 'withdrawal', '8')).toBeUndefined();
  expect(readStoredFieldValues(store, 'deposit', '8').firstName).toBe('Other');
});

test('is empty without its key, and keeps plain records until there is one', async () => {
  seam.state.stored.set('depositFieldValues', JSON.stringify({ profileId: '7', firstName: 'Tara' }));
  jest.spyOn(secureStore, 'read').mockRejectedValueOnce(new Error('locked'));
  await expect(open()).resolves.toBeUndefined();
  jest.spyOn(secureStore, 'write').mockRejectedValueOnce(new Error('full'));
  await expect(open()).resolves.toBeUndefined();
  expect(seam.state.encrypted.size).toBe(0);
  expect(readStoredFieldValues(await mustOpen(), 'deposit', '7').firstName).toBe('Tara');
});
