import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';
import { reloadPromoPageBonuses } from '@/entities/bonus';
import { useProfile } from '@/entities/profile';
import { useRetentionModal } from '@/features/retention';
import {
  type DepositStackParamList,
  DepositStackRoutes,
  MainStackRoutes,
  MenuStackRoutes,
  TabBarRoutes,
} from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { withTimeout } from '@/shared/lib/withTimeout';
import { Screen, Waiting } from '@/shared/ui';
import { depositErrorPicture, depositSuccessPicture } from '@/shared/ui/images';
import { askTransaction, continueOutside, forgetDeposit, useRunningDeposit } from '../deposits';
import { DepositPending } from './DepositPending';
import { DepositResponse } from './DepositResponse';

const LEAVE_AFTER_MS = 5_000;
const ANSWER_LIMIT_MS = 5_000;

/**
 * How the deposit has ended. The payment page has said so already; where the server knows the transaction, its word
 * counts, and until it has one nobody is told of a success.
 */
export function DepositResponseScreen() {
  const { t } = useTranslation('depositScreen');
  const { success } = useRoute<RouteProp<DepositStackParamList, typeof DepositStackRoutes.Response>>().params;
  const { popTo } = useNavigation<NativeStackNavigationProp<DepositStackParamList>>();
  const header = { title: t('header'), testID: 'depositResponse.header' };
  const outcome = useDepositResult(success);
  switch (outcome) {
    case 'asking':
      return (
        <Screen header={header} scrolls={false}>
          <Waiting />
        </Screen>
      );
    case 'unknown':
      return (
        <DepositPending
          header={header}
          onNewDeposit={() => {
            forgetDeposit();
            popTo(DepositStackRoutes.Deposit);
          }}
        />
      );
    default:
      return <Result isSuccess={outcome === 'success'} />;
  }
}

/** The server's word on the running deposit; the page's, where there is none to ask for. */
function useDepositResult(isSuccessful: boolean): 'success' | 'failure' | 'unknown' | 'asking' {
  const id = useRunningDeposit(({ deposit }) => deposit?.id);
  const isRunning = useRunningDeposit(({ deposit }) => !!deposit);
  const state = useRunningDeposit(({ deposit }) => deposit?.state);
  const [isAsked, setAsked] = useState(!id);

  useEffect(() => {
    if (!id) return;
    // Whoever closes this screen early finds no form that asks him to pay again.
    if (isSuccessful) continueOutside();
    const ask = withTimeout(askTransaction(id), ANSWER_LIMIT_MS).catch(() => {});
    void ask.then(() => setAsked(true));
  }, [id, isSuccessful]);

  // A link can claim a success without any deposit.
  if (!id && isSuccessful) return isRunning ? 'success' : 'unknown';
  if (!id) return 'failure';
  if (state === 'success' || state === 'failure') return state;
  if (!isAsked) return 'asking';
  // A payment that its page calls failed is one that the server waits for in vain.
  return isSuccessful ? 'unknown' : 'failure';
}

function Result({ isSuccess }: { isSuccess: boolean }) {
  const { t } = useTranslation(['depositSuccess', 'depositError']);
  const navigation = useNavigation();
  const texts = isSuccess ? 'depositSuccess' : 'depositError';

  const leave = useCallback(() => {
    navigation.navigate(
      MainStackRoutes.TabBar,
      isSuccess
        ? { screen: TabBarRoutes.Home }
        : { screen: TabBarRoutes.Menu, params: { screen: MenuStackRoutes.Profile, initial: false } },
    );
  }, [navigation, isSuccess]);

  useFocusEffect(
    useCallback(() => {
      if (isSuccess) useRetentionModal.getState().clearScheduled();
      const timer = setTimeout(leave, LEAVE_AFTER_MS);
      return () => clearTimeout(timer);
    }, [isSuccess, leave]),
  );

  useEffect(() => {
    void useProfile.getState().loadProfileInBackground();
    // The deposit may have brought a bonus.
    if (isSuccess) reloadPromoPageBonuses().catch(() => {});
    return forgetDeposit;
  }, [isSuccess]);

  return (
    <Screen testID={isSuccess ? 'deposit.success' : 'deposit.failure'}>
      <DepositResponse
        imageSource={isSuccess ? depositSuccessPicture : depositErrorPicture}
        title={t(`${texts}:title`)}
        secondaryText={t(`${texts}:secondary`)}
        buttonTitle={t(`${texts}:button`)}
        onPress={leave}
      />
    </Screen>
  );
}
