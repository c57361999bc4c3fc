import { CombinedGraphQLErrors } from '@apollo/client';
import { seam } from '@test/seam';
import { act, renderHook } from '@testing-library/react-native';
import { tellFollowers } from '@/shared/session';
import { assertAccepted, RefusedError, useSubmission } from '.';

const graphqlError = (extensions: Record<string, unknown>, message = 'Closed today') =>
  new CombinedGraphQLErrors({ errors: [{ message, extensions }] });
const GENERAL = 'Something went wrong. Please, try again later';

test.each([
  ['a known key', graphqlError({ key: 'pam.errors.user_blocked' }), 'refused', /currently unavailable/],
  ["the form's own text", graphqlError({ key: 'wallet.errors.no_input' }), 'refused', 'Incorrect code'],
  ['a word for the player', graphqlError({ key: 'wallet.errors.new' }), 'refused', 'Closed today'],
  ['a plain no', new RefusedError('Not today'), 'refused', 'Not today'],
  [
    'a fault of the server',
    graphqlError({ code: 'INTERNAL_SERVER_ERROR' }, 'Internal server error'),
    'unknown',
    GENERAL,
  ],
  ['a word of a proxy', graphqlError({}, 'upstream request timeout'), 'unknown', GENERAL],
  ['an unfit request', graphqlError({ code: 'GRAPHQL_VALIDATION_FAILED' }), 'unknown', GENERAL],
  ['a lost connection', new TypeError('Network request failed'), 'unknown', GENERAL],
])('%s: %p is %s', async (_, failure, status, text) => {
  const { result } = renderHook(() =>
    useSubmission({ texts: { 'wallet.errors.no_input': 'errors:incorrectCode' } }),
  );
  await act(async () => void (await result.current.submit(() => Promise.reject(failure))));
  expect(result.current.problem).toMatchObject({ status, text: expect.stringMatching(text) });
  expect(result.current.isRefused).toBe(status === 'refused');
  act(() => result.current.clearProblem());
  expect(result.current.isRefused).toBe(false);
});

test('without a network nothing is sent, and the player is told so', async () => {
  const job = jest.fn(async () => {});
  const { result } = renderHook(() => useSubmission());
  const press = () => act(async () => void (await result.current.submit(job)));
  seam.setNetwork({ isConnected: false, isInternetReachable: false });
  await press();
  expect(job).not.toHaveBeenCalled();
  expect(result.current.problem).toMatchObject({
    status: 'unsent',
    text: expect.stringMatching(/nothing was sent/i),
  });
  seam.setNetwork({ isConnected: true, isInternetReachable: null });
  await press();
  expect(job).toHaveBeenCalledTimes(1);
  expect(result.current.problem).toBeUndefined();
});

test('a named job runs once, also from a form that is opened again; a late answer does not reach a closed form', async () => {
  const answers: (() => void)[] = [];
  const pay = jest.fn(() => new Promise<void>((resolve) => void answers.push(resolve)));
  const open = () => renderHook(() => useSubmission({ lock: 'pay' }));
  const first = open();
  let outcome: unknown = 'none yet';
  await act(async () => void first.result.current.submit(pay).then((value) => (outcome = value)));
  act(() => void first.result.current.submit(pay));
  first.unmount();

  const second = open();
  expect(second.result.current.isRunning).toBe(true);
  act(() => void second.result.current.submit(pay));
  expect(pay).toHaveBeenCalledTimes(1);

  await act(async () => answers[0]?.());
  expect(outcome).toBeUndefined();
  expect(second.result.current.isRunning).toBe(false);
  expect(second.result.current.problem).toBeUndefined();

  // The next player does not wait for the previous one's request.
  act(() => void second.result.current.submit(pay));
  await act(async () => tellFollowers('onEnded'));
  expect(second.result.current.isRunning).toBe(false);
});

test('only `false` is a refusal, and shows the server’s message', () => {
  for (const answer of [{ success: true }, { success: null }, {}, null, undefined]) assertAccepted(answer);
  const refuse = (answer: object) => () => assertAccepted({ success: false, ...answer });
  expect(refuse({ message: 'Closed', error: { message: 'down' } })).toThrow(new RefusedError('Closed'));
  expect(refuse({ error: { message: 'down' } })).toThrow(new RefusedError('down'));
});
