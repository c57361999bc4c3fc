import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Checkbox, COLORS, FieldFooter, HtmlContent, readHtmlText, Typography } from '@/shared/ui';
import type { TermsAgreement } from './useTermsAgreement';

type Props = { agreement: TermsAgreement; testID?: string };

/** The terms of a payment with the box to tick. Pressing the text opens its links and ticks nothing. */
export function TermsAgreementField({ agreement, testID }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  const { terms, termsAccepted, setTermsAccepted, isTermsMissed } = agreement;
  if (!terms) return null;
  return (
    <View>
      <View style={styles.row} testID={testID}>
        <Checkbox
          checked={termsAccepted}
          onChange={() => setTermsAccepted(!termsAccepted)}
          color={COLORS.PaymentForm.Text}
          accessibilityLabel={readHtmlText(terms)}
          testID={testID && `${testID}.checkbox`}
        />
        <HtmlContent
          html={terms}
          baseStyle={styles.text}
          tagsStyles={TAGS}
          style={styles.terms}
          testID={testID && `${testID}.text`}
        />
      </View>
      <FieldFooter
        error={isTermsMissed ? t('errors.required') : undefined}
        testID={testID && `${testID}.footer`}
      />
    </View>
  );
}

/** The words stand beside the box, without the distances of a long text. */
const TAGS = { p: {} };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  terms: { flex: 1 },
  text: { ...Typography.Info, color: COLORS.PaymentForm.Text },
});
