import {
  type ContactFieldMode,
  type ContactMethod,
  detectMethod,
  formatPhoneForApi,
} from '@/shared/lib/contact';

/** Where a player is reached: an e-mail address as typed, or a phone number as the server takes it. */
export type Contact = { method: ContactMethod; source: string };

/** What a contact field of this mode holds. */
export function readContact(text: string, mode: ContactFieldMode): Contact {
  const method = detectMethod(text, mode);
  return { method, source: method === 'phone' ? formatPhoneForApi(text) : text };
}
