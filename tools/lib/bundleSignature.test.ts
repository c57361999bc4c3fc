import { createHash, generateKeyPairSync } from 'node:crypto';
import { isSignedBundle } from '@/app/version-guard/bundleSignature';
import { publicKeyOf, signatureOf } from './bundleSignature';

const owner = generateKeyPairSync('ed25519');
const stranger = generateKeyPairSync('ed25519');
const sha256 = (text: string) => createHash('sha256').update(text).digest('hex');

test('only what the owner of the key signed is accepted', () => {
  const signature = signatureOf(Buffer.from('bundle'), owner.privateKey);
  const key = publicKeyOf(owner.publicKey);
  expect(isSignedBundle(sha256('bundle'), `${signature}\n`, key)).toBe(true);
  expect(isSignedBundle(sha256('other bundle'), signature, key)).toBe(false);
  expect(isSignedBundle(sha256('bundle'), signature, publicKeyOf(stranger.publicKey))).toBe(false);
  for (const damaged of ['', signature.slice(2), '<html>not found</html>']) {
    expect(isSignedBundle(sha256('bundle'), damaged, key)).toBe(false);
  }
});
