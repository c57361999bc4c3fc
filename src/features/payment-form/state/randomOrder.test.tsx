/**
 * In any order of changed methods, edits, and late lists, stored values and profiles: what is sent is what the form
 * shows, and what the player entered stays.
 */
import '@test/orders';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import fc from 'fast-check';
import { Controller } from 'react-hook-form';
import { TextInput } from 'react-native';
import type { EncryptedStore } from '@/shared/platform/encryptedStorage/types';
import { getFieldConfig } from '../fields';
import { savePaymentFormData, valueKeysOf } from '../memory/fieldValues';
import { getProfileFallback } from '../memory/profileFallback';
import { mapFormToAccount } from './mapFormToAccount';
import { usePaymentForm } from './usePaymentForm';

let mockCountry: string | undefined;
let mockMemory: Promise<EncryptedStore | undefined>;
jest.mock('@/entities/app-config', () => ({
  ...jest.requireActual('@/entities/app-config'),
  useAppConfig: () => ({ config: mockCountry ? { country: { iso: mockCountry } } : undefined }),
}));
jest.mock('../memory/openMemory', () => ({ openMemory: () => mockMemory }));

const personal = ['firstName', 'country', 'postcode', 'phone', 'state'];
const methods = [
  { name: 'bank_vukapay', simpleFields: ['bank', 'accountNumber', 'firstName'] },
  { name: 'bank_direpay', simpleFields: ['bank', 'accountNumber', 'holderName'] },
  { name: 'bank_nowhere', simpleFields: ['bank', 'accountNumber'] },
  { name: 'btc_coinlane', simpleFields: ['cryptoWalletAddress'] },
  { name: 'usdt_coinlane', simpleFields: ['cryptoWalletAddress', null, 'firstName'] },
  { name: 'card_cardlane', simpleFields: ['bankCard', ...personal] },
  { name: 'transfer_swiftlane', simpleFields: ['playerIdentity', 'verifiedAccountNumber', ...personal] },
  { name: 'byHand_swiftlane', simpleFields: null },
];
const cards = ['411111******1111', '555555******4444'];

const profile = {
  id: 7,
  firstName: 'Diya',
  lastName: 'Rao',
  email: null,
  phone: '919876543210',
  birthdate: null,
  kycAddress: {
    country: 'IN',
    city: 'Pune',
    street: null,
    buildingNumber: null,
    fullAddress: null,
    postcode: '411001',
  },
};
const profiles = [
  profile,
  { ...profile },
  { ...profile, firstName: null },
  {
    ...profile,
    phone: '+254712345678',
    kycAddress: { ...profile.kycAddress, country: 'KE', postcode: '20100' },
  },
];

/** What players type or choose, by field. Some values are in one list only, some in none. */
const entries: Record<string, string[]> = {
  amount: ['', '700', '1500'],
  firstName: ['', ' Tara’s '],
  holderName: ['TARA RAO'],
  country: ['KE', 'PL'],
  postcode: ['', '00-950'],
  phone: ['+254 712 000 000'],
  state: ['Victoria', 'Chaco', 'Goa'],
  bank: ['opay', 'apb'],
  bankCard: ['NEW_CARD', ...cards],
  accountNumber: ['', '1234 5678 90'],
  cryptoWalletAddress: ['a'.repeat(30), 'b'.repeat(30)],
  docType: ['DNI', 'PASSPORT', 'CC'],
  docId: ['12.345.678'],
};

type Props = Parameters<typeof usePaymentForm>[0];
let form: ReturnType<typeof usePaymentForm>;

function Form(props: Props) {
  form = usePaymentForm(props);
  return form.visibleFields
    .flatMap(valueKeysOf)
    .map((key) => (
      <Controller
        key={key}
        name={key}
        control={form.control}
        rules={getFieldConfig(key).rules}
        render={({ field }) => (
          <TextInput testID={key} value={shown(key, field.value)} onChangeText={field.onChange} />
        )}
      />
    ));
}

/** A choice shows the label of its entry in the list: without one, the field looks empty. */
function shown(key: string, value = ''): string {
  if (key === 'bank') return form.bankOptions.some((bank) => bank.value === value) ? value : '';
  if (key === 'bankCard') return form.bankCardOptions.some((card) => card.value === value) ? value : '';
  return value;
}

