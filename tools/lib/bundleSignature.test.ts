import { createHash, generateKeyPairSync } from 'node:crypto';
import { isSignedBundle } from '@/app/version-guard/bundleSignature';
import type { BundleIdentity } from '@/app/version-guard/bundleStatement';
import { publicKeyOf, signatureOf } from './bundleSignature';

const owner = generateKeyPairSync('ed25519');
const stranger = generateKeyPairSync('ed25519');
const sha256 = (text: string) => createHash('sha256').update(text).digest('hex');

const build = { brand: 'orvane', platform: 'android', version: '1.2.3', build: 12 } as const;
const signed: BundleIdentity = { ...build, sha256: sha256('bundle') };
const signature = signatureOf(Buffer.from('bundle'), build, owner.privateKey);
const key = publicKeyOf(owner.publicKey);

test('a bundle signed with the right key is accepted; one with another key or a damaged signature is not', () => {
  expect(isSignedBundle(signed, `${signature}\n`, key)).toBe(true);
  expect(isSignedBundle(signed, signature, publicKeyOf(stranger.publicKey))).toBe(false);
  for (const damaged of ['', signature.slice(2), '<html>not found</html>']) {
    expect(isSignedBundle(signed, damaged, key)).toBe(false);
  }
});

test.each<[string, Partial<BundleIdentity>]>([
  ['another file', { sha256: sha256('other bundle') }],
  ['an old bundle offered as a newer one', { build: 13 }],
  ['the bundle of another version', { version: '1.2.4' }],
  ['the bundle of another platform', { platform: 'ios' }],
  ['the bundle of another brand', { brand: 'tamsic' }],
])('%s is refused', (_, change) => {
  expect(isSignedBundle({ ...signed, ...change }, signature, key)).toBe(false);
});
