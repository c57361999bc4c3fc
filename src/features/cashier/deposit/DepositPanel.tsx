import { MaintenanceScreen, MaintenanceType, useMaintenanceStatus } from '@/entities/maintenance';
import { useGoBack } from '@/navigation/routes';
import { getGraphQLErrorKey, PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { Screen } from '@/shared/ui';
import {
  dispatchDeposit,
  getPresentKey,
  isPending,
  useDepositPaymentMethods,
  useDeposits,
  usePaymentFormConfig,
} from '../deposits';
import { PaymentFormSkeleton } from '../PaymentFormSkeleton';
import { DepositForm } from './DepositForm';
import { DepositPending } from './DepositPending';
import { useDepositOutcome } from './useDepositOutcome';
import { useDepositReminder } from './useDepositReminder';
import { useStaysOpen } from './useStay';

/** The deposit itself: the form, or what has become of the payment that the player has begun. */
export function DepositPanel() {
  const { t } = useTranslation('depositScreen');
  const goBack = useGoBack();
  const header = { title: t('header'), goBack, testID: 'depositScreen.header' };

  const present = useDeposits(getPresentKey);
  const isPaid = useDeposits(isPending);
  useDepositOutcome();

  const methods = useDepositPaymentMethods();
  const config = usePaymentFormConfig('deposit');
  const maintenance = useMaintenanceStatus();
  const isRefused = useDeposits(
    ({ refusal }) => getGraphQLErrorKey(refusal) === PaymentGatewayGraphQLErrorKey.DEPOSITS_DISABLED,
  );
  const isClosed =
    isRefused ||
    maintenance.depositDisabled ||
    (methods.isKnown && methods.depositPaymentMethods.length === 0);
  const isFormOpen = useStaysOpen(!isClosed && methods.isKnown && config.isKnown);
  const hasFailed = !isFormOpen && !!(methods.error ?? config.error);
  useDepositReminder(isClosed || hasFailed ? 'closed' : 'open');

  const reload = async () => {
    dispatchDeposit({ type: 'refusalRead' });
    await Promise.all([methods.refetch(), config.refetch(), maintenance.refetch()]);
  };

  if (isPaid) return <DepositPending header={header} depositKey={present} />;
  if (isFormOpen) {
    return <DepositForm methods={methods.depositPaymentMethods} config={config.paymentFormConfig.deposit} />;
  }
  if (isClosed) {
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
