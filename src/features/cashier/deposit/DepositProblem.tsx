import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { MainStackRoutes, ProfileStackRoutes, profileScreenParams } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { COLORS, TextLink, Typography, WarningPanel } from '@/shared/ui';

type Props = {
  /** Why the casino has refused. */
  text: string | undefined;
  /** Nobody can say whether there is a deposit. */
  isUnknown: boolean;
};

/** Stands above the button that it is about. */
export function DepositProblem({ text, isUnknown }: Props) {
  const { t } = useTranslation(['depositScreen', 'profileStackNavigator']);
  const navigation = useNavigation();
  const title = isUnknown ? t('depositScreen:pending.unknownTitle') : text;
  if (!title) return null;
  return (
    <WarningPanel announcement={title} style={styles.panel}>
      <Text style={styles.title}>{title}</Text>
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
