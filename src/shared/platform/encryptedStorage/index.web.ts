import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { attempt } from '../storage/attempt';
import type { EncryptedStorage } from './types';

export const encryptedStorage: EncryptedStorage = {
  open(name, key) {
    const prefix = `mobile-encrypted:${name}:`;
    const cipher = managedNonce(gcm)(utf8ToBytes(key));
    return {
      getString(entry) {
        const text = localStorage.getItem(prefix + entry);
        if (text === null) return undefined;
        try {
          return bytesToUtf8(cipher.decrypt(hexToBytes(text)));
        } catch {
          return undefined;
        }
      },
      set: (entry, value) =>
        attempt(() => localStorage.setItem(prefix + entry, bytesToHex(cipher.encrypt(utf8ToBytes(value))))),
      remove: (entry) => localStorage.removeItem(prefix + entry),
      getAllKeys: () =>
        Object.keys(localStorage).flatMap((entry) =>
          entry.startsWith(prefix) ? [entry.slice(prefix.length)] : [],
        ),
    };
  },
};
