import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OtpDeliveryMethod } from '@/shared/api/federated';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { RefusedError } from '@/shared/submission';
import { PhoneMaskContext, ToastHost } from '@/shared/ui';
import { CodeEntryCard, type CodeEntryCardProps } from './CodeEntryCard';

const onSubmit = jest.fn(async (_code: string): Promise<unknown> => undefined);
const onResendCode = jest.fn(async (): Promise<unknown> => undefined);
const onSwitch = jest.fn(async (_method: OtpDeliveryMethod): Promise<unknown> => undefined);

const show = (props: Partial<CodeEntryCardProps> = {}) =>
  render(
    <PhoneMaskContext.Provider value={phoneMaskConfigOf({ code: '+254' })}>
      <CodeEntryCard
        testID="card"
        source="254712345678"
        submitButtonTitle="Confirm"
        initialTimerSeconds={3}
        onSubmit={onSubmit}
        onResendCode={onResendCode}
        {...props}
      />
      <ToastHost />
    </PhoneMaskContext.Provider>,
  );

const type = (code: string) =>
  [...code].forEach((digit, index) => {
    fireEvent.changeText(screen.getByTestId(`card.code.input.${index}`), digit);
  });
const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(`card.${id}`)));
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const isConfirmEnabled = () => !screen.getByTestId('card.confirm.button').props.accessibilityState.disabled;
const typed = () =>
  [0, 1, 2, 3].map((cell) => screen.getByTestId(`card.code.input.${cell}`).props.value).join('');

const EXPIRED = 'The code has expired. Please request a new one';
const TOO_MANY = /You have used all attempts/;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([
  ['254712345678', /\+254 7123 45678$/],
  ['player@example.com', /player@example\.com$/],
])('a code sent to %s says so', (source, shown) => {
  show({ source });
  expect(screen.getByTestId('card.destination')).toHaveTextContent(shown);
});

test('a whole code can be confirmed; a wrong one cannot until it is edited', async () => {
  onSubmit.mockRejectedValueOnce(new Error('Incorrect code'));
  show();
  type('123');
  expect(isConfirmEnabled()).toBe(false);
  type('1234');
  await press('confirm.button');
  expect(onSubmit).toHaveBeenCalledWith('1234');
  expect(screen.getByText('Incorrect code')).toBeTruthy();
  expect(isConfirmEnabled()).toBe(false);
  fireEvent.changeText(screen.getByTestId('card.code.input.3'), '');
  type('1235');
  expect(screen.queryByText('Incorrect code')).toBeNull();
  expect(isConfirmEnabled()).toBe(true);
});

test('an expired code cannot be confirmed; a countdown begins once a new one is on its way', async () => {
  let answer = () => {};
  onResendCode.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)));
  show();
  expect(screen.getByTestId('card.timer.resend.link')).toBeDisabled();
  wait(3);
  type('1234');
  expect(screen.getByText(EXPIRED)).toBeTruthy();
  expect(isConfirmEnabled()).toBe(false);

  await press('timer.resend.link');
  expect(screen.getByTestId('card.timer.resend.link')).toBeDisabled();
  expect(screen.getByText(EXPIRED)).toBeTruthy();
  await act(async () => answer());
  expect(onResendCode).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(EXPIRED)).toBeNull();
  expect(typed()).toBe('');
  expect(screen.getByTestId('card.timer')).toHaveTextContent('Resend code in 0:03');
});

test('a new code that is typed before the request for it is answered stays', async () => {
  let answer = () => {};
  onResendCode.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)));
  show();
  wait(3);
  await press('timer.resend.link');
  type('12');
  await act(async () => answer());
  expect(typed()).toBe('12');
});

test('a code that the server no longer knows opens the way to a new one before its countdown ends', async () => {
  const cause = Object.assign(new Error(), {
    name: 'CombinedGraphQLErrors',
    errors: [{ message: '', extensions: { key: 'pam.errors.confirmation_code_not_found' } }],
  });
  onSubmit.mockRejectedValueOnce(new Error(EXPIRED, { cause }));
  show();
  type('1234');
  await press('confirm.button');
  expect(screen.getByText(EXPIRED)).toBeTruthy();
  await press('timer.resend.link');
  expect(onResendCode).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('card.timer')).toHaveTextContent('Resend code in 0:03');
});

test('a code that could not be sent shows an error, changes nothing and can be requested again at once', async () => {
  show({ otpDelivery: { deliveryMethod: OtpDeliveryMethod.Messenger, onSwitch } });
  type('12');
  wait(1);
  onSwitch.mockRejectedValueOnce(new TypeError('Network request failed'));
  await press('timer.delivery-switch.link');
  expect(screen.getByTestId('toast.text')).toHaveTextContent(/^Something went wrong/);
  expect(typed()).toBe('12');
  expect(screen.getByTestId('card.timer')).toHaveTextContent('Resend code in 0:02');

  wait(2);
  onResendCode.mockRejectedValueOnce(new RefusedError('Closed today'));
  await press('timer.resend.link');
  expect(screen.getByTestId('toast.text')).toHaveTextContent('Closed today');
  expect(screen.getByText(EXPIRED)).toBeTruthy();
  await press('timer.resend.link');
  expect(onResendCode).toHaveBeenCalledTimes(2);
  expect(screen.queryByText(EXPIRED)).toBeNull();
});

test.each([
  ['its message', new Error('EXCEEDED_CODE_LIMIT')],
  [
    'its key in any error',
    Object.assign(new Error('Not sent'), {
      name: 'CombinedGraphQLErrors',
      errors: [
        { message: 'Not sent' },
        { message: 'Too many', extensions: { key: 'pam.errors.exceeded_code_limit' } },
      ],
    }),
  ],
])('when the limit of codes is reached, known by %s, no more can be requested', async (_sign, failure) => {
  onResendCode.mockRejectedValueOnce(failure);
  show();
  wait(3);
  await press('timer.resend.link');
  expect(screen.getByText(TOO_MANY)).toBeTruthy();
  expect(screen.queryByTestId('card.timer')).toBeNull();
  type('1234');
  expect(isConfirmEnabled()).toBe(false);
});

test('a code can move from WhatsApp to SMS at any time, and back only once it has run out', async () => {
  const delivery = (deliveryMethod: OtpDeliveryMethod) => ({ deliveryMethod, onSwitch });
  show({ otpDelivery: delivery(OtpDeliveryMethod.Sms) });
  expect(screen.getByTestId('card.timer.delivery-switch.link')).toBeDisabled();
  wait(3);
  expect(screen.getByTestId('card.timer.delivery-switch.link')).toBeEnabled();
  screen.unmount();

  show({ otpDelivery: delivery(OtpDeliveryMethod.Messenger) });
  type('12');
  await press('timer.delivery-switch.link');
  expect(onSwitch).toHaveBeenCalledWith(OtpDeliveryMethod.Sms);
  expect(typed()).toBe('');
});

test('a player who has excluded himself sees the notice in place of the cells', () => {
  show({ useAuthErrorForSelfExclusion: true, authError: 'pam.errors.user_self_excluded' });
  expect(screen.getByText(/currently under self-exclusion/)).toBeTruthy();
  expect(screen.queryByTestId('card.code')).toBeNull();
  expect(isConfirmEnabled()).toBe(false);
});
