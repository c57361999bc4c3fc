export type ContactMethod = 'email' | 'phone';

/** Where a player is reached: an e-mail address as typed, or a phone number as the server takes it. */
export type Contact = { method: ContactMethod; source: string };
