import { useState } from 'react';
import { MaintenanceScreen, MaintenanceType, useMaintenanceStatus } from '@/entities/maintenance';
import { useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Screen } from '@/shared/ui';
import {
  useDepositLoading,
  useDepositPaymentMethods,
  usePaymentFormConfig,
  useRunningDeposit,
} from '../deposits';
import { PaymentFormSkeleton } from '../PaymentFormSkeleton';
import { DepositForm } from './DepositForm';
import { DepositPending } from './DepositPending';
import { useDepositOutcome } from './useDepositOutcome';

type Props = {
  /** While it is held, nothing that loads anew may take the panel away. */
  onHold: (isHeld: boolean) => void;
  onKycRequired: () => void;
};

/** The deposit itself: the form, or what has become of the payment that the player has begun. */
export function DepositPanel({ onHold, onKycRequired }: Props) {
  const { t } = useTranslation('depositScreen');
  const goBack = useGoBack();
  const header = { title: t('header'), goBack, testID: 'depositScreen.header' };

  const progress = useDepositLoading();
  const isOutside = useRunningDeposit(({ deposit }) => deposit?.stage === 'outside');
  useDepositOutcome(progress);

  const methods = useDepositPaymentMethods();
  const config = usePaymentFormConfig();
  const maintenance = useMaintenanceStatus();
  const [isHeld, setHeld] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const isClosed =
    isRefused ||
    maintenance.depositDisabled ||
    (methods.isKnown && methods.depositPaymentMethods.length === 0);

  const reload = async () => {
    setRefused(false);
    await Promise.all([methods.refetch(), config.refetch(), maintenance.refetch()]);
  };

  if (isOutside && !progress.isLoading) return <DepositPending header={header} />;
  if (isClosed && !isHeld) {
    return (
      <Screen header={header} onRefresh={reload}>
        <MaintenanceScreen
          type={MaintenanceType.DEPOSIT}
          onRetry={() => void reload().catch(() => {})}
          retryLoading={methods.loading || maintenance.loading}
        />
      </Screen>
    );
  }
  if (!isHeld && !(methods.isKnown && config.isKnown)) {
    return (
      <Screen
        header={header}
        load={{
          data: undefined,
          loading: methods.loading || config.loading,
          error: methods.error ?? config.error ?? !config.loading,
          refetch: reload,
        }}
        placeholder={<PaymentFormSkeleton />}
        testID="deposit"
      >
        {() => null}
      </Screen>
    );
  }
  return (
    <DepositForm
      methods={methods.depositPaymentMethods}
      config={config.paymentFormConfig.deposit}
      progress={progress}
      isHeld={isHeld}
      onHold={(next) => {
        setHeld(next);
        onHold(next);
      }}
      onKycRequired={onKycRequired}
      onClosed={() => setRefused(true)}
    />
  );
}
