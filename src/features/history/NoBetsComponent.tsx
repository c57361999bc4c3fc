import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Typography } from '@/shared/ui';

export function NoBetsComponent() {
  const { t } = useTranslation('bets');
  return (
    <View style={styles.card}>
      <Text style={styles.text}>{t('noBets')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.Background.Card,
  },
  text: { ...Typography.Info, color: COLORS.Text.Primary },
});
