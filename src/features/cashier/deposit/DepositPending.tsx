import { useNavigation } from '@react-navigation/native';
import { MainStackRoutes, ProfileStackRoutes, profileScreenParams } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { type AdditionalHeaderProps, Button, ButtonType, Screen } from '@/shared/ui';
import { emptyPaymentMethodPicture } from '@/shared/ui/images';
import { dispatchDeposit, getResult, useDeposits } from '../deposits';
import { DepositResponse } from './DepositResponse';

type Props = {
  header: AdditionalHeaderProps;
  /** Missing when there is only a link. */
  depositKey: string | undefined;
  onNewDeposit?: () => void;
};

/**
 * The player has paid, or may have, and the casino doesn't know it yet. Nothing here asks him to pay again; he can
 * start a new deposit himself.
 */
export function DepositPending({ header, depositKey, onNewDeposit }: Props) {
  const { t } = useTranslation(['depositScreen', 'profileStackNavigator']);
  const navigation = useNavigation();
  const isUnknown = useDeposits((state) => getResult(state, depositKey) === 'unknown');
  return (
    <Screen
      header={header}
      step="pending"
      contentStyle={{ justifyContent: 'center' }}
      testID="deposit.pending"
    >
      <DepositResponse
        imageSource={emptyPaymentMethodPicture}
        title={t(isUnknown ? 'depositScreen:pending.unknownTitle' : 'depositScreen:noRedirectPhase2')}
        secondaryText={t(
          isUnknown ? 'depositScreen:pending.unknownText' : 'depositScreen:pending.runningText',
        )}
        isBusy={!isUnknown}
        buttonTitle={t('profileStackNavigator:transactionHistory')}
        onPress={() =>
          navigation.navigate(
            MainStackRoutes.TabBar,
            profileScreenParams(ProfileStackRoutes.TransactionHistory),
          )
        }
      >
        <Button
          type={ButtonType.Link}
          title={t('depositScreen:pending.newDeposit')}
          onPress={() => {
            if (depositKey) dispatchDeposit({ type: 'anotherWanted', key: depositKey });
            onNewDeposit?.();
          }}
          testID="deposit.pending.new"
        />
      </DepositResponse>
    </Screen>
  );
}
