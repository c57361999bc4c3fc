import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { hasLetter, hasLowercaseLetter, hasUppercaseLetter } from '@/shared/lib/letters';
import { hasDigit, hasSpecialCharacter, type ResolvedPasswordPolicy } from '@/shared/lib/passwordPolicy';
import { ValidationErrorIcon, ValidationSuccessIcon } from '../icons';
import { COLORS, Typography } from '../theme';
import { Tooltip } from '../tooltip';

type Props = {
  password: string;
  policy: ResolvedPasswordPolicy;
};

/** The policy's rules in a bubble above the field, each marked as met or not. */
export function PasswordRules({ password, policy }: Props) {
  const { t } = useTranslation('passwordInput');
  const { minPasswordLength: min, maxPasswordLength: max } = policy;
  const needsCase = policy.requireUppercaseLetter || policy.requireLowercaseLetter;
  const rules = [
    {
      isShown: true,
      isMet: password.length >= min && password.length <= max,
      label: t('tooltipCharacters', { min, max }),
    },
    {
      isShown: policy.requireUppercaseLetter,
      isMet: hasUppercaseLetter(password),
      label: t('tooltipUppercase'),
    },
    {
      isShown: policy.requireLowercaseLetter,
      isMet: hasLowercaseLetter(password),
      label: t('tooltipLowercase'),
    },
    { isShown: policy.requireAnyLetter && !needsCase, isMet: hasLetter(password), label: t('tooltipLetter') },
    { isShown: policy.requireNumber, isMet: hasDigit(password), label: t('tooltipNumber') },
    {
      isShown: policy.requireSpecialCharacter,
      isMet: hasSpecialCharacter(password),
      label: t('tooltipSpecialChar'),
    },
  ];

  return (
    <Tooltip visible centering bottom={70} style={styles.bubble}>
      <Text style={styles.heading}>{t('tooltipHeader')}</Text>
      {rules.map(
        ({ isShown, isMet, label }) =>
          isShown && (
            <View key={label} style={styles.rule}>
              {isMet ? (
                <ValidationSuccessIcon />
              ) : (
                <ValidationErrorIcon color={password ? COLORS.Icons.Error : COLORS.Icons.Tertiary} />
              )}
              <Text style={styles.label}>{label}</Text>
            </View>
          ),
      )}
    </Tooltip>
  );
}

const styles = StyleSheet.create({
  // It covers the field above, which must stay pressable.
  bubble: { gap: 4, pointerEvents: 'none' },
  heading: { ...Typography.Info, color: COLORS.Text.Info },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { ...Typography.ButtonSmallSemibold, color: COLORS.Text.Primary },
});
