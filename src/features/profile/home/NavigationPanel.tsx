import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { isPaymentsCountry, useAppConfig, useConfigGap } from '@/entities/app-config';
import {
  type MainStackParamList,
  MainStackRoutes,
  type ProfileStackParamList,
  ProfileStackRoutes as Routes,
  TabBarRoutes,
} from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import {
  type ListIcon,
  LockStrokeIcon,
  ProfileStrokeIcon,
  SeparatedList,
  TicketStrokeIcon,
  WalletStrokeIcon,
} from '@/shared/ui';

type RowName =
  | 'personalArea'
  | 'casinoBets'
  | 'payments'
  | 'transactionHistory'
  | 'sportBets'
  | 'withdrawal'
  | 'responsibleGambling';

/** Links to the other screens of the account. Some depend on the market's configuration. */
export function NavigationPanel() {
  const { t } = useTranslation('profileStackNavigator');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList & MainStackParamList>>();
  const { config } = useAppConfig();
  const gaming = config?.responsibleGaming;
  const hasGamingFailed = useConfigGap('responsibleGaming') === 'failed';

  const row = (name: RowName, icon: ListIcon, onPress: () => void, isShown = true) =>
    isShown ? [{ title: t(name), icon, onPress, testID: `profile.navigation.${name}` }] : [];
  const ticket = <TicketStrokeIcon />;
  const wallet = <WalletStrokeIcon />;
  return (
    <SeparatedList
      data={[
        ...row('personalArea', <ProfileStrokeIcon />, () => navigation.navigate(Routes.PersonalAreaStack)),
        ...row('casinoBets', ticket, () => navigation.navigate(Routes.CasinoBets)),
        ...row(
          'payments',
          wallet,
          () => navigation.navigate(Routes.Payments),
          isPaymentsCountry(config?.country?.iso),
        ),
        ...row('transactionHistory', ticket, () => navigation.navigate(Routes.TransactionHistory)),
        ...row(
          'sportBets',
          ticket,
          () =>
            navigation.navigate(MainStackRoutes.TabBar, {
              screen: TabBarRoutes.Sport,
              params: { url: '/bet-history' },
            }),
          config?.sportsbook === true,
        ),
        ...row('withdrawal', wallet, () => navigation.navigate(Routes.Withdrawal)),
        ...row(
          'responsibleGambling',
          <LockStrokeIcon />,
          () => navigation.navigate(Routes.ResponsibleGambling),
          !!(
            hasGamingFailed ||
            gaming?.depositLimits ||
            gaming?.timeOut ||
            gaming?.selfExclusion ||
            gaming?.selfLimitingMeasures
          ),
        ),
      ]}
    />
  );
}
