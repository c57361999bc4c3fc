/** @jest-environment node */
import { mkdtempSync } from 'node:fs';
import { get, type IncomingMessage, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type DocumentNode, Kind, print, visit } from 'graphql';
import * as contentDocuments from '../src/shared/api/content/generated/documents';
import * as federatedDocuments from '../src/shared/api/federated/generated/documents';
import { createSandbox } from './server';
import { readSituations } from './situations';

let sandbox: Server;
beforeAll((done) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  sandbox = createSandbox().listen(0, done);
});
afterAll((done) => {
  sandbox.close(done);
});

type Answer = {
  data?: Record<string, unknown> | null;
  errors?: { message: string; extensions: { key?: string } }[];
};

/** Node does not resolve the names of the endpoints, so they go into the Host header. */
function ask(path: string, body?: unknown, { host = 'localhost', token = '' } = {}): Promise<never> {
  const { port } = sandbox.address() as AddressInfo;
  return new Promise((resolve, reject) => {
    const headers = {
      host,
      'content-type': 'application/json',
      ...(token && { authorization: `Bearer ${token}` }),
    };
    const sent = request({ port, path, method: 'POST', headers }, (response) => {
      let text = '';
      response.on('data', (part) => {
        text += part;
      });
      response.on('end', () => resolve(JSON.parse(text) as never));
    });
    sent.on('error', reject).end(JSON.stringify(body ?? {}));
  });
}

function open(path: string): Promise<{ path: string; status?: number; location?: string }> {
  const { port } = sandbox.address() as AddressInfo;
  return new Promise((resolve, reject) => {
    const take = ({ statusCode, headers }: IncomingMessage) =>
      resolve({ path, status: statusCode, location: headers.location });
    get({ port, path }, (response) => take(response.resume())).on('error', reject);
  });
}

const deviceId = 'device';
const email = 'player@demo.test';
const password = 'Demo1234';
const newEmail = 'somebody@demo.test';
const newPhone = '919000000001';
const code = '1234';
const contact = (type: 'email' | 'phone', value: string) => ({ contact: { type, value } });
const launch = { currency: 'INR', lang: 'eng', device: 'MOBILE', gameCode: 'moonlit-fox', mode: false };

