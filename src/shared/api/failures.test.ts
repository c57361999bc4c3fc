import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { seam } from '@test/seam';
import { appErrorToGraphqlError } from './appErrorToGraphqlError';
import { SessionExpiredError } from './authErrors';
import { CommonGraphQLErrorKey, PamGraphQLErrorKey, WalletGraphQLErrorKey } from './errorKeys';
import { getGraphQLErrorKey, isRetryableApolloError, parseSelfExclusionDetailsFromError } from './failures';
import { beforeSend } from './reportFilter';

const graphqlErrors = (...extensions: Record<string, unknown>[]) =>
  new CombinedGraphQLErrors({ errors: extensions.map((one) => ({ message: 'No', extensions: one })) });
const http = (status: number) =>
  new ServerError('No', { response: new Response(null, { status }), bodyText: '' });
const noNetwork = new TypeError('Network request failed');
const internal = { code: 'INTERNAL_SERVER_ERROR' };

test.each([
  [[internal], true],
  [[internal, { code: 'OTHER' }], false],
  [[{}], true],
  [[{ key: 'pam.errors.user_blocked' }], false],
  [[], false],
])('GraphQL errors %j are retried: %s', (extensions, expected) => {
  expect(isRetryableApolloError(graphqlErrors(...extensions))).toBe(expected);
});

test.each([
  [http(429), true],
  [http(503), true],
  [http(404), false],
  [noNetwork, true],
  [Object.assign(new Error('Aborted'), { name: 'AbortError' }), false],
  [new SessionExpiredError(), false],
])('%s is retried: %s', (failure, expected) => {
  expect(isRetryableApolloError(failure)).toBe(expected);
});

test('the first error names the failure, a self-exclusion is found wherever it stands', () => {
  const { USER_SELF_EXCLUDED: key } = PamGraphQLErrorKey;
  const details = { permanent: true };

  expect(getGraphQLErrorKey(graphqlErrors({ key }, {}))).toBe(key);
  expect(getGraphQLErrorKey(graphqlErrors({}, { key, details }))).toBeUndefined();
  expect(parseSelfExclusionDetailsFromError(graphqlErrors({}, { key, details }))).toBe(details);
  expect(parseSelfExclusionDetailsFromError(graphqlErrors({ key, details: 'for ever' }))).toBeNull();
  expect(parseSelfExclusionDetailsFromError(noNetwork)).toBeNull();
});

test('an application error takes the form in which the server sends it', () => {
  const error = Object.assign(new Error('No'), {
    code: 'AUTH',
    key: 'pam.errors.user_blocked',
    stack: 'here',
  });
  expect(appErrorToGraphqlError(error, { path: ['auth'] }).toJSON()).toEqual({
    message: 'No',
    path: ['auth'],
    extensions: { code: 'AUTH', key: 'pam.errors.user_blocked', details: undefined },
  });
});

const expired = { key: CommonGraphQLErrorKey.ACCESS_TOKEN_EXPIRED };
const online = { isConnected: true, isInternetReachable: null };
const offline = { isConnected: true, isInternetReachable: false };

test.each([
  ['an expired session', new SessionExpiredError(), online, undefined, false],
  ['token errors only', graphqlErrors(expired, expired), online, undefined, false],
  [
    'a token error among others',
    graphqlErrors(expired, { key: WalletGraphQLErrorKey.NO_INPUT }),
    online,
    undefined,
    true,
  ],
  ['a lost request, offline', noNetwork, offline, undefined, false],
  ['a lost request, not known to be offline', noNetwork, online, undefined, true],
  ['a lost request that the chain has judged', noNetwork, offline, 'unknown', true],
  [
    'a query that nobody waits for',
    Object.assign(new Error(), { name: 'AbortError' }),
    online,
    undefined,
    false,
  ],
  ['any other error, offline', new Error('Network request failed'), offline, undefined, true],
])('error reports: %s', async (_, originalException, state, networkState, isSent) => {
  seam.setNetwork(state);
  const report = { extra: { networkState } };
  expect(await beforeSend(report, { originalException })).toBe(isSent ? report : null);
});
