import { serverWrapper, settle } from '@test/server';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Profile, useProfile } from '@/entities/profile';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { Button, PhoneMaskContext } from '@/shared/ui';
import { mapFormToAccount, PaymentForm, usePaymentForm } from '.';
import { sortPaymentMethodsFields } from './fieldOrder';
import { PAYMENT_FIELD_NAMES } from './fields';

const country = { iso: 'AR', currency: 'PLN' };
const Server = serverWrapper('federated', { getAppConfig: { success: true, data: { country } } });
const phoneMask = phoneMaskConfigOf({ code: '+54', mask: '999 999-9999', iso: 'AR' });
const guide = { open: async () => {}, loading: false };
const presets = { amountPreset: ['700', '5000', '20000', '1'], additionalInfo: 'Without taxes' };
const sent = jest.fn();

type PanelProps = {
  fields: string[];
  limits?: { minLimit: number | null; maxLimit: number | null };
  available?: number;
};

function Panel({ fields, limits, available }: PanelProps) {
  const profile = useProfile((state) => state.profile);
  const method = { name: 'bank_direpay', simpleFields: fields, cards: null, paymentGuideId: null };
  const form = usePaymentForm({ type: 'withdrawal', profile, selectedMethod: method });
  return (
    <>
      <PaymentForm
        form={form}
        type="withdraw"
        method={{ ...method, minLimit: 500, maxLimit: 10_000.5, ...limits }}
        presets={presets}
        guide={guide}
        availableToWithdrawalAmount={available}
        amountTestID="amount"
      />
      <Button
        title="Send"
        onPress={form.handleSubmit((values) => {
          sent(values.amount, mapFormToAccount('withdrawal', form.fields, values));
        })}
      />
    </>
  );
}

async function open(props: PanelProps) {
  render(
    <Server>
      <PhoneMaskContext value={phoneMask}>
        <Panel {...props} />
      </PhoneMaskContext>
    </Server>,
  );
  await settle();
}

async function press(text: string) {
  await act(async () => fireEvent.press(screen.getByText(text)));
  await settle();
}

async function type(field: string, text: string) {
  await act(async () => fireEvent.changeText(screen.getByTestId(field), text));
  await settle();
}

const textOf = (field: string) => screen.getByTestId(field).props.value;

beforeEach(() => {
  sent.mockClear();
  useProfile.setState({ profile: null });
});

test('an empty form shows the error of each field, and only the filled form is sent', async () => {
  const fields = [
    'holderName',
    'dateOfBirth',
    'bank',
    'accountType',
    'playerIdentity',
    'cryptoWalletAddress',
  ];
  await open({ fields });
  await press('Send');
  expect(screen.getAllByText('Field is required!')).toHaveLength(fields.length + 1);

  await press('5 000 PLN');
  await type('payment.field.holderName', 'Tara Rao');
  // As autofill inserts it.
  await type('payment.field.dateOfBirth', '1991-04-17');
  await press('Bank');
  await press('HDFC BANK');
  await press('Account Type');
  await press('Checking account');
  // The topmost field in the way opens its list.
  await press('Send');
  await press('CUIT');
  await type('payment.field.playerIdentity.docId', '20123456789');
  // An invalid character stays. Without it, the rest could be another person's address.
  await type('payment.field.cryptoWalletAddress', ` ${'a'.repeat(15)}_${'b'.repeat(15)} `);
  await press('Send');
  expect(screen.getByText('Invalid crypto wallet address')).toBeTruthy();
  expect(sent).not.toHaveBeenCalled();

  await type('payment.field.cryptoWalletAddress', ` ${'a'.repeat(30)}\n`);
  await press('Send');
  expect(sent).toHaveBeenCalledWith('5000', {
    holderName: 'TARA RAO',
    dateOfBirth: '17.04.1991',
    bankName: expect.any(String),
    bankAccountType: 'CHECKING',
    docType: 'CUIT',
    docId: '20123456789',
    cryptoWalletAddress: 'a'.repeat(30),
  });

  await press('CUIT');
  await press('DNI');
  expect(textOf('payment.field.playerIdentity.docId')).toBe('');
});

test.each([
  ['499', 'Amount is below the minimum limit', {}],
  ['10001', 'Amount is above the maximum limit', {}],
  ['600', 'Insufficient funds', { available: 599 }],
  ['499', undefined, { limits: { minLimit: null, maxLimit: 0 } }],
  ['10000', undefined, { available: 10_000 }],
])('the amount %s: %s', async (amount, error, props) => {
  await open({ fields: [], ...props });
  await type('amount', amount);
  await press('Send');
  expect(sent.mock.calls).toEqual(error ? [] : [[amount, {}]]);
  if (error) expect(screen.getByText(error)).toBeTruthy();
});

test('limits that the method lacks are not shown', async () => {
  await open({ fields: [], limits: { minLimit: 0, maxLimit: 900 } });
  expect(screen.getByTestId('amount.limits')).toHaveTextContent('Limit: max 900 PLN');
});

test('the profile’s phone of another country is shown whole and sent as it is', async () => {
  useProfile.setState({ profile: { id: 1, phone: '447700900123' } as Profile });
  await open({ fields: ['phone'] });
  await press('700 PLN');
  expect(textOf('payment.field.phone')).toBe('+447700900123');
  await press('Send');
  expect(sent).toHaveBeenCalledWith('700', { phoneNumber: '447700900123' });
  await act(async () => fireEvent.press(screen.getAllByLabelText('Clear').at(-1) as never));
  await type('payment.field.phone', '+447700900999');
  await press('Send');
  expect(sent).toHaveBeenCalledTimes(1);
});

test('every field has its place in the form, and unknown ones come last', () => {
  expect(sortPaymentMethodsFields(['new', ...PAYMENT_FIELD_NAMES]).slice(-2)).toEqual(['amount', 'new']);
});
