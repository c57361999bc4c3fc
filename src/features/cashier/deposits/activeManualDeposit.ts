import { fetchFresh, getGraphQLErrorKey, PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import { t } from '@/shared/i18n';
import { errorReporting } from '@/shared/platform/errorReporting';
import { network } from '@/shared/platform/network';
import { showToastError } from '@/shared/ui';
import { CheckActiveManualDepositDocument } from '../api/deposits.federated';

/** Whether the casino still waits for another transfer of the player. Fails when the server does not say. */
export async function hasActiveManualDeposit(): Promise<boolean> {
  try {
    const answer = await fetchFresh(CheckActiveManualDepositDocument);
    const isFree = answer?.checkActiveManualDeposit?.success;
    if (typeof isFree !== 'boolean')
      throw new Error('The server does not say whether a manual deposit is open');
    return !isFree;
  } catch (failure) {
    if (getGraphQLErrorKey(failure) === PaymentGatewayGraphQLErrorKey.ACTIVE_MANUAL_DEPOSIT_EXISTS)
      return true;
    throw failure;
  }
}

/** Lets a player go on to the bank details, or tells him why not. Never fails. */
export async function guardFirstManualDepositStep(): Promise<boolean> {
  try {
    if (!(await hasActiveManualDeposit())) return true;
    showToastError(t('depositScreen:manualDeposit.errorMessage.pendingExists'));
  } catch (failure) {
    errorReporting.captureException(failure);
    showToastError(t((await network.isCutOff()) ? 'errors:offline' : 'errors:smthWentWrong'));
  }
  return false;
}
