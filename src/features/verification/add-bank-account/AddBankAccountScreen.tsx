import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useAppConfig, useIsIndiaInstance } from '@/entities/app-config';
import { type ProfileStackParamList, ProfileStackRoutes, useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Screen } from '@/shared/ui';
import { AddBankAccountIndiaForm } from './AddBankAccountIndiaForm';
import { AddBankAccountSerbiaForm } from './AddBankAccountSerbiaForm';

/** Adds a bank account for withdrawals. Each market asks for other details. */
export function AddBankAccountScreen() {
  const { t } = useTranslation('profileStackNavigator');
  const navigation = useNavigation<NativeStackNavigationProp<ProfileStackParamList>>();
  const { params } = useRoute<RouteProp<ProfileStackParamList, typeof ProfileStackRoutes.AddBankAccount>>();
  const { config, ...load } = useAppConfig();
  const isIndia = useIsIndiaInstance();
  const goBack = useGoBack();
  const isForWithdrawal = params?.returnTo === 'withdrawal';
  const openPayments = () => navigation.popTo(ProfileStackRoutes.Payments);

  const onAddedInIndia = (id: number | undefined) => {
    if (!isForWithdrawal) return openPayments();
    const created = id === undefined ? undefined : { createdBankAccountId: String(id) };
    navigation.popTo(ProfileStackRoutes.WithdrawalRequest, created);
  };

  return (
    <Screen
      header={{ title: t('addAccountNumber'), goBack: isForWithdrawal ? goBack : openPayments }}
      load={{ ...load, data: config ?? (load.loading ? undefined : null) }}
      testID="addAccountNumber.screen"
    >
      {() =>
        isIndia ? (
          <AddBankAccountIndiaForm onAdded={onAddedInIndia} />
        ) : (
          <AddBankAccountSerbiaForm
            hasExistingAccounts={params?.hasExistingAccounts === true}
            onAdded={openPayments}
          />
        )
      }
    </Screen>
  );
}
