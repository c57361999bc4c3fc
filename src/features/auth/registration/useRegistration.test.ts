import { serveFromSandbox, startHook } from '@test/sandbox';
import { seam } from '@test/seam';
import { act } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import type { Contact } from '../contact';
import { useRegistration } from './useRegistration';

const sandbox = serveFromSandbox();

const email = (name: string): Contact => ({ method: 'email', source: `${name}@demo.test` });
const phone: Contact = { method: 'phone', source: '919000000001' };
const password = 'Demo1234';
const as = (contact: Contact, more = {}) => ({ ...contact, password, politicallyExposed: false, ...more });
const code = '1234';

const lostNetwork = new TypeError('Network request failed');
const GENERAL = 'Something went wrong. Please, try again later';
const UNSUCCESSFUL = 'Registration unsuccessful.';
const COLLISION = 'registration.contact_collision';
const EXCLUDED = 'pam.errors.user_self_excluded';
const noTokens = { accessToken: null, refreshToken: null, isNewUser: true, migratedUserFlow: null };

type Registration = () => ReturnType<typeof useRegistration>;

/** Submits a code and gives the text that the code step shows for it. */
async function refusalOf(registration: Registration, typed: string) {
  const { codeStep, handleRegUser } = registration();
  if (!codeStep) throw new Error('There is no code step');
  let text: string | undefined;
  await act(() =>
    handleRegUser(codeStep, typed).catch(({ message }: Error) => {
      text = message;
    }),
  );
  return text;
}
const isSignedIn = () => useAuth.getState().isAuth;
const events = () => seam.state.events.map(([, name]) => name);

beforeEach(() => useAuth.getState().logout());

test.each([
  ['RegisterUserByEmail', as(email('fresh')), { email: 'fresh@demo.test', password }],
  ['RegisterUserByPhone', as(phone), { phone: phone.source, password }],
  ['RegisterUserByOtpWithEmail', as(email('fresh'), { password: '' }), { email: 'fresh@demo.test' }],
  ['RegisterUserByOtpWithPhone', as(phone, { password: '' }), { phone: phone.source }],
])('%s follows the code', async (operation, player, who) => {
  seam.state.stored.set('UTM_Tags', '{"campaign":"x"}');
  const registration = await startHook(useRegistration);
  await act(() => registration().sendConfirmationCode({ ...player, politicallyExposed: true }));
  expect(registration().codeStep).toMatchObject({ source: player.source, isLogin: false });
  expect(await refusalOf(registration, '9999')).toBe('Incorrect code');
  expect(await refusalOf(registration, '0000')).toBe('The code has expired. Please request a new one');
  expect(isSignedIn()).toBe(false);

  await act(async () => {
    const presses = [refusalOf(registration, code), refusalOf(registration, code)];
    expect(await Promise.all(presses)).toEqual([undefined, undefined]);
  });
  expect(isSignedIn()).toBe(true);
  expect(sandbox.sentOf(operation)).toHaveLength(3);
  expect(sandbox.sentOf(operation).at(-1)).toEqual({
    ...who,
    code,
    deviceId: expect.any(String),
    politicallyExposed: true,
    trackingTags: { mobileUtmTags: '{"campaign":"x"}' },
  });
  expect(events().includes('registration_sms_success')).toBe(player.method === 'phone');
  expect(events()).toContain('am_reg_completed');
});

test.each([
  ['a new player', email('fresh'), 'am_reg_completed'],
  ['a new player by phone', phone, 'am_reg_completed'],
  ['a known player', email('player'), 'am_login'],
])('%s gets in at once where no code is asked for', async (_, contact, event) => {
  const registration = await startHook(useRegistration);
  await act(() => registration().handleRegUnconfirmedUser(as(contact)));
  expect(isSignedIn()).toBe(true);
  expect(events()).toContain(event);
});

test.each([
  ['RegisterUnconfirmedByEmail=isNewUser', email('fresh')],
  ['RegisterUnconfirmedByPhone=migratedUserFlow', phone],
])('%s: a new account is entered without it', async (gap, contact) => {
  sandbox.setSituation(`gap:${gap}`);
  const registration = await startHook(useRegistration);
  await act(() => registration().handleRegUnconfirmedUser(as(contact)));
  expect(isSignedIn()).toBe(true);
});

test('two contacts register together', async () => {
  const registration = await startHook(useRegistration);
  const player = { email: 'fresh@demo.test', phone: phone.source, password };
  await act(() => registration().handleRegUnconfirmedUserWithBothContacts(player));
  expect(isSignedIn()).toBe(true);
  expect(sandbox.sentOf('RegisterUnconfirmedWithBothContacts')).toEqual([
    { ...player, deviceId: expect.any(String) },
  ]);
});

test('a contact with an account signs in: by its password, or by a login code', async () => {
  const registration = await startHook(useRegistration);
  await act(() => registration().sendConfirmationCode(as(email('player'))));
  expect(registration().codeStep).toBeUndefined();
  expect(isSignedIn()).toBe(true);
  await useAuth.getState().logout();

  await act(() => registration().sendConfirmationCode(as(email('player'), { password: '' })));
  expect(registration().codeStep).toEqual({ ...email('player'), isLogin: true });
  await refusalOf(registration, code);
  expect(sandbox.sentOf('AuthWithOtp')).toEqual([
    { email: 'player@demo.test', code, deviceId: expect.any(String) },
  ]);
  expect(isSignedIn()).toBe(true);
});