function createWorld(type: 'deposit' | 'withdrawal') {
  const entriesOfStore = new Map<string, string>();
  const store: EncryptedStore = {
    getString: (key) => entriesOfStore.get(key),
    set: (key, value) => !!entriesOfStore.set(key, value),
    remove: (key) => void entriesOfStore.delete(key),
    getAllKeys: () => [...entriesOfStore.keys()],
  };
  const earlier = {
    firstName: 'Old',
    country: 'PL',
    postcode: '00950',
    bank: 'opay',
    accountNumber: '999999999',
  };
  savePaymentFormData(store, {
    flow: type,
    profile,
    methodName: 'btc_coinlane',
    fields: [...Object.keys(earlier), 'cryptoWalletAddress', 'bankCard', 'amount'],
    values: { ...earlier, cryptoWalletAddress: 'c'.repeat(30), bankCard: cards[0], amount: '300' },
  });

  let openMemory = () => {};
  mockCountry = undefined;
  mockMemory = new Promise((resolve) => {
    openMemory = () => resolve(store);
  });
  let props: Props = { type, profile: undefined, selectedMethod: undefined };
  render(<Form {...props} />);
  const entered = new Map<string, string>();
  const get = (next: Partial<Props>) => {
    props = { ...props, ...next };
    screen.rerender(<Form {...props} />);
  };
  const standsIn = (key: string) => String(screen.getByTestId(key).props.value);

  return {
    get,
    openMemory: () => openMemory(),
    choose: (index: number) => get({ selectedMethod: methods[index] }),
    refetchMethods: (count: number) =>
      get({
        selectedMethod: props.selectedMethod && {
          ...props.selectedMethod,
          cards: cards.slice(0, count).map((maskedCard) => ({ maskedCard })),
        },
      }),
    setCountry(iso: string) {
      mockCountry = iso;
      get({});
    },
    edit(key: string, text: string) {
      const isClosed =
        (key === 'phone' && form.isDepositPhoneLockedToProfile) ||
        (key === 'docId' && !form.getValues('docType'));
      if (isClosed || !screen.queryByTestId(key) || standsIn(key) === text) return;
      fireEvent.changeText(screen.getByTestId(key), text);
      entered.set(key, text);
    },
    pressPreset(amount: number) {
      act(() => form.handleAmountButton(amount));
      entered.set('amount', String(amount));
    },

    expectSentIsShown() {
      const account = mapFormToAccount(type, form.fields, form.getValues());
      const visible = form.visibleFields.flatMap(valueKeysOf).filter((key) => key !== 'amount');
      const bare = (text: string) => text.replace(/[\s.+-]/g, '').replace('’', "'");
      const texts = visible.map((key) => bare(standsIn(key))).filter((text) => text && text !== 'NEW_CARD');
      const known: Record<string, string> = props.profile ? getProfileFallback(props.profile) : {};
      const hidden = form.hiddenPersonalFields.map((name) => bare(known[name] ?? ''));
      const sent = Object.values(account).map(bare).filter(Boolean);
      expect(sent.sort()).toEqual([...texts, ...hidden].sort());
    },
    expectEnteredStays() {
      for (const key of ['amount', 'firstName']) {
        const text = entered.get(key);
        if (text !== undefined && screen.queryByTestId(key))
          expect([key, standsIn(key)]).toEqual([key, text]);
      }
    },
  };
}

type World = ReturnType<typeof createWorld>;
type Step = readonly [name: string, run: (world: World) => void];
const among = <T,>(values: readonly T[], step: (value: T) => Step) => fc.constantFrom(...values).map(step);

const step = fc.oneof(
  {
    weight: 4,
    arbitrary: among([...methods.keys()], (i): Step => [`method ${i}`, (world) => world.choose(i)]),
  },
  {
    weight: 8,
    arbitrary: among(
      Object.entries(entries).flatMap(([key, texts]) => texts.map((text) => [key, text] as const)),
      ([key, text]): Step => [`${key}: ${text}`, (world) => world.edit(key, text)],
    ),
  },
  { weight: 1, arbitrary: fc.constant<Step>(['preset', (world) => world.pressPreset(500)]) },
  {
    weight: 3,
    arbitrary: among(
      [...profiles.keys()],
      (i): Step => [`profile ${i}`, (world) => world.get({ profile: profiles[i] })],
    ),
  },
  { weight: 2, arbitrary: among([0, 1, 2], (n): Step => [`${n} cards`, (world) => world.refetchMethods(n)]) },
  { weight: 1, arbitrary: among(['AU', 'AR', 'IN'], (iso): Step => [iso, (world) => world.setCountry(iso)]) },
  { weight: 1, arbitrary: fc.constant<Step>(['memory opens', (world) => world.openMemory()]) },
  {
    weight: 1,
    arbitrary: fc.constant<Step>(['proposed amount', (world) => world.get({ defaultAmount: '250.4' })]),
  },
  {
    weight: 1,
    arbitrary: fc.constant<Step>([
      'verified account',
      (world) => world.get({ verifiedAccountNumber: '160000000000000123' }),
    ]),
  },
  {
    weight: 1,
    arbitrary: among(
      [true, false],
      (hides): Step => [
        `profile's fields ${hides ? 'hidden' : 'shown'}`,
        (world) => world.get({ hidePrefilledPersonalFields: hides }),
      ],
    ),
  },
);

test('what is sent is what is shown, and what was entered stays', async () => {
  await fc.assert(
    fc.asyncProperty(
      fc.constantFrom('deposit' as const, 'withdrawal' as const),
      fc.array(step, { maxLength: 25, size: 'max' }),
      async (type, steps) => {
        const world = createWorld(type);
        try {
          for (const [, run] of steps) {
            await act(async () => run(world));
            world.expectSentIsShown();
            world.expectEnteredStays();
          }
        } finally {
          screen.unmount();
        }
      },
    ),
    { numRuns: 100 },
  );
});
