/** One bank of a payment system's directory; `value` travels to the payment system exactly as it stands here. */
export type BankOption = { readonly value: string; readonly label: string };

/** What a payment form tells the payment system about the player and the account. */
export type Account = Record<string, string>;

/** What the casino has set up for the form of one flow; a chosen method may replace presets and notice. */
export type PaymentConfig = {
  /** Amounts in whole units of the currency, as texts. */
  readonly amountPreset: readonly string[];
  /** Empty when there is none, like the texts below. */
  readonly defaultAmount: string;
  readonly additionalInfo: string;
  readonly additionalInfoColor?: string | null;
  readonly termsAndConditions: string;
};

/** The rules of a form field, each answering with the message to show. */
export type FieldRules = {
  readonly required?: string;
  readonly validate?: (value: string | undefined) => true | string;
};
