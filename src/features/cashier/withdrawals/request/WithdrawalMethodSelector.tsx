import { StyleSheet, Text, View } from 'react-native';
import { type PaymentMethod, PaymentMethodItem } from '@/features/payment-form';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';

type Props = {
  selectedMethod: PaymentMethod;
  allMethods: readonly PaymentMethod[];
  onPress: () => void;
};

/** How the money is paid out, and the way to the other methods where there are any. */
export function WithdrawalMethodSelector({ selectedMethod, allMethods, onPress }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  return (
    <>
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          {t('selectMethod')}
        </Text>
        {allMethods.length > 1 && (
          <Button
            type={ButtonType.Link}
            title={t('allMethods')}
            onPress={onPress}
            testID="withdrawal.allMethods"
          />
        )}
      </View>
      <PaymentMethodItem method={selectedMethod} selected showLimits={false} onPress={onPress} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...Typography.TitleBold, flexShrink: 1, color: COLORS.PaymentForm.Header },
});
