import { seam } from '@test/seam';
import { tellFollowers } from '@/shared/session';
import { startRequestLog, useRequestLog } from './requestLog';

const send = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = send;
});

test('the log shows requests and their results, and none of the player’s data', async () => {
  const answer = {
    errors: [{ message: 'No such method', extensions: { key: 'payment.errors.closed' } }],
    data: {
      authWithOtp: { success: true, accessToken: 'SECRET-token' },
      getGameLaunch: { gameUrl: 'https://SECRET.example/seat' },
      launchPekaplayGame: 'https://SECRET.example/play',
      createKycForm: { formUrl: 'https://kyc.example/f/SECRET', verificationAttemptsLeft: 2 },
      createDepositAsync: { redirectUrl: 'https://pay.example/p/SECRET', transactionId: 'tx-7' },
      getBankAccounts: { bankAccounts: [{ accountNumber: 'SECRET', ifsc: 'SECRET', status: 'VERIFIED' }] },
      profile: { user: { id: 7, email: 'SECRET@demo.test', firstName: '', balance: { amount: 12.5 } } },
      fieldOfTomorrow: ['SECRET', 'SECRET'],
      filler: (1e200).toString().repeat(3_900),
      refreshToken: 'SECRET "cut off" '.repeat(50),
    },
  };
  globalThis.fetch = async () =>
    new Response(JSON.stringify(answer), {
      headers: { 'set-cookie': 'SECRET', 'x-new': 'SECRET', server: 'edge' },
    });
  startRequestLog();

  const response = await fetch('https://api.example/graphql?token=SECRET&lang=SECRET', {
    method: 'POST',
    headers: { Authorization: 'SECRET', 'X-Firebase-AppCheck': 'SECRET' },
    body: JSON.stringify({
      operationName: 'CreateWithdrawal',
      variables: {
        contact: { type: 'phone', value: 'SECRET' },
        input: {
          newPassword: 'SECRET"SECRET',
          code: 987654,
          amount: 5000,
          account: { holderName: 'SECRET' },
        },
      },
      query: 'mutation CreateWithdrawal { id }',
    }),
  });
  expect(await response.json()).toEqual(answer);
  await new Promise((resolve) => setTimeout(resolve, 20));

  const [logged] = useRequestLog.getState().requests;
  const answered = logged?.responseBody?.();
  expect(JSON.stringify([logged, answered])).not.toMatch(/SECRET|987654/);
  expect(logged).toMatchObject({
    url: 'https://api.example/graphql?token=•••&lang=•••',
    status: 200,
    responseHeaders: { server: 'edge' },
  });
  expect(JSON.parse(logged?.requestBody ?? '')).toEqual({
    operationName: 'CreateWithdrawal',
    variables: {
      contact: { type: 'phone', value: '•••' },
      input: { newPassword: '•••', code: '•••', amount: 5000, account: { holderName: '•••' } },
    },
    query: 'mutation CreateWithdrawal { id }',
  });
  for (const kept of [
    'No such method',
    'payment.errors.closed',
    'tx-7',
    'VERIFIED',
    '"amount":12.5',
    '"firstName":""',
  ])
    expect(answered).toContain(kept);
});

test('a log that was being shared when the application closed is deleted with the session', async () => {
  startRequestLog();
  await tellFollowers('onEnded');
  expect(seam.state.removedFiles).toContain('network-log.har');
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
