/** Markets with payment rules of their own, by ISO code. */
export const PaymentsCountry = { Serbia: 'RS', India: 'IN', Australia: 'AU' } as const;

type IsoCode = string | null | undefined;

/** Markets whose bank accounts and cards are verified by the payment screens. */
export const isPaymentsCountry = (iso: IsoCode): boolean =>
  iso === PaymentsCountry.Serbia || iso === PaymentsCountry.India;

export const isAustraliaCountry = (iso: IsoCode): boolean => iso === PaymentsCountry.Australia;

export const isSerbiaCountry = (iso: IsoCode): boolean => iso === PaymentsCountry.Serbia;

/** Markets where payment forms take the player's personal data from the profile. */
export const isPersonalFieldsAutofillCountry = (iso: IsoCode): boolean =>
  isAustraliaCountry(iso) || isSerbiaCountry(iso);
