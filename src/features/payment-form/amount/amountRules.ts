import { t } from '@/shared/i18n';
import { type MethodLimits, readLimits } from './limits';

type Bounds = MethodLimits & {
  /** How much the player can withdraw; absent where that does not matter. */
  availableToWithdrawalAmount?: number;
};

/**
 * The rules of the amount, in the order in which they are checked. The name of the broken one decides what the line
 * below the field shows. A missing limit refuses nothing.
 */
export function amountRules({ availableToWithdrawalAmount, ...method }: Bounds) {
  const { min, max } = readLimits(method);
  return {
    required: t('withdrawalRequestScreen:errors.required'),
    validate: {
      insufficientFunds: (value: string) =>
        availableToWithdrawalAmount === undefined ||
        Number(value) <= availableToWithdrawalAmount ||
        t('withdrawalRequestScreen:errors.insufficientFunds'),
      minLimit: (value: string) =>
        min === undefined || Number(value) >= min || t('withdrawalRequestScreen:errors.amountMinLimit'),
      maxLimit: (value: string) =>
        max === undefined || Number(value) <= max || t('withdrawalRequestScreen:errors.amountMaxLimit'),
    },
  };
}
