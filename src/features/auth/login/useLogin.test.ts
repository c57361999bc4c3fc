import { serveFromSandbox, startHook } from '@test/sandbox';
import { act, cleanup } from '@testing-library/react-native';
import { useDeviceId } from '@/entities/device';
import { useAuth } from '@/entities/session';
import type { Contact } from '../contact';
import { useLogin } from './useLogin';

const sandbox = serveFromSandbox();

const email = (name: string): Contact => ({ method: 'email', source: `${name}@demo.test` });
const player = email('player');
const password = 'Demo1234';
const lostNetwork = new TypeError('Network request failed');
const serverFault = {
  errors: [{ message: 'Internal server error', extensions: { code: 'INTERNAL_SERVER_ERROR' } }],
};
const GENERAL = 'Something went wrong. Please, try again later';
const EXCLUDED = 'pam.errors.user_self_excluded';

/** Submits a code and gives the text that the code step shows for it. */
async function refusalOf(login: () => ReturnType<typeof useLogin>, code: string) {
  const { codeStep, verifyOtpAndLogin } = login();
  if (!codeStep) throw new Error('There is no code step');
  let text: string | undefined;
  await act(() =>
    verifyOtpAndLogin(codeStep, code).catch(({ message }: Error) => {
      text = message;
    }),
  );
  return text;
}
const isSignedIn = () => useAuth.getState().isAuth;

beforeEach(async () => {
  useDeviceId.setState({ isRegistered: false });
  await useAuth.getState().logout();
});

test('a password signs in, with one request however often the player presses', async () => {
  const login = await startHook(useLogin);
  await act(async () => {
    const presses = [login().loginUser(player, password), login().loginUser(player, password)];
    await Promise.all(presses);
  });
  expect(isSignedIn()).toBe(true);
  expect(sandbox.sentOf('Login')).toEqual([{ email: player.source, password, deviceId: expect.any(String) }]);
});

test('a phone whose registration was not answered signs in at the next press', async () => {
  const login = await startHook(useLogin);
  sandbox.setSituation('lost:RegisterDevice');
  await act(() => login().loginUser(player, password));
  expect(login()).toMatchObject({ error: GENERAL, isRefused: false });
  sandbox.setSituation('');
  await act(() => login().loginUser(player, password));
  expect(isSignedIn()).toBe(true);
});

test.each([
  ['Login=migratedUserFlow', player, true],
  ['Login=migratedUserFlow', email('migrated'), false],
  ['Login=accessToken', player, false],
])('a password sign-in whose answer lacks %s, of %p', async (gap, contact, isEnough) => {
  sandbox.setSituation(`gap:${gap}`);
  const login = await startHook(useLogin);
  await act(() => login().loginUser(contact, password));
  expect(isSignedIn()).toBe(isEnough);
  // The server's fault, so the same press works again.
  expect(login()).toMatchObject({ error: isEnough ? undefined : GENERAL, isRefused: false });
});

test.each([
  ['success', true],
  ['accessToken', false],
])('a code sign-in whose answers lack a message and %s', async (field, isEnough) => {
  sandbox.setSituation(`gap:RequestLoginOtp=message,gap:LoginWithOtp=${field}`);
  const login = await startHook(useLogin);
  await act(() => login().sendLoginOtpCode(player));
  expect(await refusalOf(login, '1234')).toBeUndefined();
  expect(isSignedIn()).toBe(isEnough);
});

test('leaving the sign-in during its request cancels it', async () => {
  const login = await startHook(useLogin);
  let attempt: Promise<void> | undefined;
  act(() => {
    attempt = login().loginUser(player, password);
  });
  cleanup();
  await attempt;
  expect(sandbox.sentOf('Login')).toHaveLength(1);
  expect(isSignedIn()).toBe(false);
});

test.each([
  ['a wrong password', player, {}, 'Incorrect credentials.', true],
  ['an unknown player', email('nobody'), {}, 'Incorrect credentials.', true],
  ['a blocked player', email('blocked'), {}, 'Your account is currently unavailable.', true],
  ['an excluded player', email('forever'), {}, EXCLUDED, true],
  ['a lost network', player, { Login: lostNetwork }, GENERAL, false],
  ['a fault of the server', player, { Login: serverFault }, GENERAL, false],
  ['an unregistered device', player, { RegisterDevice: { data: { registerDevice: null } } }, GENERAL, false],
  ['null in place of the answer', player, { Login: { data: { auth: null } } }, GENERAL, false],
  [
    'an answer without tokens',
    player,
    { Login: { data: { auth: { accessToken: 'a', refreshToken: null, migratedUserFlow: null } } } },
    GENERAL,
    true,
  ],
])('%s', async (_, contact, answers, error, isRefused) => {
  sandbox.answer(answers);
  const login = await startHook(useLogin);
  await act(() => login().loginUser(contact, 'Wrong1234'));
  expect(login()).toMatchObject({ error, isRefused, isLoading: false });
  expect(login().selfExclusionDetails).toEqual(error === EXCLUDED ? { permanent: true } : null);
  expect(isSignedIn()).toBe(false);
  act(() => login().clearError());
  expect(login()).toMatchObject({ error: undefined, selfExclusionDetails: null });
});

