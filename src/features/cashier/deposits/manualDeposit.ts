import { apolloClient, fetchFresh, getGraphQLErrorKey, PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import { t } from '@/shared/i18n';
import { askUntilSettled } from '@/shared/lib/askUntilSettled';
import { errorReporting } from '@/shared/platform/errorReporting';
import { network } from '@/shared/platform/network';
import { isRefusal, OfflineError } from '@/shared/submission';
import { showToastError } from '@/shared/ui';
import { CheckActiveManualDepositDocument, CreateDepositDocument } from '../api/deposits.federated';
import type { TransferEffect, TransferEvent, TransferInput } from './transferMachine';

/** Whether the casino still waits for a transfer of the player. Fails when the server does not say. */
async function hasActiveManualDeposit(): Promise<boolean> {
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

/**
 * Lets a player go on to the bank details, or tells him why not; `isWanted` is false once he has left or opened something
 * else. Never fails.
 */
export async function guardFirstManualDepositStep(isWanted: () => boolean): Promise<boolean> {
  const refuse = (text: string) => {
    if (isWanted()) showToastError(text);
    return false;
  };
  try {
    if (!(await hasActiveManualDeposit())) return true;
    return refuse(t('depositScreen:manualDeposit.errorMessage.pendingExists'));
  } catch (failure) {
    errorReporting.captureException(failure);
    return refuse(t((await network.isCutOff()) ? 'errors:offline' : 'errors:smthWentWrong'));
  }
}

async function createManualDeposit(variables: TransferInput): Promise<void> {
  const { data } = await apolloClient.mutate({ mutation: CreateDepositDocument, variables });
  if (!data?.createDeposit) throw new Error('The server answered without a deposit');
}

const ARRIVAL_LIMIT_MS = 10_000;

/** Sends the reference of a transfer and finds out what has become of it. `tell` reports the moment of sending. */
export async function sendReference(
  { since, input, isUnsure }: TransferEffect & { type: 'sendReference' },
  tell: (event: TransferEvent) => void,
): Promise<TransferEvent> {
  if (await network.isCutOff()) return { type: 'referenceRefused', since, failure: new OfflineError() };
  try {
    if (isUnsure && (await hasActiveManualDeposit())) return { type: 'referenceArrived', since };
  } catch {
    return { type: 'referenceLost', since };
  }
  tell({ type: 'referenceSent', since, reference: input.externalId });
  try {
    await createManualDeposit(input);
    return { type: 'referenceArrived', since };
  } catch (failure) {
    if (isRefusal(failure)) return { type: 'referenceRefused', since, failure };
    const hasArrived = await askUntilSettled(
      hasActiveManualDeposit,
      (isActive) => isActive || undefined,
      ARRIVAL_LIMIT_MS,
    );
    return { type: hasArrived ? 'referenceArrived' : 'referenceLost', since };
  }
}
