import { hashes, verify } from '@noble/ed25519';
import { sha512 } from '@noble/hashes/sha2.js';
import { hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { type BundleIdentity, bundleStatement } from './bundleStatement';

// Hermes has no cryptography of its own.
hashes.sha512 = sha512;

/** Whether the holder of the key's other half signed this very bundle. Signature and key are hexadecimal texts. */
export function isSignedBundle(bundle: BundleIdentity, signature: string, publicKey: string): boolean {
  try {
    return verify(hexToBytes(signature.trim()), utf8ToBytes(bundleStatement(bundle)), hexToBytes(publicKey));
  } catch {
    // It throws for texts of another length.
    return false;
  }
}
