import type { PaymentConfig } from '@/entities/payment-methods';

/** An amount as its field takes it: whole units, as a text; empty for what is no amount. */
export function toWholeUnits(amount: string | number | null | undefined): string {
  const units = Math.round(Number(amount));
  return units > 0 && Number.isSafeInteger(units) ? String(units) : '';
}

const wholePresets = (amounts: readonly (string | number | null)[] | null | undefined): string[] =>
  (amounts ?? []).map(toWholeUnits).filter(Boolean);

type MethodWithContent = {
  readonly content?: {
    readonly amountPreset?: readonly (number | null)[] | null;
    readonly additionalInfo?: string | null;
    readonly additionalInfoColor?: string | null;
  } | null;
};

/** The flow's configuration, overridden by that of the chosen method. */
export function getEffectivePresets(
  config: PaymentConfig,
  method: MethodWithContent | null | undefined,
): PaymentConfig {
  const { amountPreset, additionalInfo, additionalInfoColor } = method?.content ?? {};
  const ofMethod = wholePresets(amountPreset);
  return {
    ...config,
    amountPreset: ofMethod.length > 0 ? ofMethod : wholePresets(config.amountPreset),
    additionalInfo: additionalInfo || config.additionalInfo,
    additionalInfoColor: additionalInfoColor || config.additionalInfoColor,
  };
}

/** A method's name is "METHOD_SYSTEM". */
export function decodePaymentKey(name: string): { paymentMethod: string; paymentSystem?: string } {
  const [paymentMethod = '', paymentSystem] = name.split('_');
  return { paymentMethod, paymentSystem };
}
