import { createHash, type KeyObject, sign } from 'node:crypto';

/** The signature, as the application wants it: over the bundle's SHA-256, in hexadecimal digits. */
export const signatureOf = (bundle: Buffer, privateKey: KeyObject): string =>
  sign(null, createHash('sha256').update(bundle).digest(), privateKey).toString('hex');

/** The last 32 bytes of the key's standard form are the key itself. */
export const publicKeyOf = (publicKey: KeyObject): string =>
  publicKey.export({ type: 'spki', format: 'der' }).subarray(-32).toString('hex');
