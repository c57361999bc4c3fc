import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { type UseFormReturn, useForm } from 'react-hook-form';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import {
  AmountInput,
  ContactInput,
  EmailInput,
  Input,
  PasswordInput,
  PhoneInput,
  PhoneMaskContext,
  VerificationCodeInput,
} from '.';

const india = phoneMaskConfigOf({ code: '+91', mask: '99999-99999', iso: 'IN' });
type Form = UseFormReturn<{ field: string }>;

/** Renders a field of a form that validates on every change; returns the form. */
function renderField(draw: (form: Form) => React.JSX.Element, value = ''): Form {
  const { result } = renderHook(() => useForm({ defaultValues: { field: value }, mode: 'onChange' }));
  render(<PhoneMaskContext value={india}>{draw(result.current)}</PhoneMaskContext>);
  return result.current;
}

const field = () => screen.getByTestId('field');
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));

test('the error text takes the place of the hint, and is read with the field', () => {
  const { rerender } = render(<Input testID="field" header="Name" footerText="Hint" error errorText="" />);
  expect(screen.getByTestId('field.footer')).toHaveTextContent('Hint');
  rerender(<Input testID="field" header="Name" footerText="Hint" error errorText="Wrong" />);
  expect(screen.getByTestId('field.footer')).toHaveTextContent('Wrong');
  expect(screen.getByLabelText('Name')).toHaveProp('accessibilityHint', 'Wrong');
});

test('a password loses its spaces and is validated', async () => {
  const form = renderField(({ control }) => <PasswordInput control={control} name="field" testID="field" />);
  fireEvent(field(), 'focus');
  expect(screen.getByText('8-24 characters')).toBeTruthy();
  await type(' abc def\u00a0g');
  expect(form.getValues('field')).toBe('abcdefg');
  expect(screen.getByTestId('field.footer')).toHaveTextContent('At least 8 characters');
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(field()).toHaveProp('secureTextEntry', false);
});

test('an e-mail field empties on its clear button and then asks for an address', async () => {
  const form = renderField(
    ({ control }) => <EmailInput control={control} name="field" testID="field" showClearBtn />,
    'player@mail.co',
  );
  await act(async () => fireEvent.press(screen.getByLabelText('Clear')));
  expect([form.getValues('field'), field().props.value]).toEqual(['', '']);
  expect(screen.getByTestId('field.footer')).toHaveTextContent('Field is required!');
  expect(screen.queryByLabelText('Clear')).toBeNull();
});

test('a contact that the form sets as bare digits becomes the phone that the player sees', async () => {
  const form = renderField(({ control }) => <ContactInput control={control} name="field" testID="field" />);
  await act(async () => form.setValue('field', '9876543210'));
  expect([form.getValues('field'), field().props.value]).toEqual(['+919876543210', '+91 98765 43210']);
  await type('abc');
  expect(screen.getByTestId('field.footer')).toHaveTextContent('Enter at least 6 characters');
  await type('abcdef');
  expect(screen.getByTestId('field.footer')).toHaveTextContent('Please enter a valid email or phone number');
});

test('the phone row reports the digits with those of the dial code', async () => {
  const form = renderField(({ control }) => <PhoneInput control={control} name="field" testID="field" />);
  await type('98765');
  expect([form.getValues('field'), field().props.value]).toEqual(['9198765', '+91 98765']);
  expect(screen.getByTestId('field.footer')).toHaveTextContent('Invalid phone number');
  await type('+91 98765 43210');
  expect(screen.getByTestId('field.footer')).toHaveTextContent('A verification code will be sent');
});

test('phones, amounts and codes take the digits of a phone that types Hindi or Arabic, a password stays as typed', async () => {
  const form = renderField(({ control }) => <ContactInput control={control} name="field" testID="field" />);
  await type('९८७६५४३२१०');
  expect(form.getValues('field')).toBe('+919876543210');

  const masked = renderField(({ control }) => <PhoneInput control={control} name="field" testID="field" />);
  await type('९८७६५४३२१०');
  expect(masked.getValues('field')).toBe('919876543210');

  const take = jest.fn();
  render(<AmountInput testID="field" currency="INR" onChangeText={take} />);
  await type('١٢٬٥٠٠٫٧٥');
  render(<VerificationCodeInput code="" setCode={take} testID="code" />);
  fireEvent.changeText(screen.getByTestId('code.input.0'), '۱۲۳۴');
  expect(take.mock.calls).toEqual([['12500'], ['1234']]);

  const secret = renderField(({ control }) => (
    <PasswordInput control={control} name="field" testID="field" />
  ));
  await type('पासवर्ड९');
  expect(secret.getValues('field')).toBe('पासवर्ड९');
});

test('an amount is shown in its currency, with the caret behind the last digit', () => {
  const onChangeText = jest.fn();
  const { rerender } = render(<AmountInput testID="field" currency="PLN" onChangeText={onChangeText} />);
  fireEvent.changeText(field(), '0012 34');
  expect(onChangeText).toHaveBeenLastCalledWith('1234');
  expect(field().props).toMatchObject({ value: '1\u00a0234\u00a0PLN', selection: { start: 5, end: 5 } });
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: 0, end: 2 } } });
  expect(field().props.selection).toEqual({ start: 5, end: 5 });
  // All of it can be selected and typed over.
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: 0, end: 9 } } });
  expect(field().props.selection).toEqual({ start: 0, end: 9 });
  fireEvent.changeText(field(), '7');
  expect(onChangeText).toHaveBeenLastCalledWith('7');
  expect(field().props.selection).toEqual({ start: 1, end: 1 });
  rerender(<AmountInput testID="field" currency="AUD" value="5,000" disabled />);
  expect(field().props).toMatchObject({ value: 'A$5,000', editable: false });
});

/** Keys that a busy phone reports together: nothing is rendered between them. */
const typeAtOnce = (...texts: string[]) =>
  act(async () => {
    const { onChangeText } = field().props;
    for (const text of texts) onChangeText(text);
  });

test('an amount is corrected, and an address typed, before the field re-renders', async () => {
  const onChangeText = jest.fn();
  render(<AmountInput testID="field" currency="AUD" value="15000" onChangeText={onChangeText} />);
  await typeAtOnce('A$15,00', 'A$15,0', 'A$15,07');
  expect(onChangeText).toHaveBeenLastCalledWith('1507');

  const form = renderField(({ control }) => <ContactInput control={control} name="field" testID="field" />);
  await type('2');
  await type('+91 2f');
  await typeAtOnce('+91 2fa', '+91 2fas', '+91 2fast');
  expect(form.getValues('field')).toBe('2fast');
});

test('digits of a code that are typed before it re-renders are all kept', () => {
  const setCode = jest.fn();
  render(<VerificationCodeInput code="" setCode={setCode} testID="code" />);
  for (const index of [0, 1, 2, 3])
    fireEvent.changeText(screen.getByTestId(`code.input.${index}`), String(index + 1));
  expect(setCode).toHaveBeenLastCalledWith('1234');
});
