const KEY = 'mobile-installation';

/** The outside services number each installation; a browser's page gets one number for all of them. */
export function installationId(): string {
  const known = localStorage.getItem(KEY);
  if (known) return known;
  const id = crypto.randomUUID();
  localStorage.setItem(KEY, id);
  return id;
}
