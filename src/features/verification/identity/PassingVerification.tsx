import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, COLORS, Panel, Screen, Typography } from '@/shared/ui';
import { IdentityNotice, useHasGivenProof } from './IdentityNotice';

/** Shown before a withdrawal that needs a verified player. */
export function PassingVerification() {
  const { t } = useTranslation('passingVerify');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const hasGivenProof = useHasGivenProof();
  // A player who has waited here is shown the result.
  const [hasNotice, setHasNotice] = useState(hasGivenProof);
  if (hasGivenProof && !hasNotice) setHasNotice(true);
  const verify = () => navigation.navigate(ProfileStackRoutes.KYC);
  return (
    <Screen header={{ title: t('header') }} testID="passingVerification">
      {hasNotice ? (
        <IdentityNotice onVerify={verify} />
      ) : (
        <Panel containerStyle={styles.card}>
          <Text style={styles.text}>{t('content')}</Text>
          <Button title={t('button')} onPress={verify} testID="passingVerification.button" />
        </Panel>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
});
