import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { isPersonalFieldsAutofillCountry, useAppConfig } from '@/entities/app-config';
import { usePendingUserBonuses } from '@/entities/bonus';
import type { PaymentConfig } from '@/entities/payment-methods';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { getEffectivePresets, type PaymentMethod, usePaymentForm } from '@/features/payment-form';
import type { DepositStackParamList, DepositStackRoutes } from '@/navigation/routes';
import {
  dispatchDeposit,
  getDepositBonusChoice,
  isHeld as isDepositHeld,
  useDefaultDepositMethod,
  useDepositBonusSelection,
  useDeposits,
} from '../deposits';
import { useHeld } from './useHeld';

type Props = { methods: PaymentMethod[]; config: PaymentConfig };

/** What the player pays by, with which bonus, and what he fills in for it. While he pays, only he changes it. */
export function useDepositForm({ methods: newestMethods, config: newestConfig }: Props) {
  const { params } = useRoute<RouteProp<DepositStackParamList, typeof DepositStackRoutes.Deposit>>();
  const isAuth = useAuth((state) => state.isAuth);
  const iso = useAppConfig().config?.country?.iso;
  const isHeld = useDeposits(isDepositHeld);
  const profile = useHeld(
    useProfile((state) => state.profile),
    isHeld,
  );
  const methods = useHeld(newestMethods, isHeld);
  const config = useHeld(newestConfig, isHeld);
  const bonuses = usePendingUserBonuses({ enabled: isAuth });
  // While they are asked for again, by themselves, the failure stays in sight and the form does not wait anew.
  const [haveBonusesFailed, setBonusesFailed] = useState(false);
  if (!bonuses.loading && haveBonusesFailed !== !!bonuses.error) setBonusesFailed(!!bonuses.error);

  /** A transfer by hand that the player has begun before he came here. */
  const [transfer] = useState(() => {
    const { transfer: begun } = useDeposits.getState();
    return methods.some(({ id }) => id === begun?.methodId) ? begun : undefined;
  });
  const choice = useDefaultDepositMethod(methods, transfer?.methodId);
  const method = choice.selectedPaymentMethod;
  const bonus = useDepositBonusSelection({
    pendingBonuses: bonuses.pendingBonuses,
    bonusesLoading: bonuses.loading,
    depositPaymentMethods: methods,
    depositPaymentMethodsLoading: false,
    selectedPaymentMethod: method,
    earlierChoice: transfer?.bonus,
    initialCampaignId: params?.campaignId,
    onSelectMethod: choice.isChosenByPlayer ? undefined : choice.proposeMethod,
  });

  const form = usePaymentForm({
    type: 'deposit',
    profile,
    selectedMethod: method,
    defaultAmount: config.defaultAmount,
    hidePrefilledPersonalFields: isPersonalFieldsAutofillCountry(iso),
  });

  const takeUpTransfer = useEffectEvent(() => {
    if (transfer) form.handleAmountButton(Number(transfer.amount));
    else dispatchDeposit({ type: 'transferEnded' });
  });
  useEffect(() => takeUpTransfer(), []);

  const presets = useMemo(() => getEffectivePresets(config, method), [config, method]);

  return {
    methods,
    method,
    selectMethod: choice.selectMethod,
    /** The player has seen where to send his transfer before he came here. */
    isTransferBegun: !!transfer,
    form,
    terms: config.termsAndConditions,
    presets,
    bonus,
    /** Without them a deposit would give a bonus away. */
    areBonusesLoading: bonuses.loading && !haveBonusesFailed,
    /** The player decides whether he deposits all the same. */
    retryBonuses: haveBonusesFailed ? () => void bonuses.refetch().catch(() => {}) : undefined,
    /** How the deposit names the bonus; both are left out when there is nothing to say. */
    bonusInput: {
      ...(bonus.selectedCampaignId && { campaignId: bonus.selectedCampaignId }),
      ...(bonus.showSelector && {
        bonusChoice: getDepositBonusChoice(bonus.eligibleBonuses, bonus.selectedCampaignId),
      }),
    },
  };
}

export type DepositFormState = ReturnType<typeof useDepositForm>;
