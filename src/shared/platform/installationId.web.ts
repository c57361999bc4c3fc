const KEY = 'mobile-installation';

/** The outside services have an id for each installation; in a browser they share this one. */
export function installationId(): string {
  const known = localStorage.getItem(KEY);
  if (known) return known;
  const id = crypto.randomUUID();
  localStorage.setItem(KEY, id);
  return id;
}
