import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Typography } from '@/shared/ui';
import { UpdateProgressBar } from './UpdateProgressBar';

export function ForceUpdatePage() {
  const { t } = useTranslation('forceUpdatePage');
  return (
    <View style={styles.page} testID="forceUpdate.page">
      <Text style={styles.title}>{t('title')}</Text>
      <UpdateProgressBar />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 16,
    backgroundColor: COLORS.Background.Black,
  },
  title: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
});
