import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useRetentionModal } from '@/features/retention';
import {
  type DepositStackParamList,
  DepositStackRoutes,
  MainStackRoutes,
  MenuStackRoutes,
  TabBarRoutes,
} from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Screen, Waiting } from '@/shared/ui';
import { depositErrorPicture, depositSuccessPicture } from '@/shared/ui/images';
import { dispatchDeposit, getClaimedKey, getResult, useDeposits } from '../deposits';
import { DepositPending } from './DepositPending';
import { DepositResponse } from './DepositResponse';
import { useIsSeen } from './useIsSeen';

const LEAVE_AFTER_MS = 5_000;

/** How the deposit has ended, according to a payment page, a link or the server. */
export function DepositResponseScreen() {
  const { t } = useTranslation('depositScreen');
  const { success } = useRoute<RouteProp<DepositStackParamList, typeof DepositStackRoutes.Response>>().params;
  const { popTo } = useNavigation<NativeStackNavigationProp<DepositStackParamList>>();
  const header = { title: t('header'), testID: 'depositResponse.header' };
  const claim = success ? 'success' : 'failure';
  const [key] = useState(() => getClaimedKey(useDeposits.getState(), claim));
  const outcome = useDeposits((state) => getResult(state, key, claim));
  useLayoutEffect(() => dispatchDeposit({ type: 'claimed', key, claim }), [key, claim]);

  if (outcome === 'success' || outcome === 'failure') {
    return <Result depositKey={key} isSuccess={outcome === 'success'} />;
  }
  if (outcome === 'asking') {
    return (
      <Screen header={header} scrolls={false}>
        <Waiting />
      </Screen>
    );
  }
  return (
    <DepositPending header={header} depositKey={key} onNewDeposit={() => popTo(DepositStackRoutes.Deposit)} />
  );
}

function Result({ depositKey, isSuccess }: { depositKey: string | undefined; isSuccess: boolean }) {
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

  const isSeen = useIsSeen();
  useEffect(() => {
    if (isSeen && depositKey) dispatchDeposit({ type: 'outcomeShown', key: depositKey });
  }, [isSeen, depositKey]);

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
