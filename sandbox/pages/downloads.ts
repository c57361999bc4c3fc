import { createHash, createPrivateKey, createPublicKey } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { publicKeyOf, signatureOf } from '../../tools/lib/bundleSignature';
import type { Handler } from '../http';

/** This private key is public on purpose: no build for players trusts it. */
const ED25519_PRIVATE_KEY = Buffer.from('302e020100300506032b657004220420', 'hex');
const signingKey = createPrivateKey({
  key: Buffer.concat([ED25519_PRIVATE_KEY, createHash('sha256').update('sandbox').digest()]),
  format: 'der',
  type: 'pkcs8',
});
export const OTA_PUBLIC_KEY = publicKeyOf(createPublicKey(signingKey));

const PART = Buffer.alloc(100_000);
const PARTS = 20;
const bundle = Buffer.alloc(PART.length * PARTS);

/** The address of a script bundle names the build that it is for: `BRAND/PLATFORM/VERSION/BUILD.zip`. */
function signatureFor(address: string): string {
  const [brand = '', platform = '', version = '', build = ''] = new URL(address, 'http://localhost').pathname
    .split('/')
    .slice(-4);
  const identity = {
    brand,
    platform: platform as 'android' | 'ios',
    version,
    build: Number.parseInt(build, 10),
  };
  return signatureOf(bundle, identity, signingKey);
}

/** Packages and bundles: no real ones, but their size and pace let a progress bar move. */
export const downloads: Handler = async (request, response) => {
  const { url = '' } = request;
  if (/\.sig(\?|$)/.test(url)) return response.writeHead(200).end(signatureFor(url));
  response.writeHead(200, { 'content-length': PART.length * PARTS });
  for (let sent = 0; sent < PARTS; sent++) {
    response.write(PART);
    await wait(80);
  }
  response.end();
};
