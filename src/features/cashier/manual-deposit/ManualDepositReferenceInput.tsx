import type { Control } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { GuideAndNotice, type GuideAndNoticeProps, inputLook } from '@/features/payment-form';
import { useTranslation } from '@/shared/i18n';
import { cleanWords, withoutBlanks } from '@/shared/lib/typedText';
import { ClearButton, COLORS, Input, Typography, useTextField, WarningPanel } from '@/shared/ui';
import { REFERENCE_NUMBER_REGEX } from '../deposits';

type Props = GuideAndNoticeProps & {
  control: Control<{ referenceNumber: string }>;
  /** Why the casino does not take the reference; the word "support" completes it. */
  serverError: string | undefined;
  onErrorClear?: () => void;
  /** Takes no touches while the reference is being sent. */
  disabled?: boolean;
};

/** The number by which the casino finds the player's transfer. */
export function ManualDepositReferenceInput(props: Props) {
  const { control, serverError, onErrorClear, disabled, ...guideProps } = props;
  const { t } = useTranslation('depositScreen');
  const { ref, ...field } = useTextField({
    control,
    name: 'referenceNumber',
    rules: {
      required: t('manualDeposit.referenceNumber.required'),
      pattern: { value: REFERENCE_NUMBER_REGEX, message: t('manualDeposit.referenceNumber.error') },
    },
  });
  const edit = (text: string) => {
    // Copied references often have spaces or invisible marks around them, and people write long numbers in groups.
    const words = cleanWords(text);
    field.onChange(/^[0-9 ]+$/.test(words) ? withoutBlanks(words) : words);
    if (serverError) onErrorClear?.();
  };
  const support = t('manualDeposit.errorMessage.support');
  return (
    <View style={[styles.column, disabled && styles.disabled]}>
      <Text style={styles.description}>{t('manualDeposit.referenceNumber.description')}</Text>
      <Input
        {...inputLook}
        ref={ref}
        placeholder={t('manualDeposit.referenceNumber.placeholder')}
        value={field.value}
        onChangeText={edit}
        onBlur={field.onBlur}
        error={field.error}
        errorText={field.errorText}
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        rightIconComponent={field.value ? <ClearButton onPress={() => edit('')} /> : undefined}
        testID="deposit.reference"
      />
      {serverError ? (
        <View style={styles.ground}>
          <WarningPanel announcement={`${serverError}${support}`} style={styles.error}>
            <Text style={styles.warning}>
              {serverError}
              <Text style={styles.support}>{support}</Text>
            </Text>
          </WarningPanel>
        </View>
      ) : null}
      <GuideAndNotice {...guideProps} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  disabled: { pointerEvents: 'none' },
  description: { ...Typography.Info, color: COLORS.PaymentForm.ManualDescriptionText },
  // Payment forms can be light, and warnings are written for dark grounds.
  ground: { borderRadius: 16, backgroundColor: COLORS.Background.Black },
  error: { padding: 12 },
  warning: { ...Typography.Info, color: COLORS.Text.Warning },
  support: { color: COLORS.Text.Brand, textDecorationLine: 'underline' },
});
