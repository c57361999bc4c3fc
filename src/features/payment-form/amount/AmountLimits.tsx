import { StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, ErrorRegion, Typography } from '@/shared/ui';
import { formatWhole, type MethodLimits, readLimits } from './limits';

type Props = {
  limits: MethodLimits;
  currency: string;
  /** The limit that the amount breaks, and what a screen reader says about it. */
  broken?: 'min' | 'max';
  errorText?: string;
  testID?: string;
};

/** The limits below the amount; a broken one stands out. */
export function AmountLimits({ limits, currency, broken, errorText, testID }: Props) {
  const { t } = useTranslation('depositScreen');
  const { min, max } = readLimits(limits);
  const part = (name: 'min' | 'max', limit: number) => (
    <Text style={broken === name && styles.broken}>
      {`${t(name === 'min' ? 'limitMin' : 'limitMax')}\u00a0${formatWhole(limit, currency)}`}
    </Text>
  );
  return (
    <ErrorRegion error={broken && errorText}>
      {min === undefined && max === undefined ? null : (
        <Text style={styles.line} testID={testID}>
          <Text style={broken && styles.broken}>{t('limitHeader')} </Text>
          {min !== undefined && part('min', min)}
          {min !== undefined && max !== undefined && ' - '}
          {max !== undefined && part('max', max)}
        </Text>
      )}
      {broken && <Text style={styles.spoken}>{errorText}</Text>}
    </ErrorRegion>
  );
}

const styles = StyleSheet.create({
  line: { ...Typography.Info, marginTop: 4, color: COLORS.PaymentForm.LimitText },
  broken: { color: COLORS.Text.Error },
  // Everybody else sees it by the colour.
  spoken: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
