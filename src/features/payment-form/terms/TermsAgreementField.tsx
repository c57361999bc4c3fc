import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Checkbox, COLORS, FieldFooter, HtmlContent, readHtmlText, Typography } from '@/shared/ui';
import type { TermsAgreement } from './useTermsAgreement';

type Props = { agreement: TermsAgreement; testID?: string };

/** The terms in the form. After a press without consent `MissedTermsField` shows them instead. */
export const TermsAgreementField = (props: Props): ReactNode =>
  !props.agreement.isTermsMissed && <Terms {...props} />;

/** The terms above the button, where the player looks: their place in the form may be out of view. */
export const MissedTermsField = (props: Props): ReactNode =>
  props.agreement.isTermsMissed && (
    <View style={styles.card}>
      <Terms {...props} />
    </View>
  );

/** Pressing the text opens its links and ticks nothing. */
function Terms({ agreement, testID }: Props) {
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

/** The text is beside the box and needs no paragraph margins. */
const TAGS = { p: {} };

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 16, backgroundColor: COLORS.PaymentForm.Background },
  row: { flexDirection: 'row', gap: 8 },
  terms: { flex: 1 },
  text: { ...Typography.Info, color: COLORS.PaymentForm.Text },
});
