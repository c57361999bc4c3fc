import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '@/shared/ui';

type Props = {
  onPress: () => void;
  loading: boolean;
  type?: 'deposit' | 'withdraw';
};

export function PaymentGuideButton({ onPress, loading, type = 'deposit' }: Props) {
  const { t } = useTranslation('paymentGuide');
  return (
    <Button
      type={ButtonType.Secondary}
      title={t(type === 'deposit' ? 'howToDeposit' : 'howToWithdraw')}
      loading={loading}
      disabled={loading}
      onPress={onPress}
      testID="paymentGuideButton"
    />
  );
}
