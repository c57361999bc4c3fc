import { startRequestLog, useRequestLog } from './requestLog';

const SECRETS = [
  'Bearer-access',
  'attestation-token',
  'session-cookie',
  'Demo1234',
  'New"Demo',
  '1234',
  'refresh-me',
  'captcha-token',
  '4111111111111111',
  'launch-token',
  'game-seat',
  'answered-cookie',
  'fresh-access',
  'cut-off-token',
];

const send = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = send;
});

test('what the log keeps of a request and its answer holds no secret', async () => {
  const answer = {
    data: {
      authWithOtp: { success: true, accessToken: 'fresh-access' },
      launchGame: { url: 'https://games.example/play?id=7&sessionToken=launch-token&lang=en' },
      getGameLaunch: { gameUrl: 'https://games.example/game-seat' },
      filler: 'x'.repeat(19_700),
      refreshToken: 'cut-off-token'.repeat(50),
    },
  };
  globalThis.fetch = async () =>
    new Response(JSON.stringify(answer), { headers: { 'set-cookie': 'answered-cookie', server: 'edge' } });
  startRequestLog();

  const response = await fetch('https://api.example/graphql', {
    method: 'POST',
    headers: {
      Authorization: 'Bearer-access',
      'X-Firebase-AppCheck': 'attestation-token',
      Cookie: 'session-cookie',
    },
    body: JSON.stringify({
      operationName: 'AuthWithOtp',
      variables: {
        email: 'player@demo.test',
        password: 'Demo1234',
        input: { newPassword: 'New"Demo', code: 1234, refreshToken: 'refresh-me' },
        recaptchaToken: 'captcha-token',
        account: { bankCard: '4111111111111111' },
      },
    }),
  });
  expect(await response.json()).toEqual(answer);
  await new Promise((resolve) => setTimeout(resolve, 20));

  const [logged] = useRequestLog.getState().requests;
  expect(logged).toMatchObject({ method: 'POST', status: 200, responseHeaders: { server: 'edge' } });
  expect(logged?.requestBody).toContain('player@demo.test');
  expect(logged?.responseBody).toContain('"success":true');
  const kept = JSON.stringify(logged);
  expect(SECRETS.filter((secret) => kept.includes(secret))).toEqual([]);
});

test('a request without an answer is kept with its reason, and fails as before', async () => {
  const failure = new TypeError('Network request failed');
  globalThis.fetch = async () => Promise.reject(failure);
  startRequestLog();
  await expect(fetch('https://api.example/graphql')).rejects.toBe(failure);
  expect(useRequestLog.getState().requests[0]).toMatchObject({
    method: 'GET',
    failure: 'TypeError: Network request failed',
  });
});
