import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { GuideAndNotice, type GuideAndNoticeProps, type PaymentMethod } from '@/features/payment-form';
import { useTranslation } from '@/shared/i18n';
import { clipboard } from '@/shared/platform/clipboard';
import { COLORS, showToastError, showToastSuccess, Typography } from '@/shared/ui';
import { DetailRow } from './DetailRow';
import { useCopyWithReset } from './useCopyWithReset';

type Props = GuideAndNoticeProps & NonNullable<PaymentMethod['manualDetails']>;

const ROWS = ['accountNumber', 'ifsc', 'bankName', 'holderName', 'upiId'] as const;
const ID = 'deposit.manualDetails';

/** Where the player sends the money: details to copy, or a code for his payment application. */
export function ManualDepositDetails({ qrCode, ...props }: Props) {
  const { t } = useTranslation(['depositScreen', 'errors']);
  const { copiedValue, setCopied } = useCopyWithReset();
  const [brokenCode, setBrokenCode] = useState<string>();
  const rows = ROWS.flatMap((name) => (props[name] ? [{ name, value: props[name] }] : []));

  const copy = async (value: string) => {
    try {
      await clipboard.write(value);
    } catch {
      showToastError(t('errors:smthWentWrong'));
      return;
    }
    setCopied(value);
    showToastSuccess(t('depositScreen:manualDeposit.copied'));
  };

  return (
    <View style={styles.details}>
      <Text style={styles.text} testID={`${ID}.description`}>
        {t('depositScreen:manualDeposit.description')}
      </Text>
      {rows.length > 0 && (
        <View>
          {rows.map(({ name, value }) => (
            <DetailRow
              key={name}
              label={t(`depositScreen:manualDeposit.${name}`)}
              value={value}
              isCopied={value === copiedValue}
              onCopy={(text) => void copy(text)}
              testID={`${ID}.${name}`}
            />
          ))}
        </View>
      )}
      {qrCode && qrCode !== brokenCode ? (
        <>
          <View style={styles.divider} testID={`${ID}.qrCode.divider`}>
            <View style={styles.line} />
            <Text style={styles.text}>{t('depositScreen:manualDeposit.orScanQr')}</Text>
            <View style={styles.line} />
          </View>
          <View style={styles.code} testID={`${ID}.qrCode`}>
            <Image
              accessibilityLabel={t('depositScreen:manualDeposit.scanQrTitle')}
              source={{ uri: qrCode }}
              resizeMode="contain"
              onError={() => setBrokenCode(qrCode)}
              style={styles.picture}
              testID={`${ID}.qrCode.image`}
            />
            <View style={styles.words}>
              <Text style={styles.title} testID={`${ID}.qrCode.title`}>
                {t('depositScreen:manualDeposit.scanQrTitle')}
              </Text>
              <Text style={styles.text} testID={`${ID}.qrCode.description`}>
                {t('depositScreen:manualDeposit.scanQrDescription')}
              </Text>
            </View>
          </View>
        </>
      ) : null}
      <GuideAndNotice {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: 16 },
  text: { ...Typography.Info, color: COLORS.PaymentForm.ManualDescriptionText },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: COLORS.PaymentForm.InputBorder },
  code: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 100, height: 100, borderRadius: 8, backgroundColor: COLORS.White },
  words: { flex: 1, gap: 4 },
  title: { ...Typography.TitleBold, color: COLORS.PaymentForm.Text },
});
