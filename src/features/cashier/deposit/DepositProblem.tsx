import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { MainStackRoutes, ProfileStackRoutes, profileScreenParams } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { COLORS, TextLink, Typography, WarningPanel } from '@/shared/ui';
import { isUnsure, useDeposits } from '../deposits';

type Props = {
  /** Why the last press has made no deposit. */
  problem: string | undefined;
};

/** Stands above the button that it is about: why the last press made no deposit, and that an earlier one may have. */
export function DepositProblem({ problem }: Props) {
  const { t } = useTranslation(['depositScreen', 'profileStackNavigator']);
  const navigation = useNavigation();
  const isUnknown = useDeposits(isUnsure);
  const titles = [problem, isUnknown ? t('depositScreen:pending.unknownTitle') : ''].filter(Boolean);
  if (titles.length === 0) return null;
  return (
    <WarningPanel announcement={titles.join(' ')} style={styles.panel} testID="deposit.problem">
      {titles.map((title) => (
        <Text key={title} style={styles.title}>
          {title}
        </Text>
      ))}
      {isUnknown && (
        <Text style={styles.text}>
          {`${t('depositScreen:pending.unknownText')} `}
          <TextLink
            title={t('profileStackNavigator:transactionHistory')}
            onPress={() =>
              navigation.navigate(
                MainStackRoutes.TabBar,
                profileScreenParams(ProfileStackRoutes.TransactionHistory),
              )
            }
            testID="deposit.problem.transactions"
          />
        </Text>
      )}
    </WarningPanel>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 12, gap: 4 },
  title: { ...Typography.ButtonSmallSemibold, color: COLORS.Text.Warning },
  text: { ...Typography.Info, color: COLORS.Text.Warning },
});
