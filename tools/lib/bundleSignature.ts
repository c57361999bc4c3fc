import { createHash, type KeyObject, sign } from 'node:crypto';
import { type BundleIdentity, bundleStatement } from '../../src/app/version-guard/bundleStatement';

/** The signature, as the application wants it, in hexadecimal digits. */
export function signatureOf(
  bundle: Buffer,
  build: Omit<BundleIdentity, 'sha256'>,
  privateKey: KeyObject,
): string {
  const sha256 = createHash('sha256').update(bundle).digest('hex');
  return sign(null, Buffer.from(bundleStatement({ ...build, sha256 })), privateKey).toString('hex');
}

/** The last 32 bytes of the exported key are the key itself. */
export const publicKeyOf = (publicKey: KeyObject): string =>
  publicKey.export({ type: 'spki', format: 'der' }).subarray(-32).toString('hex');
