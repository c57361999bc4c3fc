const EMAIL =
  /^[A-Za-z0-9](?:[A-Za-z0-9._+-]*[A-Za-z0-9])?@(?:[A-Za-z0-9](?:[A-Za-z0-9-]*[A-Za-z0-9])?\.)+[A-Za-z]{2,}$/;

/** Undefined for a valid or empty address, else the message. */
export function validateEmail(email: string, message?: string): string | undefined {
  if (!email || (EMAIL.test(email) && !email.includes('..'))) return undefined;
  return message || 'Некорректный формат email адреса';
}
