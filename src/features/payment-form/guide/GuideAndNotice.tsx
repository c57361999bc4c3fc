import { StyleSheet, Text } from 'react-native';
import type { PaymentConfig } from '@/entities/payment-methods';
import { COLORS, Typography } from '@/shared/ui';
import { PaymentGuideButton } from './PaymentGuideButton';
import type { PaymentGuide } from './usePaymentGuide';

export type GuideAndNoticeProps = {
  paymentGuideId: string | null | undefined;
  guide: Pick<PaymentGuide, 'open' | 'loading'>;
  presets: Pick<PaymentConfig, 'additionalInfo' | 'additionalInfoColor'>;
  type: 'deposit' | 'withdraw';
};

/** How the method works, and what the casino adds to it. */
export const GuideAndNotice = ({ paymentGuideId, guide, presets, type }: GuideAndNoticeProps) => (
  <>
    {paymentGuideId ? (
      <PaymentGuideButton type={type} loading={guide.loading} onPress={() => void guide.open()} />
    ) : null}
    {presets.additionalInfo ? (
      <Text style={[styles.notice, !!presets.additionalInfoColor && { color: presets.additionalInfoColor }]}>
        {presets.additionalInfo}
      </Text>
    ) : null}
  </>
);

const styles = StyleSheet.create({
  notice: {
    ...Typography.Info,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: COLORS.PaymentForm.InputBorder,
    color: COLORS.PaymentForm.LimitText,
  },
});
