import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { KycGraphQLErrorKey } from '@/entities/payment-methods';
import { getGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { errorReporting } from '@/shared/platform/errorReporting';
import { type FailureTexts, getKnownText, useFieldEdits, useSubmission } from '@/shared/submission';
import { showToastError, showToastSuccess } from '@/shared/ui';
import { addBankAccount, type BankAccountDetails } from './addBankAccount';

const TEXTS: FailureTexts = {
  [KycGraphQLErrorKey.INVALID_ACCOUNT_NUMBER]: 'paymentsScreen:bankAccounts.india.invalidAccountNumber',
  [KycGraphQLErrorKey.INVALID_IFSC_CODE]: 'paymentsScreen:bankAccounts.india.invalidIfscCode',
  [KycGraphQLErrorKey.INVALID_HOLDER_NAME]: 'paymentsScreen:bankAccounts.india.invalidHolderName',
  [KycGraphQLErrorKey.USER_BANK_ACCOUNT_EXISTS]: 'paymentsScreen:bankAccounts.india.accountBelongsToYou',
  [KycGraphQLErrorKey.BANK_ACCOUNT_ALREADY_USED_BY_PLAYER]:
    'paymentsScreen:bankAccounts.india.accountBelongsToAnotherPlayer',
  [KycGraphQLErrorKey.IBAN_ALREADY_USED_BY_VERIFIED_PLAYER]:
    'paymentsScreen:bankAccounts.accountNumberAlreadyBelongsToAnotherPlayer',
  [KycGraphQLErrorKey.BANK_ACCOUNT_MAX_NUMBER]: 'paymentsScreen:bankAccounts.india.maxAccountsReached',
};

/** The field that an error is about. */
const FIELDS: Readonly<Record<string, keyof BankAccountDetails>> = {
  [KycGraphQLErrorKey.INVALID_ACCOUNT_NUMBER]: 'accountNumber',
  [KycGraphQLErrorKey.INVALID_IFSC_CODE]: 'ifsc',
  [KycGraphQLErrorKey.INVALID_HOLDER_NAME]: 'holderName',
};

/** Submits the form of a bank account. `onAdded` opens the next screen. */
export function useAddBankAccount<Form extends FieldValues>(
  form: UseFormReturn<Form>,
  onAdded: (id: number | undefined) => void,
) {
  const { t } = useTranslation('paymentsScreen');
  const { submit, isRunning, isRefused, clearProblem } = useSubmission({
    lock: 'addBankAccount',
    texts: TEXTS,
  });
  const names = Object.keys(form.getValues()) as FieldPath<Form>[];
  useFieldEdits(form, names, clearProblem);

  const add = async (details: BankAccountDetails) => {
    Keyboard.dismiss();
    const outcome = await submit(() => addBankAccount(details));
    if (!outcome) return;
    if (outcome.status === 'done') {
      showToastSuccess(t('bankAccounts.addSuccess'));
      onAdded(outcome.value);
      return;
    }
    const { failure, text } = outcome;
    if (!getKnownText(failure, TEXTS)) errorReporting.captureException(failure);
    const refused = lookUp(FIELDS, getGraphQLErrorKey(failure));
    const field = names.find((name) => name === refused);
    if (field) form.setError(field, { type: 'server', message: text }, { shouldFocus: true });
    showToastError(text);
  };

  return { add, isRunning, isDisabled: isRunning || isRefused || !form.formState.isValid };
}
