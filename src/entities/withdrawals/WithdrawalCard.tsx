import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTransactionsLocales, type WalletTransaction } from '@/entities/transactions';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, OperationCard, Typography } from '@/shared/ui';

type Props = {
  data: WalletTransaction;
  /** Drawn beside the status. */
  statusAccessory?: ReactNode;
  statusColorOverride?: string;
};

/** One withdrawal in the player's list; while it waits, he can take it back. */
export function WithdrawalCard({ data, statusAccessory, statusColorOverride }: Props) {
  const { t } = useTranslation('withdrawals');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const locales = useTransactionsLocales();
  const { id, type, status, amount, createdAt, paymentMethod, withdrawalId } = data;
  const testID = `withdrawals.list.item.${id}`;
  const cancelId = status === 'PENDING' && withdrawalId ? Number(withdrawalId) : 0;

  return (
    <OperationCard
      idTitle={t('withdrawalId')}
      id={id}
      createdAt={createdAt}
      amount={locales.getAmountLocale(type, amount, status)}
      rightFooterText={locales.getStatusLocale(status, type)}
      rightFooterTextColor={statusColorOverride ?? locales.getStatusColor(status, type)}
      rightFooterAccessory={statusAccessory}
      MainDataComponent={
        <View style={styles.info} testID={`${testID}.info.container`}>
          <Text style={styles.method} testID={`${testID}.paymentMethod`}>
            {paymentMethod}
          </Text>
          {Number.isInteger(cancelId) && cancelId > 0 && (
            <Button
              type={ButtonType.Link}
              title={t('cancel')}
              onPress={() => navigation.navigate(ProfileStackRoutes.WithdrawalCancel, { id: cancelId })}
              testID={`${testID}.cancel.button`}
            />
          )}
        </View>
      }
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  method: { ...Typography.TitleBold, flexShrink: 1, color: COLORS.Text.Primary },
});
