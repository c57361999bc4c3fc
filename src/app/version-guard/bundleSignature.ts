import { hashes, verify } from '@noble/ed25519';
import { sha512 } from '@noble/hashes/sha2.js';
import { hexToBytes } from '@noble/hashes/utils.js';

// The phone's engine has no cryptography of its own.
hashes.sha512 = sha512;

/** Whether the holder of the key's other half signed the file with this hash. All three are hexadecimal texts. */
export function isSignedBundle(sha256: string, signature: string, publicKey: string): boolean {
  try {
    return verify(hexToBytes(signature.trim()), hexToBytes(sha256), hexToBytes(publicKey));
  } catch {
    // Texts of another length, or none at all: no signature.
    return false;
  }
}
