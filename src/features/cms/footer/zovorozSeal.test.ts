import { seam } from '@test/seam';
import { AppConfig } from '@/shared/config';
import { extractSealPayload, fetchZovorozSealData, isLicenceId } from './zovorozSeal';

const SCRIPT = `
  open('https://verification.authority.example/validate?domain=x&seal_id=0Cafe&stamp=5ea1');
  img.src = '/sealassets/5ea1-casino.test-0cafe-dG9r%3D?status=valid_1'`;
const HOUR = 3_600_000;

beforeEach(() => {
  jest.replaceProperty(AppConfig, 'APOLLO_URL', 'https://api.casino.test/graphql');
  jest.replaceProperty(AppConfig, 'ZOVOROZ_SEAL_ORIGIN', 'https://seal.example');
});

test('the seal is read from a script; without id and stamp there is none', () => {
  expect(extractSealPayload(SCRIPT)).toEqual({
    sealId: '0Cafe',
    stamp: '5ea1',
    verificationBase: 'https://verification.authority.example/validate',
    fileToken: 'dG9r%3D',
    imageStatus: 'valid_1',
  });
  expect(extractSealPayload('seal_id=&stamp=5ea1')).toBeUndefined();
});

test('a seal is fetched once a day for each licence, and a broken copy counts as none', async () => {
  const ask = jest.fn(async (_url: string) => new Response(SCRIPT));
  globalThis.fetch = ask as unknown as typeof fetch;
  seam.state.stored.set('ZOVOROZ_BADGE_CACHE_V1', 'null');
  const first = await fetchZovorozSealData('lic-1');
  expect(first).toEqual({
    imageUrl: 'https://lic-1.seal.example/sealassets/5ea1-casino.test-0Cafe-dG9r%3D?status=valid_1',
    verificationUrl:
      'https://verification.authority.example/validate?domain=casino.test&seal_id=0Cafe&stamp=5ea1',
  });

  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 23 * HOUR);
  expect(await fetchZovorozSealData('lic-1')).toEqual(first);
  expect(ask).toHaveBeenCalledTimes(1);
  await fetchZovorozSealData('lic-2');
  clock.mockReturnValue(now + 48 * HOUR);
  await fetchZovorozSealData('lic-2');
  expect(ask.mock.calls.map(([url]) => url)).toEqual([
    'https://lic-1.seal.example/anj-seal.js',
    'https://lic-2.seal.example/anj-seal.js',
    'https://lic-2.seal.example/anj-seal.js',
  ]);
});

test('an id that would lead to another server is ignored', () => {
  expect(['demo-1', 'evil.example/', 'a@b', '', null].map(isLicenceId)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
});
