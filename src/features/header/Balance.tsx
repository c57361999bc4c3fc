import { StyleSheet, Text, View } from 'react-native';
import { useCurrency } from '@/entities/app-config';
import { useProfile } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { formatMoneyShort } from '@/shared/lib/money';
import { COLORS, Typography } from '@/shared/ui';

/** All that the player can play with, or the words that it is in a game. */
export function Balance({ inGameBalance }: { inGameBalance: boolean }) {
  const { t } = useTranslation('balance');
  const currency = useCurrency();
  const total = useProfile(({ profile }) => {
    const { amount, bonusAmount } = profile?.balance ?? {};
    return (amount ?? 0) + (bonusAmount ?? 0);
  });
  return (
    <View style={styles.container} testID="header.balance.container">
      <Text
        // Grows as far as the buttons beside it: larger letters would cut the amount.
        maxFontSizeMultiplier={1.3}
        numberOfLines={1}
        ellipsizeMode="tail"
        style={styles.value}
        testID="header.balance.value"
      >
        {inGameBalance ? t('inGame') : formatMoneyShort(total, currency)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexShrink: 1 },
  value: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Primary },
});
