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
  getBegunTransfer,
  getDepositBonusChoice,
  isHeld as isDepositHeld,
  useBonusEnds,
  useDefaultDepositMethod,
  useDepositBonusSelection,
  useDeposits,
} from '../deposits';
import { useHeld } from './useHeld';

type Props = { methods: PaymentMethod[]; config: PaymentConfig };

/**
 * The payment method, the bonus and the values of the form. While a payment is running, reloaded lists change none of
 * them.
 */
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
  const reloadBonuses = () => void bonuses.refetch().catch(() => {});
  useBonusEnds(bonuses.pendingBonuses, reloadBonuses);
  // During an automatic retry the failure stays visible, and the form does not wait again.
  const [haveBonusesFailed, setBonusesFailed] = useState(false);
  if (!bonuses.loading && haveBonusesFailed !== !!bonuses.error) setBonusesFailed(!!bonuses.error);

  /** A manual transfer that the player has begun earlier. */
  const [transfer] = useState(() => {
    const begun = getBegunTransfer(useDeposits.getState());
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

  const takeUpTransfer = useEffectEvent((methodId: string | undefined) => {
    const begun = getBegunTransfer(useDeposits.getState());
    if (begun && begun.methodId === methodId) form.handleAmountButton(Number(begun.amount));
    else dispatchDeposit({ type: 'transferDropped' });
  });
  useEffect(() => takeUpTransfer(method?.id), [method?.id]);

  const presets = useMemo(() => getEffectivePresets(config, method), [config, method]);

  return {
    methods,
    method,
    selectMethod: choice.selectMethod,
    form,
    terms: config.termsAndConditions,
    presets,
    bonus,
    /** A deposit that is sent before they have loaded would lose the bonus. */
    areBonusesLoading: bonuses.loading && !haveBonusesFailed,
    /** The player decides whether to deposit all the same. */
    retryBonuses: haveBonusesFailed ? reloadBonuses : undefined,
    /** How the deposit names the bonus; both are missing when there is none to name. */
    bonusInput: {
      ...(bonus.selectedCampaignId && { campaignId: bonus.selectedCampaignId }),
      ...(bonus.showSelector && {
        bonusChoice: getDepositBonusChoice(bonus.eligibleBonuses, bonus.selectedCampaignId),
      }),
    },
  };
}

export type DepositFormState = ReturnType<typeof useDepositForm>;
