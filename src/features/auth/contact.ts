import { detectMethod, formatPhoneForApi } from '@/shared/lib/contact';

export type ContactMethod = 'email' | 'phone';

/** What a contact field takes; "auto" is either. */
export type ContactMode = ContactMethod | 'auto';

/** Where a player is reached: an e-mail address as typed, or a phone number as the server takes it. */
export type Contact = { method: ContactMethod; source: string };

/** What a contact field of this mode holds. */
export function readContact(text: string, mode: ContactMode): Contact {
  const method = detectMethod(text, mode);
  return { method, source: method === 'phone' ? formatPhoneForApi(text) : text };
}
