import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { isPersonalFieldsAutofillCountry, useAppConfig } from '@/entities/app-config';
import { findBankAccountById, type PaymentConfig, useBankAccounts } from '@/entities/payment-methods';
import type { Profile } from '@/entities/profile';
import { getEffectivePresets, usePaymentForm } from '@/features/payment-form';
import type { ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { poll } from '@/shared/lib/poll';
import { useOnReturn } from '@/shared/lib/useOnReturn';
import { errorReporting } from '@/shared/platform/errorReporting';
import { useProfileNavigation } from '../useProfileNavigation';
import type { WithdrawalMethod } from './useWithdrawalPaymentMethods';

const LIST_INTERVAL_MS = 2_000;
const LIST_TRIES = 5;

type Props = { method: WithdrawalMethod; profile: Profile; config: PaymentConfig };

/** What the player fills in for the chosen method, and the bank accounts that it can pay to. */
export function useWithdrawalForm({ method, profile, config }: Props) {
  const navigation = useProfileNavigation();
  const { params } =
    useRoute<RouteProp<ProfileStackParamList, typeof ProfileStackRoutes.WithdrawalRequest>>();
  const isFocused = useIsFocused();
  const iso = useAppConfig().config?.country?.iso;
  const [createdId, setCreatedId] = useState<string>();

  const isNeeded = !!method.simpleFields?.includes('bankAccount');
  const isRead = isNeeded || !!method.simpleFields?.includes('verifiedAccountNumber');
  const { bankAccounts, refetch, ...reader } = useBankAccounts({ enabled: isRead });

  const form = usePaymentForm({
    type: 'withdrawal',
    profile,
    selectedMethod: method,
    defaultAmount: config.defaultAmount,
    verifiedAccountNumber:
      bankAccounts.find(({ status }) => status === 'VERIFIED')?.accountNumber ?? undefined,
    bankAccounts,
    createdBankAccountId: createdId,
    hidePrefilledPersonalFields: isPersonalFieldsAutofillCountry(iso),
  });

  const reload = () => {
    if (isRead) refetch().catch((failure) => errorReporting.captureException(failure));
  };
  useOnReturn(reload);

  const added = isNeeded && isFocused ? params?.createdBankAccountId : undefined;
  const takeAdded = useEffectEvent((id: string) => {
    navigation.setParams({ createdBankAccountId: undefined });
    setCreatedId(id);
    form.setValue('bankAccount', id, { shouldValidate: true, shouldDirty: true });
  });
  useEffect(() => {
    if (added) takeAdded(added);
  }, [added]);

  // The server lists a new account a moment later. After some tries the form takes the first of the list instead.
  const isListed = !createdId || !!findBankAccountById(bankAccounts, createdId);
  useEffect(() => {
    if (isListed) return undefined;
    let answers = 0;
    return poll(async () => {
      await refetch();
      answers += 1;
      if (answers === LIST_TRIES) setCreatedId(undefined);
    }, LIST_INTERVAL_MS);
  }, [isListed, refetch]);

  return {
    method,
    form,
    presets: useMemo(() => getEffectivePresets(config, method), [config, method]),
    accounts: {
      bankAccounts,
      isNeeded,
      canAdd: reader.canAddBankAccount,
      /** An account can be added late, after its form has told a failure. */
      reload,
      /** Without the accounts the form can't be filled in. */
      load: {
        data: isRead && !reader.data ? reader.data : true,
        loading: reader.loading || reader.isRefetching,
        error: reader.error,
        refetch,
      },
    },
  };
}

export type WithdrawalFormState = ReturnType<typeof useWithdrawalForm>;