/** Variables as the application sends them. `first` is an operation that has to come before. */
const REQUESTS: Record<string, { variables: object; first?: string; player?: string }> = {
  ApplyBonus: { variables: { bonusId: 503, userBonusId: 9002 } },
  AuthWithOtp: { variables: { email, code, deviceId }, first: 'RequestLoginOtp' },
  BannersById: { variables: { ids: ['banner-welcome', 'banner-live'] } },
  CancelBonusByPlayer: { variables: { bonusId: 505, userBonusId: 9001 } },
  cancelWithdrawal: { variables: { withdrawalId: 88001 } },
  CardsById: { variables: { ids: ['card-week'] } },
  CategoriesById: { variables: { ids: ['101', '104'] } },
  ChangePassword: { variables: { currentPassword: password, newPassword: 'Another123' } },
  CmsCustomPage: { variables: { route: '/vip' } },
  CmsPage: { variables: { route: '/games' } },
  CompleteBankAccountVerification: { variables: { verificationId: 'account:32' } },
  CompleteBankCardVerification: { variables: { verificationId: 'card:41' } },
  CompleteEmailConfirmation: { variables: { email: newEmail, code }, first: 'RequestContactOtp' },
  CompleteEmailVerification: { variables: { token: 'demo' }, player: 'new@demo.test' },
  CompletePhoneConfirmation: { variables: { phone: newPhone, code }, first: 'RequestContactOtp (phone)' },
  CompleteResetPasswordCode: { variables: { email, phone: '', code, password }, first: 'ResetPasswordCode' },
  ConnectAppsflyer: {
    variables: { input: { deviceId, appsflyerId: 'a', os: 'ANDROID', appId: 'app-Android' } },
  },
  ConnectFirebase: { variables: { input: { deviceId, appInstanceId: 'f', os: 'ANDROID' } } },
  CreateBankAccount: { variables: { accountNumber: '123456789012', ifsc: 'DEMO0000001', holderName: 'A B' } },
  CreateDeposit: {
    variables: {
      amount: 100_000,
      currency: 'INR',
      paymentMethod: 'byHand_direpay',
      externalId: '123456789012',
    },
  },
  CreateDepositAsync: { variables: { input: { amount: 100_000, currency: 'INR', paymentMethodId: 'x' } } },
  createWithdrawal: {
    variables: {
      input: { amount: 100_000, currency: 'INR', paymentMethodId: 'x', paymentMethod: 'bank_direpay' },
    },
  },
  EndSession: { variables: { input: { sessionId: 's', sessionEnd: 1_798_773_000_000 } } },
  GetCasinoBets: { variables: { input: { page: 1, pageSize: 20, onlyWin: true } } },
  GetDepositTransaction: { variables: { input: { id: '700001' } }, first: 'CreateDepositAsync' },
  GetExchangeGame: { variables: { gameIds: [978_148_859] } },
  getGameLaunch: { variables: { input: launch } },
  GetGamesByCategory: { variables: { slug: 'jackpots', limit: 10, page: 2 } },
  GetGamesByGameIds: { variables: { gameIds: [10_001, 10_050] } },
  GetGuestSportsbookUrl: { variables: { language: 'en' } },
  GetPaymentGuide: { variables: { id: 'guide-card' } },
  GetSportsbookSession: { variables: { language: 'en', currency: 'INR' } },
  getUserBonus: { variables: { bonusId: 505, userBonusId: 9001 } },
  getUserFinancialTransactions: {
    variables: { input: { page: 1, pageSize: 10, transactionType: 'WITHDRAWAL' } },
  },
  GetWithdrawals: { variables: { input: { page: 1, pageSize: 10, statuses: ['COMPLETED'] } } },
  launchAlaroGame: { variables: { input: launch } },
  launchPekaplayGame: { variables: { gameId: 'moonward', currency: 'INR', language: 'en' } },
  LinkDeviceToUser: { variables: { input: { deviceId, userId: 700_001, fcmToken: 't' } } },
  Login: { variables: { email, password, deviceId } },
  LoginWithOtp: { variables: { email, code, deviceId }, first: 'RequestLoginOtp' },
  Logout: { variables: { deviceId } },
  MarkWheelSpinResultShown: { variables: { spinId: 's' } },
  MobileSectionTabs: { variables: { ids: [1, 2] } },
  QabsById: { variables: { ids: ['action-live'] } },
  RefreshToken: { variables: { deviceId, refreshToken: '' } },
  RegisterDevice: {
    variables: {
      input: {
        deviceId,
        os: 'android',
        runtime: 'hermes',
        appName: 'mobile',
        appVersion: '1.0.0',
        environment: 'en',
      },
    },
  },
  RegisterDeviceWithPushToken: { variables: { input: { deviceId, fcmToken: 't', deviceInfo: '{}' } } },
  RegisterUnconfirmedByEmail: { variables: { email: newEmail, password, deviceId } },
  RegisterUnconfirmedByPhone: { variables: { phone: newPhone, password, deviceId } },
  RegisterUnconfirmedWithBothContacts: {
    variables: { email: newEmail, phone: newPhone, password, deviceId },
  },
  RegisterUserByEmail: {
    variables: { email: newEmail, code, password, deviceId },
    first: 'RequestRegistrationOtp',
  },
  RegisterUserByOtpWithEmail: {
    variables: { email: newEmail, code, deviceId },
    first: 'RequestRegistrationOtp',
  },
  RegisterUserByOtpWithPhone: {
    variables: { phone: newPhone, code, deviceId },
    first: 'RequestRegistrationOtp (phone)',
  },
  RegisterUserByPhone: {
    variables: { phone: newPhone, code, password, deviceId },
    first: 'RequestRegistrationOtp (phone)',
  },
  RequestContactOtp: { variables: contact('email', newEmail) },
  'RequestContactOtp (phone)': { variables: contact('phone', newPhone) },
  RequestLoginOtp: { variables: contact('email', email) },
  RequestRegistrationOtp: { variables: contact('email', newEmail) },
  'RequestRegistrationOtp (phone)': { variables: contact('phone', newPhone) },
  ResetPasswordCode: { variables: { email, phone: '' } },
  SelfExclusion: { variables: { input: { period: 'hour24', reason: 'break' } } },
  SendResponsibleGamingRequest: { variables: { datePeriod: 'month', emailTo: email } },
  SetUserPassword: { variables: { password }, player: 'codes@demo.test' },
  SpinWheel: { variables: { campaignId: 'wheel-of-the-day', idempotencyKey: 'k' } },
  ToggleFavorite: { variables: { gameId: 10_001 } },
  UpdatePersonalInformation: { variables: { input: { city: 'Pune', birthdate: '17.04.1991' } } },
  UpdateUserName: { variables: { userName: 'SomebodyElse' } },
  UpdateUserNotificationSettings: { variables: { input: { allDisabled: true } } },
  VerifyBankAccount: { variables: { bankAccountId: 32 } },
  VerifyBankCard: { variables: { bankCardId: 41 } },
  VerifyPassword: { variables: { password } },
  WinnersTable: { variables: { mode: 'BEST_ODDS', limit: 10 } },
};

