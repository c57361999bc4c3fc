import { accessToken } from '@test/accessToken';
import { seam } from '@test/seam';
import { listenToAll } from '@test/told';
import { apolloClient } from '@/shared/api';
import { LoginDocument, LoginWithOtpDocument } from '@/shared/api/federated/generated/documents';
import { secureStore } from '@/shared/platform/secureStore';
import { useAuth } from '.';
import { performLogout } from './logout';

type Answer = { status?: number; data?: object; errors?: object[] } | Error;

const refusal = (extensions: object): Answer => ({ errors: [{ message: 'No', extensions }] });
const noNetwork = new TypeError('Network request failed');

/** Each way in which a request of the session can end badly. */
const endings: [string, Answer][] = [
  ['no network', noNetwork],
  ['a broken server', { status: 500, data: {} }],
  ['an internal error', refusal({ code: 'INTERNAL_SERVER_ERROR' })],
  ['an answer without tokens', { data: { refreshToken: null, auth: null, authWithOtp: null } }],
  ['a final refusal', refusal({ key: 'pam.errors.invalid_token' })],
  ['a revoked session', refusal({ key: 'common.errors.session_revoked' })],
];

test.each(endings)('no token, code or password is logged or reported after %s', async (_, answer) => {
  jest.useFakeTimers();
  const allTold = listenToAll();
  const serve = async () => {
    if (answer instanceof Error) throw answer;
    const { status = 200, ...body } = answer;
    return new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
  };
  globalThis.fetch = serve as unknown as typeof fetch;
  const secrets = { password: 'Secret-Word-1', code: '482913', refreshToken: 'refresh-secret' };
  const token = accessToken(100);
  const { password, code } = secrets;

  const signIns = [
    apolloClient.mutate({ mutation: LoginDocument, variables: { password, deviceId: 'device' } }),
    apolloClient.mutate({
      mutation: LoginWithOtpDocument,
      variables: { code, password, deviceId: 'device' },
    }),
  ];
  await Promise.all([Promise.allSettled(signIns), jest.advanceTimersByTimeAsync(10_000)]);

  seam.state.secrets.set('AUTH_TOKENS_SERVICE', { username: '', password: `{"accessToken":"${token}"` });
  await useAuth.getState().initialLoad();
  jest.spyOn(secureStore, 'write').mockRejectedValue(new Error('The secure store refused an entry'));
  await useAuth.getState().setTokenAfterAuth(token, secrets.refreshToken);
  // Four refreshes, so that their lasting failure is reported too.
  for (let round = 0; round < 4; round += 1) {
    await jest.advanceTimersByTimeAsync(61_000);
    useAuth.getState().setSessionId('stretch');
    const request = apolloClient.mutate({
      mutation: LoginDocument,
      variables: { password, deviceId: 'device' },
    });
    await Promise.all([request.catch(() => {}), jest.advanceTimersByTimeAsync(10_000)]);
  }
  await Promise.all([performLogout(), jest.advanceTimersByTimeAsync(30_000)]);

  const { reports } = seam.state;
  const told = allTold();
  expect(reports.length).toBeGreaterThan(1);
  for (const secret of [token, ...Object.values(secrets)]) expect(told).not.toContain(secret);
});