test('a code signs in, after a wrong and an expired one', async () => {
  const login = await startHook(useLogin);
  await act(() => login().sendLoginOtpCode(player));
  expect(login().codeStep).toEqual({ ...player, isLogin: true });
  expect(await refusalOf(login, '9999')).toBe('Incorrect code');
  expect(await refusalOf(login, '0000')).toBe('The code has expired. Please request a new one');
  sandbox.answer({ LoginWithOtp: lostNetwork });
  // The server has not checked the code: it can be sent again as it is.
  expect(await refusalOf(login, '1234')).toBeUndefined();
  sandbox.answer({ LoginWithOtp: serverFault });
  expect(await refusalOf(login, '1234')).toBeUndefined();
  expect(isSignedIn()).toBe(false);
  sandbox.answer({
    LoginWithOtp: { data: { authWithOtp: { success: false, accessToken: 'a', refreshToken: 'r' } } },
  });
  expect(await refusalOf(login, '1234')).toBe(GENERAL);
  expect(isSignedIn()).toBe(false);
  sandbox.answer({});
  expect(await refusalOf(login, '1234')).toBeUndefined();
  expect(isSignedIn()).toBe(true);
  expect(sandbox.sentOf('LoginWithOtp').at(-1)).toEqual({
    email: player.source,
    code: '1234',
    deviceId: expect.any(String),
  });
});

test.each([
  ['the limit of codes', player, 'code-limit', {}, 'Too many attempts.'],
  ['a failed bot check', player, 'bot-check-refused', {}, expect.stringContaining('Security check failed.')],
  ['an excluded player', email('excluded'), '', {}, EXCLUDED],
  ['a refusal with a word', player, '', { success: false, message: 'Closed', error: null }, 'Closed'],
  ['a refusal without one', player, '', { success: false, message: null, error: null }, GENERAL],
])('no code for %s', async (_, contact, situation, requestLoginOtp, error) => {
  sandbox.setSituation(situation);
  if ('success' in requestLoginOtp) sandbox.answer({ RequestLoginOtp: { data: { requestLoginOtp } } });
  const login = await startHook(useLogin);
  await act(() => login().sendLoginOtpCode(contact));
  expect(login()).toMatchObject({ error, selfExclusionDetails: null, codeStep: undefined });
  expect(login().isRefused).toBe(situation !== 'bot-check-refused');
});

test('the password of a migrated player goes along with the code of his contact, and no other', async () => {
  const migrated = email('migrated');
  const sentPassword = () => sandbox.sentOf('LoginWithOtp').at(-1)?.password;
  const login = await startHook(useLogin);

  sandbox.answer({ RequestLoginOtp: lostNetwork });
  await act(() => login().loginUser(migrated, password));
  expect(login()).toMatchObject({ error: GENERAL, codeStep: undefined });

  sandbox.answer({});
  await act(() => login().sendLoginOtpCode(player));
  await refusalOf(login, '9999');
  expect(sentPassword()).toBeUndefined();
  act(() => login().returnToForm());
  expect(login().codeStep).toBeUndefined();

  await act(() => login().loginUser(migrated, password));
  expect(login().codeStep).toEqual({ ...migrated, isLogin: true });
  await refusalOf(login, '1234');
  expect(sentPassword()).toBe(password);
  expect(isSignedIn()).toBe(true);
});

test('a player who excludes himself while the code is on its way sees so in the code step', async () => {
  const login = await startHook(useLogin);
  await act(() => login().sendLoginOtpCode(player));
  const extensions = { key: EXCLUDED, details: { permanent: true } };
  sandbox.answer({ LoginWithOtp: { errors: [{ message: 'No', extensions }] } });
  expect(await refusalOf(login, '1234')).toBeUndefined();
  expect(login()).toMatchObject({ error: EXCLUDED, selfExclusionDetails: { permanent: true } });
  expect(login().codeStep).toBeDefined();
  await act(() => login().sendLoginOtpCode(player));
  expect(login().selfExclusionDetails).toBeNull();
});
