import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { AuthStackRoutes, MainStackRoutes, usePendingLaunchStore } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';

/** Sends a visitor to the sign-in, which then continues to the exchange. */
export function ExchangeAuthGate() {
  const { t } = useTranslation('exchangeScreen');
  const navigation = useNavigation();
  const open = (screen: 'Authorization' | 'Registration') => () => {
    usePendingLaunchStore.getState().setPendingExchange();
    navigation.navigate(MainStackRoutes.Auth, { screen: AuthStackRoutes[screen] });
  };
  return (
    <View style={styles.gate} testID="exchangeScreen.authGate">
      <Text role="heading" style={styles.title}>
        {t('auth.title')}
      </Text>
      <Button
        title={t('auth.signIn')}
        onPress={open('Authorization')}
        testID="exchangeScreen.authGate.signInButton"
      />
      <Button
        title={t('auth.signUp')}
        type={ButtonType.Secondary}
        onPress={open('Registration')}
        testID="exchangeScreen.authGate.signUpButton"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  gate: { flex: 1, justifyContent: 'center', gap: 16, padding: 16 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary, textAlign: 'center' },
});
