import { serveFromSandbox, startHook } from '@test/sandbox';
import { seam } from '@test/seam';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { useForm } from 'react-hook-form';
import { apolloClient } from '@/shared/api';
import { OtpDeliveryMethod } from '@/shared/api/federated';
import type { ContactFieldMode } from '@/shared/lib/contact';
import { ToastHost } from '@/shared/ui';
import { type RecoveryForm, usePasswordRecovery } from './usePasswordRecovery';

const sandbox = serveFromSandbox();

const player = 'player@demo.test';
const password = 'Fresh5678';
const lostNetwork = new TypeError('Network request failed');
const empty = { contact: '', newPassword: '', repeatPassword: '' };
const refused = (field: string) => ({ data: { [field]: { success: false } } });

beforeEach(() => apolloClient.clearStore());

/** The screen's form and what becomes of it, with a contact typed. */
async function start(contact: string, mode: ContactFieldMode = 'auto') {
  const screenOf = await startHook(() => {
    const form = useForm<RecoveryForm>({ defaultValues: empty });
    return { form, ...usePasswordRecovery({ mode, form }) };
  });
  render(createElement(ToastHost));
  act(() => screenOf().form.setValue('contact', contact));
  return screenOf;
}

async function startCodeStep(contact = player, mode?: ContactFieldMode) {
  const recovery = await start(contact, mode);
  await act(() => recovery().sendConfirmCodeHandler());
  expect(recovery()).toMatchObject({ recipient: expect.anything(), isActive: true, error: undefined });
  act(() => recovery().form.setValue('newPassword', password));
  return async (code: string) => {
    act(() => recovery().setCode(code));
    expect(recovery().hasSubmitError).toBe(false);
    await act(() => recovery().submitNewPassword());
    return recovery();
  };
}

/** The player reads a toast and puts it away. */
function dismissToast(text: string | RegExp) {
  expect(screen.getByTestId('toast.text')).toHaveTextContent(text);
  fireEvent.press(screen.getByTestId('toast.close'));
}

test.each([
  ['auto', player, { email: player, phone: '' }, ['recovery_success']],
  ['email', player, { email: player, phone: '' }, ['recovery_success']],
  ['auto', '+919876543211', { email: '', phone: '919876543211' }, ['recovery_success']],
  [
    'phone',
    '+919876543211',
    { email: '', phone: '919876543211' },
    ['recovery_sms_success', 'recovery_success'],
  ],
] as const)('a form for "%s" resets the password of %s', async (mode, typed, contacts, events) => {
  const submit = await startCodeStep(typed, mode);
  expect(sandbox.sentOf('ResetPasswordCode')).toMatchObject([contacts]);
  expect(await submit('1234')).toMatchObject({ isSuccessful: true, isLoading: false });
  expect(sandbox.sentOf('CompleteResetPasswordCode')).toEqual([{ ...contacts, code: '1234', password }]);
  expect(seam.state.events.map(([, name]) => name)).toEqual(events);
});

test.each([
  ['an unknown address', 'nobody@demo.test', '', {}, 'Account with this email not found'],
  ['an unknown number', '+919876500000', '', {}, 'Account with this number not found'],
  ['the limit of codes', player, 'code-limit', {}, expect.stringContaining('Too many registration attempts')],
  ['a failed bot check', player, 'bot-check-refused', {}, expect.stringContaining('Security check failed.')],
  ['an excluded player', 'forever@demo.test', '', {}, 'pam.errors.user_self_excluded'],
  ['a lost network', player, '', { ResetPasswordCode: lostNetwork }, 'Something went wrong'],
  ['a refusal', player, '', { ResetPasswordCode: refused('resetPasswordCode') }, 'Something went wrong'],
])('no code for %s', async (_, contact, situation, answers, error) => {
  sandbox.setSituation(situation);
  sandbox.answer(answers);
  const recovery = await start(contact);
  await act(() => recovery().sendConfirmCodeHandler());
  expect(recovery()).toMatchObject({ error, recipient: undefined, isActive: false, isLoading: false });
  expect(recovery().selfExclusionDetails).toEqual(contact.startsWith('forever') ? { permanent: true } : null);
});

