import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { TransactionCard, type TransactionCardProps } from '@/entities/transactions';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';

/** One withdrawal in the player's list; while it waits, he can take it back, or complete it on its payment page. */
export function WithdrawalCard(props: TransactionCardProps) {
  const { t } = useTranslation('withdrawals');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const { id, status, paymentMethod, withdrawalId, redirectUrl } = props.data;
  const testID = `withdrawals.list.item.${id}`;
  const isWaiting = status === 'PENDING';
  const cancelId = isWaiting && withdrawalId ? Number(withdrawalId) : 0;

  return (
    <TransactionCard {...props} idTitle={t('withdrawalId')} testID={testID}>
      <View style={styles.info} testID={`${testID}.info.container`}>
        <Text style={styles.method} testID={`${testID}.paymentMethod`}>
          {paymentMethod}
        </Text>
        {isWaiting && redirectUrl && (
          <Button
            type={ButtonType.Link}
            title={t('complete')}
            onPress={() => navigation.navigate(ProfileStackRoutes.WithdrawalGate, { url: redirectUrl })}
            testID={`${testID}.complete.button`}
          />
        )}
        {Number.isInteger(cancelId) && cancelId > 0 && (
          <Button
            type={ButtonType.Link}
            title={t('cancel')}
            onPress={() => navigation.navigate(ProfileStackRoutes.WithdrawalCancel, { id: cancelId })}
            testID={`${testID}.cancel.button`}
          />
        )}
      </View>
    </TransactionCard>
  );
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  method: { ...Typography.TitleBold, flex: 1, color: COLORS.Text.Primary },
});
