import { getGraphQLErrorKey, PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { getFailureText, OfflineError } from '@/shared/submission';
import { isTransferBusy } from './depositViews';
import type { TransferInput } from './transferMachine';
import { dispatchDeposit, useDeposits } from './useDeposits';

/** The whole reference. No character is removed, because each one counts. */
export const REFERENCE_NUMBER_REGEX = /^[A-Za-z0-9]{12,22}$/;

const INVALID_REFERENCE: readonly unknown[] = [
  PaymentGatewayGraphQLErrorKey.UNSUCCESSFUL_DEPOSIT,
  PaymentGatewayGraphQLErrorKey.INVALID_EXTERNAL_ID,
  PaymentGatewayGraphQLErrorKey.EXTERNAL_ID_ALREADY_USED,
];

/** Sends the reference of a transfer, and words why the casino does not take it. */
export function useManualDepositSubmit() {
  const { t } = useTranslation('depositScreen');
  const loading = useDeposits(isTransferBusy);
  const refusal = useDeposits(({ transfer }) => transfer?.refusal);
  const isUnsent = refusal instanceof OfflineError;
  const reason = INVALID_REFERENCE.includes(getGraphQLErrorKey(refusal))
    ? 'invalidUTR'
    : 'somethingWentWrong';
  return {
    submit: (input: TransferInput) => dispatchDeposit({ type: 'referencePressed', input }),
    loading,
    error: refusal && !isUnsent ? t(`manualDeposit.errorMessage.${reason}`) : undefined,
    /** A problem that has nothing to do with the reference. */
    problem: isUnsent ? getFailureText(refusal) : undefined,
    clearError: () => dispatchDeposit({ type: 'refusalRead' }),
  };
}
