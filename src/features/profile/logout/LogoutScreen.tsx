import { StyleSheet, Text } from 'react-native';
import { usePerformLogout } from '@/entities/session';
import { useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { usePressLock } from '@/shared/submission';
import { Button, ButtonType, COLORS, Panel, Screen, Typography, useSystemBack } from '@/shared/ui';

/** Asks before signing out. The end of the session closes the screen. */
export function LogoutScreen() {
  const { t } = useTranslation('logoutScreen');
  const performLogout = usePerformLogout();
  const goBack = useGoBack();
  const { isRunning, run } = usePressLock('logout');
  // Signing out can't be cancelled any more.
  useSystemBack(isRunning, () => {});

  return (
    <Screen header={{ title: t('exitButton'), withBackBtn: !isRunning }} testID="logout">
      <Panel containerStyle={styles.card}>
        <Text style={styles.question}>{t('text')}</Text>
        <Button
          type={ButtonType.Secondary}
          title={t('cancelButton')}
          onPress={goBack}
          disabled={isRunning}
          testID="logout.cancel.button"
        />
        <Button
          title={t('exitButton')}
          onPress={() => void run(performLogout)}
          loading={isRunning}
          disabled={isRunning}
          testID="logout.exit.button"
        />
      </Panel>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  question: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