const documents = new Map(
  [...Object.values(federatedDocuments), ...Object.values(contentDocuments)].flatMap(
    (document: DocumentNode | object) => {
      const operation = 'definitions' in document ? document.definitions[0] : undefined;
      return operation?.kind === Kind.OPERATION_DEFINITION
        ? [[operation.name?.value ?? '', document as DocumentNode]]
        : [];
    },
  ),
);

type Session = { accessToken: string; refreshToken: string };
const signIn = (client: string, player = email): Promise<Session> =>
  ask(`/session?client=${client}&player=${player}`);

async function run(name: string, client: string, session: Session): Promise<Answer> {
  const { variables = {}, first } = REQUESTS[name] ?? {};
  if (first) await run(first, client, session);
  const document = documents.get(name.replace(' (phone)', ''));
  if (!document) throw new Error(`No operation ${name}`);
  const isFederated = print(document).includes('@federated');
  return ask(
    `/graphql?client=${client}`,
    {
      query: print(visit(document, { Directive: () => null })),
      variables: name === 'RefreshToken' ? { deviceId, refreshToken: session.refreshToken } : variables,
    },
    { host: isFederated ? 'api-v2.localhost' : 'api.localhost', token: session.accessToken },
  );
}

/** Places of an answer where a screen would have nothing to show: root fields without a value and empty lists. */
function gaps(value: unknown, path: string, depth = 0): string[] {
  if (value === null) return depth <= 1 ? [path] : [];
  if (typeof value !== 'object') return [];
  if (Array.isArray(value) && value.length === 0) return [path];
  return Object.entries(value as object).flatMap(([key, member]) =>
    gaps(member, Array.isArray(value) ? path : `${path}.${key}`, depth + 1),
  );
}

const GAPS_BY_RIGHT =
  /appUpdates|otaUpdates|wheelPendingSpinResult|wheelSpins|blacklist|content$|labels$|Levels$|games$|Ids$|simpleFields|cards$|customTags$|eligiblePaymentMethods/;

const pictures = new Set<string>();

