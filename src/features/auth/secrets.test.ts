import { serveFromSandbox, startHook } from '@test/sandbox';
import { listenToAll } from '@test/told';
import { act } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { useAuth } from '@/entities/session';
import { useLogin } from './login/useLogin';
import { type RecoveryForm, usePasswordRecovery } from './recovery/usePasswordRecovery';
import { useRegistration } from './registration/useRegistration';

const sandbox = serveFromSandbox();

const password = 'Secret-Word-1';
const code = 'secret-code';
const known = { method: 'email', source: 'player@demo.test' } as const;
const fresh = { method: 'phone', source: '919000000001', password, politicallyExposed: false } as const;
const both = { email: 'fresh@demo.test', phone: fresh.source, password };
const asked = { ...known, isLogin: true };

function useRecovery() {
  const defaultValues = { contact: known.source, newPassword: password, repeatPassword: password };
  const form = useForm<RecoveryForm>({ defaultValues });
  return usePasswordRecovery({ mode: 'email', form });
}

/** Sends the secrets through every operation that carries one. */
async function enterEverywhere() {
  const login = await startHook(useLogin);
  const registration = await startHook(useRegistration);
  const recovery = await startHook(useRecovery);
  const steps: (() => Promise<unknown>)[] = [
    () => login().loginUser(known, password),
    () => login().verifyOtpAndLogin(asked, code),
    () => registration().handleRegUnconfirmedUser(fresh),
    () => registration().handleRegUnconfirmedUser({ ...fresh, ...known }),
    () => registration().handleRegUnconfirmedUserWithBothContacts(both),
    () => registration().sendConfirmationCode(fresh),
    () => registration().handleRegUser({ ...fresh, isLogin: false }, code),
    () => registration().handleRegUser(asked, code),
    () => recovery().sendConfirmCodeHandler(),
    async () => recovery().setCode(code),
    () => recovery().submitNewPassword(),
  ];
  for (const step of steps) await act(() => step().catch(() => {}));
}

const OPERATIONS = [
  'Login',
  'LoginWithOtp',
  'AuthWithOtp',
  'RegisterUnconfirmedByEmail',
  'RegisterUnconfirmedByPhone',
  'RegisterUnconfirmedWithBothContacts',
  'RegisterUserByPhone',
  'CompleteResetPasswordCode',
];

test.each<[string, object | undefined]>([
  ['what the server makes of them', undefined],
  ['a lost network', new TypeError('Network request failed')],
  ['a broken server', { errors: [{ message: 'Down', extensions: { code: 'INTERNAL_SERVER_ERROR' } }] }],
])('no password and no code is logged or reported after %s', async (_, answer) => {
  const allTold = listenToAll();
  if (answer) sandbox.answer(Object.fromEntries(OPERATIONS.map((operation) => [operation, answer])));
  await enterEverywhere();

  expect(OPERATIONS.filter((operation) => sandbox.sentOf(operation).length === 0)).toEqual([]);
  const told = allTold();
  expect(told).not.toContain(password);
  expect(told).not.toContain(code);
  await useAuth.getState().logout();
});
