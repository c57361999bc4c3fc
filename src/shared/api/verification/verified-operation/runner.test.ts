import { registerSession } from '@/shared/session';
import { createVerifiedOperationRunner, type OperationProof } from './runner';

const REQUIRED = {
  name: 'CombinedGraphQLErrors',
  errors: [{ extensions: { key: 'pam.errors.recaptcha_required' } }],
};
const BOTH = { recaptchaToken: 'captcha', context: { headers: { 'X-Firebase-AppCheck': 'device' } } };
const DEVICE_ONLY = { context: BOTH.context };
const CAPTCHA_ONLY = { recaptchaToken: 'captcha' };

beforeEach(() => jest.useFakeTimers());

/** A server that answers by hand: `sent` lists the proofs in order, each operation waits for its `answer`. */
function setUp(mode: 'off' | 'observe' | 'enabled', attestation?: string) {
  const sent: OperationProof[] = [];
  const answers: { resolve: (value: string) => void; reject: (error: unknown) => void }[] = [];
  const onAppCheckSkipRejected = jest.fn();
  const getAppCheckToken = jest.fn(async () => attestation);
  const run = createVerifiedOperationRunner(getAppCheckToken);
  const start = () =>
    run(
      (proof) => {
        sent.push(proof);
        return new Promise<string>((resolve, reject) => answers.push({ resolve, reject }));
      },
      {
        action: 'login_otp',
        executeRecaptcha: async () => 'captcha',
        resolveAppCheckMode: async () => mode,
        onAppCheckSkipRejected,
      },
    );
  return { start, sent, answers, onAppCheckSkipRejected, getAppCheckToken };
}

const settle = () => jest.advanceTimersByTimeAsync(0);

test.each([
  ['off', 'device', CAPTCHA_ONLY],
  ['observe', 'device', BOTH],
  ['observe', undefined, CAPTCHA_ONLY],
  ['enabled', 'device', DEVICE_ONLY],
  ['enabled', undefined, CAPTCHA_ONLY],
] as const)('mode "%s" with attestation %s sends %j', async (mode, attestation, proof) => {
  const { start, sent, getAppCheckToken } = setUp(mode, attestation);
  start();
  await settle();
  expect(sent).toEqual([proof]);
  expect(getAppCheckToken).toHaveBeenCalledTimes(mode === 'off' ? 0 : 1);
});

test('one operation at a time is sent without reCAPTCHA; the others wait for its result', async () => {
  const { start, sent, answers } = setUp('enabled', 'device');
  const first = start();
  start();
  await settle();
  expect(sent).toEqual([DEVICE_ONLY]);

  answers[0]?.resolve('done');
  await settle();
  await expect(first).resolves.toBe('done');
  expect(sent).toEqual([DEVICE_ONLY, DEVICE_ONLY]);
});

test('waiting for that result ends after three seconds, and both proofs are sent', async () => {
  const { start, sent } = setUp('enabled', 'device');
  start();
  start();
  await jest.advanceTimersByTimeAsync(2_999);
  expect(sent).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(sent).toEqual([DEVICE_ONLY, BOTH]);
});

test('when the server demands reCAPTCHA, all operations are sent with it for a minute', async () => {
  const { start, sent, answers, onAppCheckSkipRejected } = setUp('enabled', 'device');
  const first = start();
  start();
  await settle();
  answers[0]?.reject(REQUIRED);
  await settle();
  expect(sent).toEqual([DEVICE_ONLY, BOTH, BOTH]);
  expect(onAppCheckSkipRejected).toHaveBeenCalledTimes(1);
  answers[1]?.resolve('done');
  answers[2]?.resolve('done');
  await expect(first).resolves.toBe('done');

  await jest.advanceTimersByTimeAsync(59_000);
  start();
  await settle();
  await jest.advanceTimersByTimeAsync(1_000);
  start();
  await settle();
  expect(sent.slice(3)).toEqual([BOTH, DEVICE_ONLY]);
});

test('any other failure rejects the caller and lets the next operation try', async () => {
  const { start, sent, answers } = setUp('enabled', 'device');
  const first = start();
  await settle();
  answers[0]?.reject(new Error('code limit'));
  await expect(first).rejects.toThrow('code limit');
  start();
  await settle();
  expect(sent).toEqual([DEVICE_ONLY, DEVICE_ONLY]);
});

test('nothing is sent once another player has the phone', async () => {
  let epoch = 1;
  registerSession({ epoch: () => epoch } as Parameters<typeof registerSession>[0]);
  const { start, sent } = setUp('off');
  const request = start();
  epoch = 2;
  await expect(request).rejects.toThrow('Session expired');
  expect(sent).toEqual([]);
});