test.each([...documents.keys()])('%s is answered', async (name) => {
  const answer = await run(name, name, await signIn(name, REQUESTS[name]?.player));
  for (const [path] of JSON.stringify(answer).matchAll(/\/pictures\/[^"?\\]+/g)) pictures.add(path);
  expect(answer.errors).toBeUndefined();
  const missing = gaps(answer.data, name).filter((path) => !GAPS_BY_RIGHT.test(path));
  expect([...new Set(missing)]).toEqual([]);
});

test('every picture that an answer names can be drawn', async () => {
  const missing: string[] = [];
  for (const path of pictures) if ((await open(`${path}?w=16`)).status !== 200) missing.push(path);
  expect(pictures.size).toBeGreaterThan(100);
  expect(missing).toEqual([]);
});

describe('a session', () => {
  const profile = async (client: string, token: string, query = '') => {
    const path = `/graphql?client=${client}${query}`;
    const answer: Answer = await ask(
      path,
      { query: '{ profile { user { email } } }' },
      { host: 'api-v2.localhost', token },
    );
    return answer.errors?.[0]?.extensions.key ?? answer.data?.profile;
  };
  const refresh = async (client: string, { accessToken, refreshToken }: Session) => {
    const query = `mutation { refreshToken(deviceId: "d", refreshToken: "${refreshToken}") { accessToken refreshToken } }`;
    const answer: Answer = await ask(
      `/graphql?client=${client}`,
      { query },
      { host: 'api-v2.localhost', token: accessToken },
    );
    return (answer.data?.refreshToken ?? answer.errors?.[0]?.extensions.key) as Session;
  };

  test('trades each refresh token once', async () => {
    const first = await signIn('rotation');
    const second = await refresh('rotation', first);
    expect(await profile('rotation', second.accessToken)).toEqual({ user: { email } });
    expect(await refresh('rotation', first)).toBe('pam.errors.invalid_token');
    expect(await refresh('rotation', second)).toHaveProperty('accessToken');
  });

  test('ends with the logout, and only that one', async () => {
    const [one, other] = [await signIn('logout'), await signIn('logout')];
    const query = 'mutation { logout(deviceId: "d") { success } }';
    await ask('/graphql?client=logout', { query }, { host: 'api-v2.localhost', token: one.accessToken });
    expect(await profile('logout', one.accessToken)).toBe('common.errors.session_revoked');
    expect(await profile('logout', other.accessToken)).toEqual({ user: { email } });
  });

  test('can be asked to expire, in one client without touching another', async () => {
    const session = await signIn('expiry');
    await ask('/situations?client=expiry&set=expired-token');
    expect(await profile('expiry', session.accessToken)).toBe('common.errors.access_token_expired');
    const { accessToken } = await refresh('expiry', session);
    expect(await profile('expiry', accessToken)).toEqual({ user: { email } });
    expect(await profile('neighbour', (await signIn('neighbour')).accessToken)).toEqual({ user: { email } });
  });
});

test('a confirmed deposit arrives once, a failed one never', async () => {
  const { accessToken: token } = await signIn('deposit');
  const api = async (query: string): Promise<Answer> =>
    ask('/graphql?client=deposit', { query }, { host: 'api-v2.localhost', token });
  const balance = async () => JSON.stringify((await api('{ profile { user { balance { amount } } } }')).data);
  const pay = async () => {
    const input = '{ amount: 50000, currency: "INR", paymentMethodId: "card" }';
    const answer = await api(`mutation { createDepositAsync(input: ${input}) { transactionId } }`);
    const id = JSON.stringify(answer.data).match(/\d+/)?.[0];
    return open(`/pay/done?client=deposit&id=${id}`);
  };

  expect(await balance()).toContain('24850');
  const { path, location } = await pay();
  expect(location).toMatch(/\/deposit_success$/);
  await open(path);
  expect(await balance()).toContain('25350');

  await ask('/situations?client=deposit&set=deposit-fails');
  expect((await pay()).location).toMatch(/\/deposit_fail$/);
  expect(await balance()).toContain('25350');
});

test('an editor changes the home while the application runs', async () => {
  const query = 'query CmsPage { cmsPage(route: "/", device: "mobile") { sections { type bannerIds } } }';
  const sections = async () =>
    ((await ask('/graphql?client=editor', { query }, { host: 'api-v2.localhost' })) as Answer).data?.cmsPage;
  await ask('/home?client=editor', [{ type: 'banners', bannerIds: ['banner-vip'] }, { type: 'ticker' }]);
  expect(await sections()).toEqual({
    sections: [
      { type: 'banners', bannerIds: ['banner-vip'] },
      { type: 'ticker', bannerIds: [] },
    ],
  });
  await ask('/home?client=editor');
  expect(JSON.stringify(await sections())).toContain('mini-bonuses');
});

describe('one operation alone', () => {
  const change = 'mutation ToggleFavorite { toggleFavoritesv2(gameId: 1) { success } }';
  const read = 'query Favorites { getFavoritesv2 { favorites } }';

  test.each([
    ['offline:ToggleFavorite', 'socket hang up', 0],
    ['lost:ToggleFavorite', 'socket hang up', 1],
    ['broken:ToggleFavorite', 'upstream request timeout', 1],
    ['broken:ToggleFavorite=0.1', 'upstream request timeout', 0],
    ['fails:ToggleFavorite', 'INTERNAL_SERVER_ERROR', 0],
    ['refused:ToggleFavorite=pam.errors.blocked', 'pam.errors.blocked', 0],
    ['gap:ToggleFavorite=success', 'INTERNAL_SERVER_ERROR', 1],
  ])('%s', async (situation, outcome, added) => {
    const client = situation.replace(/\W/g, '-');
    const { accessToken: token } = await signIn(client);
    const api = async (query: string): Promise<Answer> =>
      ask(`/graphql?client=${client}`, { query }, { host: 'api-v2.localhost', token });
    const count = async () => JSON.stringify((await api(read)).data).match(/\d+/g)?.length ?? 0;

    const before = await count();
    await ask(`/situations?client=${client}&set=${situation}`);
    const answer = await api(change).then(
      ({ errors }) => errors,
      ({ message }: Error) => message,
    );
    expect(JSON.stringify(answer)).toContain(outcome);
    expect((await count()) - before).toBe(added);
    if (!situation.includes('=0.')) return;
    await new Promise((resolve) => setTimeout(resolve, 150));
    expect((await count()) - before).toBe(1);
  });

  test('a late answer is carried out at once', async () => {
    const { accessToken: token } = await signIn('late');
    const api = async (query: string): Promise<Answer> =>
      ask('/graphql?client=late', { query }, { host: 'api-v2.localhost', token });
    const before = await api(read);
    await ask('/situations?client=late&set=late:ToggleFavorite=0.2');
    const answer = api(change);
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(await api(read)).not.toEqual(before);
    expect(await answer).toEqual({ data: { toggleFavoritesv2: { success: true } } });
  });

  test.each([
    ['provider', [0, 1, 2]],
    ['providerList.provider', [0, 1, 2]],
    ['providerList.1.provider', [1]],
    ['1.provider', [1]],
    ['providerWidget.provider', []],
  ])('a gap at %s', async (path, places) => {
    const query = 'query ProviderRanking { providerRankingv2 { providerList { provider } } }';
    await ask(`/situations?client=gap&set=gap:ProviderRanking=${path}`);
    const answer = (await ask('/graphql?client=gap', { query }, { host: 'api-v2.localhost' })) as Answer;
    const errors = answer.errors as { path: unknown[] }[] | undefined;
    const gaps = errors?.map(({ path: [, , place] }) => place) ?? [];
    expect(gaps.slice(0, 3)).toEqual(places);
  });

  test('an unknown name is an error, and answers can overtake each other', async () => {
    for (const name of ['fails:Nothing', 'breaks:Favorites', 'refused:Favorites', 'slow:Favorites=key']) {
      expect(() => readSituations(name)).toThrow();
    }
    await ask('/situations?client=order&set=reversed');
    const order: number[] = [];
    const askFor = (place: number) =>
      ask('/graphql?client=order', { query: '{ __typename }' }).then(() => order.push(place));
    const first = askFor(1);
    await new Promise((resolve) => setTimeout(resolve, 100));
    await Promise.all([first, askFor(2)]);
    expect(order).toEqual([2, 1]);
  });
});

test('what players did, each payment included, survives a restart', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'sandbox-')), 'worlds');
  const restart = async () => {
    await new Promise((closed) => sandbox.close(closed));
    await new Promise<void>((listens) => {
      sandbox = createSandbox(file).listen(0, listens);
    });
  };
  const ledger = (): Promise<object[]> => ask('/ledger?client=kept');
  await restart();
  const { accessToken: token } = await signIn('kept');
  const api = async (query: string): Promise<Answer> =>
    ask('/graphql?client=kept', { query }, { host: 'api-v2.localhost', token });
  const input =
    '{ amount: 50050, currency: "INR", paymentMethodId: "bank", paymentMethod: "bank", account: { ifsc: "A1" } }';
  await api(`mutation { createWithdrawal(input: ${input}) { success } }`);
  const before = await ledger();
  expect(before).toMatchObject([
    { flow: 'withdrawal', amount: 50050, account: { ifsc: 'A1' }, player: email, status: 'PENDING' },
  ]);

  await restart();
  expect(await ledger()).toEqual(before);
  // The history, the ledger and the session are still the same player's.
  const [{ id }] = before as [{ id: string }];
  await api(`mutation { cancelWithdrawal(withdrawalId: ${id}) { success } }`);
  expect(await ledger()).toMatchObject([{ id, status: 'CANCELLED_BY_USER' }]);
});

test('the casino of real size has its games, categories and providers, each under a name of its own', async () => {
  const query = `{
    gamesv2(input: { limit: 3000 }) { total items { slug gameId } }
    providerRankingv2 { providerList { id } }
    categoryPlacementv2 { categoryPlacement { lobbyCategories { slug } } }
  }`;
  const { data }: Answer = await ask(
    '/graphql?client=large&situation=large',
    { query },
    { host: 'api-v2.localhost' },
  );
  const names = (pattern: RegExp) => new Set(JSON.stringify(data).match(pattern)).size;
  expect(data).toMatchObject({ gamesv2: { total: 3000 } });
  expect([names(/"slug":"[^"]+","gameId"/g), names(/"gameId":\d+/g)]).toEqual([3000, 3000]);
  expect([names(/"id":"[^"]+"/g), names(/"slug":"[^"]+"}/g)]).toEqual([80, 60]);
});
