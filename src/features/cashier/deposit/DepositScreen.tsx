import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { RequiredConfirmationCard } from '@/entities/confirmation';
import { KycVerificationRequiredModal } from '@/entities/payment-methods';
import { useProfileFocusRefresh } from '@/entities/profile';
import {
  type DepositStackParamList,
  MainStackRoutes,
  ProfileStackRoutes,
  profileScreenParams,
  useGoBack,
} from '@/navigation/routes';
import { getGraphQLErrorKey, PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { Screen } from '@/shared/ui';
import { CompleteProfileForm } from '../complete-profile';
import { dispatchDeposit, useDeposits } from '../deposits';
import { PaymentFormSkeleton } from '../PaymentFormSkeleton';
import { DepositPanel } from './DepositPanel';
import { useCloseEvent } from './useCloseEvent';
import { type DepositGate, useDepositGate } from './useDepositGate';
import { useDepositReminder } from './useDepositReminder';

/** Where players pay in: first what the market demands of them, then the form. */
export function DepositScreen() {
  const isRefusedByKyc = useDeposits(
    ({ refusal }) => getGraphQLErrorKey(refusal) === PaymentGatewayGraphQLErrorKey.KYC_REQUIRED,
  );
  useEffect(() => () => dispatchDeposit({ type: 'refusalRead' }), []);
  const gate = useDepositGate();
  useProfileFocusRefresh();
  useCloseEvent();

  if (gate.name === 'open' && !isRefusedByKyc) return <DepositPanel />;
  return <BeforeDeposit gate={gate.name === 'open' ? { name: 'kyc' } : gate} />;
}

/** What the player has to do, or to wait for, before he can pay in. */
function BeforeDeposit({ gate }: { gate: Exclude<DepositGate, { name: 'open' }> }) {
  const { t } = useTranslation(['depositScreen', 'passingVerify', 'completeProfile']);
  const navigation = useNavigation<NavigationProp<DepositStackParamList>>();
  const goBack = useGoBack();
  useDepositReminder(gate.name);

  const header = (title: string) => ({ title, goBack, testID: 'depositScreen.header' });

  if (gate.name === 'confirmation') {
    return (
      <Screen header={header(t('passingVerify:header'))}>
        <RequiredConfirmationCard type={gate.type} nextType={gate.nextType} purpose="deposit" />
      </Screen>
    );
  }
  if (gate.name === 'profile') {
    return <CompleteProfileForm header={header(t('completeProfile:title'))} onClose={goBack} />;
  }
  if (gate.name === 'unknown') {
    return (
      <Screen
        header={header(t('depositScreen:header'))}
        load={gate.load}
        placeholder={<PaymentFormSkeleton />}
        testID="depositScreen"
      >
        {() => null}
      </Screen>
    );
  }
  return (
    <Screen header={header(t('depositScreen:header'))}>
      <KycVerificationRequiredModal
        isVisible
        onClose={goBack}
        onContinue={() =>
          navigation
            .getParent()
            ?.navigate(MainStackRoutes.TabBar, profileScreenParams(ProfileStackRoutes.KYC))
        }
      />
    </Screen>
  );
}
