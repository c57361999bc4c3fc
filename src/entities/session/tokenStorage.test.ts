import { seam } from '@test/seam';
import { secureStore } from '@/shared/platform/secureStore';
import { storage } from '@/shared/platform/storage';
import { readTokenPair, syncTokenPair } from './tokenStorage';

const pair = { accessToken: 'access', refreshToken: 'refresh' };
const other = { accessToken: 'access-2', refreshToken: 'refresh-2' };

const current = (value: unknown) => ({ AUTH_TOKENS_SERVICE: JSON.stringify(value) });
const legacy = (accessToken?: string, refreshToken?: string) => ({
  ...(accessToken && { '': accessToken }),
  ...(refreshToken && { REFRESH_TOKEN_SERVICE: refreshToken }),
});
const bothFlags = { authTokensLegacyMigrated: true, authTokensLegacyCleared: true };

const store = (entries: Record<string, string>) => {
  for (const [service, password] of Object.entries(entries)) {
    seam.state.secrets.set(service, { username: 'AUTH_TOKENS', password });
  }
};
const stored = () =>
  Object.fromEntries([...seam.state.secrets].map(([service, { password }]) => [service, password]));
const flags = () => Object.fromEntries(seam.state.stored);

describe('a start finds', () => {
  test.each<[string, Record<string, string>, Record<string, boolean>, typeof pair | undefined, object]>([
    ['nothing on a new device', {}, {}, undefined, {}],
    ['the pair', current(pair), bothFlags, pair, current(pair)],
    [
      'the pair, and clears older entries',
      { ...current(pair), ...legacy('a', 'b') },
      {},
      pair,
      current(pair),
    ],
    [
      'a pair in the older form, and keeps it in the present one',
      legacy('access', 'refresh'),
      {},
      pair,
      current(pair),
    ],
    ['half a pair in the older form', legacy(undefined, 'refresh'), {}, undefined, {}],
    ['an entry without a refresh token', current({ ...pair, refreshToken: '' }), {}, undefined, {}],
    ['an entry that is no JSON', { AUTH_TOKENS_SERVICE: '' }, {}, undefined, {}],
    ['what a sign-out could not remove', current(pair), { authTokensDiscarded: true }, undefined, {}],
  ])('%s', async (_, entries, before, expected, left) => {
    store(entries);
    for (const [key, value] of Object.entries(before)) seam.state.stored.set(key, value);

    await expect(readTokenPair()).resolves.toEqual(expected);
    expect(stored()).toEqual(left);
    expect(flags()).toEqual(bothFlags);
  });

  test('the tokens of a deleted installation, and ignores them', async () => {
    store(current(pair));
    jest.replaceProperty(storage, 'startedEmpty', true);
    await expect(readTokenPair()).resolves.toBeUndefined();
    await syncTokenPair(() => other);
    await expect(readTokenPair()).resolves.toEqual(other);
  });

  test('the older form again when the present one cannot be written', async () => {
    store(legacy('access', 'refresh'));
    jest.spyOn(secureStore, 'write').mockRejectedValue(new Error('full'));
    await expect(readTokenPair()).resolves.toEqual(pair);
    expect(stored()).toEqual(legacy('access', 'refresh'));
    expect(flags()).toEqual({});
  });
});

test('a write stores the tokens that are present when its turn comes', async () => {
  let present: typeof pair | undefined = pair;
  const writes = [syncTokenPair(() => present), syncTokenPair(() => present)];
  present = other;
  await Promise.all(writes);
  expect(stored()).toEqual(current(other));
});

test('tokens whose write waits behind a sign-out are not stored', async () => {
  let present: typeof pair | undefined = pair;
  const write = syncTokenPair(() => present);
  present = undefined;
  await Promise.all([write, syncTokenPair(() => present)]);
  expect(stored()).toEqual({});
});

test('a pair that cannot be removed at sign-out is not used by the next start', async () => {
  store(current(pair));
  const remove = jest.spyOn(secureStore, 'remove').mockRejectedValue(new Error('locked'));
  await expect(syncTokenPair(() => undefined)).rejects.toThrow('locked');
  await expect(readTokenPair()).resolves.toBeUndefined();
  expect(stored()).toEqual(current(pair));

  remove.mockRestore();
  await syncTokenPair(() => other);
  await expect(readTokenPair()).resolves.toEqual(other);
});

test.each([
  ['is incomplete', { ...pair, refreshToken: '' }, 'Refusing to store an incomplete token pair'],
  ['the store refuses', pair, 'full'],
])('tokens that %s are removed completely', async (_, refused, message) => {
  store(current(other));
  jest.spyOn(secureStore, 'write').mockRejectedValue(new Error('full'));
  await expect(syncTokenPair(() => refused)).rejects.toThrow(message);
  expect(stored()).toEqual({});
});
