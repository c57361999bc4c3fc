import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { type AuthStackParamList, AuthStackRoutes } from '@/navigation/routes';
import { sendFirebaseRecoveryErrorFormEvent, sendFirebaseRecoveryViewEvent } from '@/shared/analytics';
import { useRecaptchaSession } from '@/shared/api/verification/recaptcha';
import { useTranslation } from '@/shared/i18n';
import { useLatestCallback } from '@/shared/lib/useLatestCallback';
import { Button, COLORS, Panel, Screen, Typography, useSystemBack, VerifiedBadge } from '@/shared/ui';
import { CreationNewPassword } from './CreationNewPassword';
import { RecoveryContact } from './RecoveryContact';
import { type RecoveryForm, usePasswordRecovery } from './usePasswordRecovery';

export function PasswordRecoveryScreen() {
  const { t } = useTranslation('authScreen');
  const { params } = useRoute<RouteProp<AuthStackParamList, typeof AuthStackRoutes.PasswordRecovery>>();
  const navigation = useNavigation<NativeStackNavigationProp<AuthStackParamList>>();
  const form = useForm<RecoveryForm>({
    mode: 'onChange',
    defaultValues: { contact: '', newPassword: '', repeatPassword: '' },
  });
  const recovery = usePasswordRecovery({ mode: params.mode, form });
  const { recipient, isSuccessful, error, returnToContactStep } = recovery;
  const isCodeStep = !!recipient && !isSuccessful;
  const goToLogin = () => navigation.popTo(AuthStackRoutes.Authorization);

  useRecaptchaSession();
  useSystemBack(isCodeStep, returnToContactStep);
  useEffect(() => {
    if (error) sendFirebaseRecoveryErrorFormEvent(error);
  }, [error]);

  const leave = useLatestCallback(recovery.startOver);
  useFocusEffect(
    useCallback(() => {
      sendFirebaseRecoveryViewEvent();
      return () => leave();
    }, [leave]),
  );

  return (
    <Screen
      header={{
        title: t('passwordRecovery.header'),
        withBackBtn: !isSuccessful,
        goBack: isCodeStep ? returnToContactStep : navigation.goBack,
      }}
      step={isSuccessful ? 'done' : isCodeStep ? 'code' : 'contact'}
    >
      <Panel containerStyle={styles.card}>
        {isSuccessful ? (
          <>
            <View role="status" style={styles.success}>
              <VerifiedBadge width={48} height={48} />
              <Text style={styles.successText}>{t('passwordRecovery.successfulChange')}</Text>
            </View>
            <Button
              title={t('passwordRecovery.done')}
              onPress={goToLogin}
              testID="auth.recovery.done.button"
            />
          </>
        ) : isCodeStep ? (
          <CreationNewPassword {...{ form, recovery, recipient }} mode={params.mode} onCancel={goToLogin} />
        ) : (
          <RecoveryContact {...{ form, recovery }} mode={params.mode} />
        )}
      </Panel>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  success: { alignItems: 'center', gap: 12, paddingVertical: 8 },
  successText: { ...Typography.Headline3Bold, color: COLORS.Text.Primary, textAlign: 'center' },
});