test.each(['sendConfirmationCode', 'handleRegUnconfirmedUser'] as const)(
  '%s of a migrated player: his password goes along with the code, unless he steps back',
  async (register) => {
    const registration = await startHook(useRegistration);
    await act(() => registration()[register](as(email('migrated'))));
    expect(registration().codeStep).toEqual({ ...email('migrated'), isLogin: true });
    act(() => registration().returnToForm());
    await act(() => registration().sendConfirmationCode(as(email('migrated'), { password: '' })));
    await refusalOf(registration, '9999');
    act(() => registration().returnToForm());
    await act(() => registration()[register](as(email('migrated'))));
    await refusalOf(registration, code);
    expect(sandbox.sentOf('AuthWithOtp').map((sent) => sent.password)).toEqual([undefined, password]);
    expect(isSignedIn()).toBe(true);
  },
);

const refusedCode = { requestRegistrationOtp: { success: false, message: 'Closed', error: null } };

test.each<[string, Contact, string, Record<string, object>, unknown]>([
  ['a contact of the past', email('old'), '', {}, COLLISION],
  ['a wrong password of a known player', email('review'), '', {}, COLLISION],
  ['an excluded player', email('forever'), '', {}, EXCLUDED],
  ['the limit of codes', phone, 'code-limit', {}, 'Too many attempts.'],
  ['a failed bot check', phone, 'bot-check-refused', {}, expect.stringContaining('Security check')],
  ['a lost network', phone, '', { RequestRegistrationOtp: lostNetwork }, UNSUCCESSFUL],
  ['a refusal with a word', phone, '', { RequestRegistrationOtp: { data: refusedCode } }, 'Closed'],
])('with a code, %s stays on the form', async (_, contact, situation, answers, error) => {
  sandbox.setSituation(situation);
  sandbox.answer(answers);
  const registration = await startHook(useRegistration);
  await act(() => registration().sendConfirmationCode(as(contact, { password: 'Wrong1234' })));
  expect(registration()).toMatchObject({ error, codeStep: undefined, isLoading: false });
  expect(registration().selfExclusionDetails).toEqual(error === EXCLUDED ? { permanent: true } : null);
  expect(isSignedIn()).toBe(false);
});

test.each<[string, Contact, Record<string, object>, string, string]>([
  ['a wrong password', email('player'), {}, COLLISION, COLLISION],
  ['an excluded player', email('forever'), {}, EXCLUDED, EXCLUDED],
  [
    'a lost network',
    email('fresh'),
    { RegisterUnconfirmedByEmail: lostNetwork, RegisterUnconfirmedWithBothContacts: lostNetwork },
    GENERAL,
    UNSUCCESSFUL,
  ],
  [
    'an answer without tokens',
    email('fresh'),
    {
      RegisterUnconfirmedByEmail: { data: { registerUnconfirmedByEmail: noTokens } },
      RegisterUnconfirmedWithBothContacts: { data: { registerUnconfirmedWithBothContacts: noTokens } },
    },
    GENERAL,
    COLLISION,
  ],
])('without a code, %s stays on the form', async (_, contact, answers, single, both) => {
  sandbox.answer(answers);
  const registration = await startHook(useRegistration);
  await act(() => registration().handleRegUnconfirmedUser(as(contact, { password: 'Wrong1234' })));
  expect(registration().error).toBe(single);
  const player = { email: contact.source, phone: phone.source, password: 'Wrong1234' };
  await act(() => registration().handleRegUnconfirmedUserWithBothContacts(player));
  expect(registration()).toMatchObject({ error: both, codeStep: undefined });
  expect(isSignedIn()).toBe(false);
});

test.each([
  ['by its password', 'Demo1234', 'RegisterUserByPhone', false],
  ['by another code', '', 'RegisterUserByOtpWithPhone', true],
])(
  'an account whose making was not answered is found at the next press: %s',
  async (_, typed, operation, isAsked) => {
    const registration = await startHook(useRegistration);
    await act(() => registration().sendConfirmationCode(as(phone, { password: typed })));
    sandbox.setSituation(`lost:${operation}`);
    await refusalOf(registration, code);
    expect(isSignedIn()).toBe(false);
    sandbox.setSituation('');
    await refusalOf(registration, code);
    if (isAsked) await refusalOf(registration, code);
    expect(isSignedIn()).toBe(true);
  },
);

test('the code step closes when the contact already has an account, and stays for an exclusion', async () => {
  const registration = await startHook(useRegistration);
  const refuse = (key: string) =>
    sandbox.answer({ RegisterUserByPhone: { errors: [{ message: 'No', extensions: { key } }] } });
  await act(() => registration().sendConfirmationCode(as(phone)));
  refuse(EXCLUDED);
  expect(await refusalOf(registration, code)).toBeUndefined();
  expect(registration()).toMatchObject({ error: EXCLUDED, codeStep: phone });
  refuse('pam.errors.contact_in_history');
  expect(await refusalOf(registration, code)).toBeUndefined();
  expect(registration()).toMatchObject({ error: COLLISION, codeStep: undefined });
});
