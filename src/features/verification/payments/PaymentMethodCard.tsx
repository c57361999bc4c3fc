import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { dateStringToFormatDate } from '@/shared/lib/dates';
import { Button, COLORS, Panel, Typography } from '@/shared/ui';
import { RejectionReasonHint } from './RejectionReasonHint';

type Field = { label: string; value: string };

type Props = {
  type?: Field;
  number: Field;
  createdAt?: string | null;
  status?: string;
  isVerified: boolean;
  /** The server's text, when the verification was refused. */
  rejectionReason?: string | null | false;
  /** Missing when there is nothing to verify now. */
  onVerify?: () => void;
  testID: string;
};

/** One of the player's bank accounts or cards, with the state of its verification. */
export function PaymentMethodCard({ type, number, createdAt, status, isVerified, ...props }: Props) {
  const { t } = useTranslation('paymentsScreen');
  const { rejectionReason, onVerify, testID } = props;
  return (
    <Panel divided padding={12} testID={testID}>
      <View style={[styles.row, styles.top]}>
        {type && <Labelled {...type} />}
        <Text style={styles.date}>{dateStringToFormatDate(createdAt, { withTime: true })}</Text>
      </View>
      <View style={[styles.row, styles.middle]}>
        <Labelled {...number} isStrong />
      </View>
      <View style={[styles.row, styles.bottom]}>
        <View style={styles.status}>
          <Text style={[styles.text, isVerified && styles.verified]} testID={`${testID}.status`}>
            {status}
          </Text>
          {rejectionReason && (
            <RejectionReasonHint reason={rejectionReason} testID={`${testID}.rejectionHint`} />
          )}
        </View>
        {onVerify && (
          <Button
            title={t('bankAccounts.verify')}
            onPress={onVerify}
            containerStyle={styles.verify}
            testID={`${testID}.verify`}
          />
        )}
      </View>
    </Panel>
  );
}

/** A number that does not fit beside its label moves below it, whole. */
const Labelled = ({ label, value, isStrong }: Field & { isStrong?: boolean }) => (
  <View style={styles.labelled}>
    <Text style={[styles.text, styles.label]}>{`${label}:`}</Text>
    <Text style={[styles.text, isStrong && styles.strong]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  top: { paddingBottom: 8 },
  middle: { paddingVertical: 12 },
  bottom: { minHeight: 40, paddingTop: 8 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  labelled: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  label: { color: COLORS.Text.Info },
  strong: { fontFamily: Typography.TitleBold.fontFamily },
  date: { ...Typography.Info, flexGrow: 1, color: COLORS.Text.Info, textAlign: 'right' },
  status: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  verified: { color: COLORS.Text.Success },
  verify: { height: 32, paddingHorizontal: 20 },
});
