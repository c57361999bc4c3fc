import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet, Text } from 'react-native';
import { type AuthStackParamList, AuthStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { COLORS, TextLink, Typography } from '@/shared/ui';

/** Links from the login ("auth") to the registration or back. It replaces the screen. */
export function AlreadyLinkButton({ type }: { type: 'auth' | 'registration' }) {
  const { t } = useTranslation(['authScreen', 'registrationScreen']);
  const { popTo } = useNavigation<NativeStackNavigationProp<AuthStackParamList>>();
  const isLogin = type === 'auth';
  return (
    <Text style={styles.line}>
      {isLogin ? t('authScreen:dontHaveAccount') : t('registrationScreen:registeredAlready')}{' '}
      <TextLink
        title={isLogin ? t('authScreen:registration') : t('registrationScreen:signIn')}
        onPress={() => popTo(isLogin ? AuthStackRoutes.Registration : AuthStackRoutes.Authorization)}
        testID={isLogin ? 'auth.login.goToRegister.link' : 'auth.register.goToLogin.link'}
      />
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