test.each([
  ['a wrong code', '9999', {}, 'Incorrect code', true],
  ['an expired code', '0000', {}, 'The code has expired. Please request a new one', true],
  [
    'a refusal',
    '1234',
    { CompleteResetPasswordCode: refused('completeResetPassword') },
    'Incorrect code',
    true,
  ],
  ['a lost network', '1234', { CompleteResetPasswordCode: lostNetwork }, /^We do not know yet/, false],
])(
  '%s changes no password, and the next attempt is possible',
  async (_, code, answers, text, hasSubmitError) => {
    const submit = await startCodeStep();
    sandbox.answer(answers);
    expect(await submit(code)).toMatchObject({ isSuccessful: false, hasSubmitError, isLoading: false });
    dismissToast(text);
    sandbox.answer({});
    expect(await submit('1234')).toMatchObject({ isSuccessful: true });
  },
);

test('without a network nothing is sent, and nothing is left open', async () => {
  const submit = await startCodeStep();
  seam.setNetwork({ isConnected: false, isInternetReachable: false });
  await submit('0000');
  dismissToast(/^You’re offline/);
  expect(sandbox.sentOf('CompleteResetPasswordCode')).toEqual([]);
  seam.setNetwork({ isConnected: true, isInternetReachable: true });
  await submit('0000');
  dismissToast(/^The code has expired/);
});

test('a code that was used up by an unanswered press may have changed the password', async () => {
  const submit = await startCodeStep();
  sandbox.setSituation('lost:CompleteResetPasswordCode');
  await submit('1234');
  dismissToast(/^We do not know yet/);
  sandbox.setSituation('');
  await submit('1234');
  dismissToast(/may have been changed already/);
  await submit('0000');
  dismissToast(/^The code has expired/);
});

test('each press sends one request, and none without a contact', async () => {
  const recovery = await start('');
  const press = (job: () => Promise<unknown>) => act(() => Promise.all([job(), job()]));
  await press(() => recovery().sendConfirmCodeHandler());
  await press(() => recovery().submitNewPassword());
  expect(sandbox.sentOf('ResetPasswordCode')).toEqual([]);

  act(() => recovery().form.setValue('contact', player));
  await press(() => recovery().sendConfirmCodeHandler());
  await press(() => recovery().submitNewPassword());
  expect(sandbox.sentOf('ResetPasswordCode')).toHaveLength(1);
  expect(sandbox.sentOf('CompleteResetPasswordCode')).toHaveLength(1);
  dismissToast('Incorrect code');
});

test('leaving starts over, even if the code arrives later', async () => {
  const recovery = await start(player);
  await act(() => recovery().sendConfirmCodeHandler());
  act(() => recovery().startOver());
  expect(recovery()).toMatchObject({ recipient: undefined, isActive: false });
  expect(recovery().form.getValues()).toEqual(empty);

  act(() => recovery().form.setValue('contact', player));
  await act(async () => {
    const code = recovery().sendConfirmCodeHandler();
    recovery().startOver();
    await code;
  });
  expect(recovery()).toMatchObject({ recipient: undefined, isActive: false, isLoading: false });

  // Nor is a refusal told to a player who is elsewhere.
  act(() => recovery().form.setValue('contact', player));
  await act(() => recovery().sendConfirmCodeHandler());
  act(() => recovery().setCode('9999'));
  await act(async () => {
    const answer = recovery().submitNewPassword();
    recovery().startOver();
    await answer;
  });
  expect(sandbox.sentOf('CompleteResetPasswordCode')).toHaveLength(1);
  expect(screen.queryByTestId('toast.text')).toBeNull();
});

test('a code that could not be sent again shows an error, and keeps the last one and its channel', async () => {
  sandbox.setCountry('CO');
  const recovery = await start('+573001234561', 'phone');
  await act(() => recovery().sendConfirmCodeHandler());
  const switchTo = (method: OtpDeliveryMethod) => act(() => recovery().otpDelivery?.onSwitch(method));
  sandbox.answer({ ResetPasswordCode: lostNetwork });
  await switchTo(OtpDeliveryMethod.Sms);
  dismissToast('Something went wrong');
  expect(recovery()).toMatchObject({ recipient: expect.anything(), isActive: true });

  sandbox.answer({});
  await act(() => recovery().sendConfirmCodeHandler());
  await switchTo(OtpDeliveryMethod.Sms);
  await act(() => recovery().sendConfirmCodeHandler());
  act(() => recovery().returnToContactStep());
  await act(() => recovery().sendConfirmCodeHandler());
  expect(sandbox.sentOf('ResetPasswordCode').map(({ deliveryMethod }) => deliveryMethod)).toEqual([
    'MESSENGER',
    'SMS',
    'MESSENGER',
    'SMS',
    'SMS',
    'MESSENGER',
  ]);
});
