export type RegistrationAgreement = {
  id: string | number;
  /** HTML */
  text: string;
  enabled?: boolean;
  /** Without its tick nobody registers. */
  required?: boolean;
  /** How its box is ticked at first. */
  defaultState?: boolean;
};

const isAgreement = (item: unknown): item is RegistrationAgreement => {
  const { id, text } = (item ?? {}) as Record<string, unknown>;
  return (typeof id === 'string' || typeof id === 'number') && typeof text === 'string';
};

/**
 * The agreements of the market that a new player is shown; nothing when one of them cannot be read: nobody may register
 * without having seen what he agrees to.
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
