import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { MainStackRoutes, ProfileStackRoutes, profileScreenParams } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { COLORS, TextLink, Typography, WarningPanel } from '@/shared/ui';

type Props = {
  /** Why the last press has made no deposit. */
  problem: { status: 'refused' | 'unsent' | 'unknown'; text: string } | undefined;
  /** An earlier deposit got no answer. */
  isMissing?: boolean;
};

/** Stands above the button that it is about. */
export function DepositProblem({ problem, isMissing = false }: Props) {
  const { t } = useTranslation(['depositScreen', 'profileStackNavigator']);
  const navigation = useNavigation();
  const isUnknown = isMissing || problem?.status === 'unknown';
  const titles = [
    problem && problem.status !== 'unknown' ? problem.text : '',
    isUnknown ? t('depositScreen:pending.unknownTitle') : '',
  ].filter(Boolean);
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
