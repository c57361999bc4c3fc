import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { type AdditionalHeaderProps, Button, ButtonType, COLORS, Screen, Typography } from '@/shared/ui';
import { CompleteProfileField } from './CompleteProfileField';
import { useCompleteProfileForm } from './useCompleteProfileForm';

type Props = { header: AdditionalHeaderProps; onClose: () => void };

/** The form for what the market has to know of a player before his first deposit. */
export function CompleteProfileForm({ header, onClose }: Props) {
  const { t } = useTranslation('completeProfile');
  const { control, trigger, fields, resolvedCountryCode, save, isSaving } = useCompleteProfileForm();
  return (
    <Screen
      header={header}
      fade={COLORS.PaymentForm.WithdrawalGradient}
      testID="completeProfile.scroll"
      footer={
        <View style={styles.buttons}>
          <Button
            title={t('save')}
            onPress={() => void save()}
            disabled={isSaving}
            loading={isSaving}
            testID="completeProfile.save"
          />
          <Button
            type={ButtonType.Link}
            title={t('notNow')}
            onPress={onClose}
            disabled={isSaving}
            testID="completeProfile.notNow"
          />
        </View>
      }
    >
      <View style={styles.card}>
        <Text style={styles.subtitle}>{t('subtitle')}</Text>
        {fields.map(({ name, disabled }) => (
          <CompleteProfileField
            key={name}
            name={name}
            control={control}
            trigger={trigger}
            countryCode={resolvedCountryCode}
            disabled={disabled}
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: COLORS.PaymentForm.Background },
  subtitle: { ...Typography.BodyRegular, color: COLORS.PaymentForm.Text },
  buttons: { gap: 16 },
});
