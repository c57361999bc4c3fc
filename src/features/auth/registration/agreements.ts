export type RegistrationAgreement = {
  id: string | number;
  /** HTML */
  text: string;
  enabled?: boolean;
  /** Must be ticked to register. */
  required?: boolean;
  /** How its box is ticked at first. */
  defaultState?: boolean;
};

const isAgreement = (item: unknown): item is RegistrationAgreement => {
  const { id, text } = (item ?? {}) as Record<string, unknown>;
  return (typeof id === 'string' || typeof id === 'number') && typeof text === 'string';
};

/**
 * The agreements that a new player is shown; undefined when one of them cannot be read, because nobody may register
 * without having seen them all.
 */
export function readAgreements(json: string | null | undefined): RegistrationAgreement[] | undefined {
  if (!json) return [];
  try {
    const enabled = JSON.parse(json).filter(
      (item: unknown) => (item as RegistrationAgreement)?.enabled === true,
    );
    return enabled.every(isAgreement) ? enabled : undefined;
  } catch {
    return undefined;
  }
}
