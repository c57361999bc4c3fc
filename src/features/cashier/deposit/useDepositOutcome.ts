import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type DepositStackParamList, DepositStackRoutes } from '@/navigation/routes';
import { t } from '@/shared/i18n';
import { showToastError } from '@/shared/ui';
import { dispatchDeposit, getNews, getPresentKey, useDeposits } from '../deposits';
import { useWhenSeen } from './useIsSeen';

/** Shows the player how his deposit has ended, as soon as that is known and the screen is visible. */
export function useDepositOutcome(): void {
  const navigation = useNavigation<NativeStackNavigationProp<DepositStackParamList>>();
  const key = useDeposits(getPresentKey);
  const news = useDeposits(getNews);

  useWhenSeen(news, () => {
    if (!key) return;
    if (news !== 'unpayable') {
      navigation.replace(DepositStackRoutes.Response, { success: news === 'success' });
      return;
    }
    // The deposit failed before there was a payment page: he can press again.
    showToastError(t('errors:smthWentWrong'));
    dispatchDeposit({ type: 'outcomeShown', key });
  });
}
