import { ScrollView, StyleSheet, View } from 'react-native';
import { AppConfig } from '@/shared/config';
import { useTranslation } from '@/shared/i18n';
import { links } from '@/shared/platform/links';
import { AdditionalHeader, COLORS, SeparatedList } from '@/shared/ui';
import { documentsOf } from './documents';

/** The legal documents of this build; each opens in the phone's own reader. */
export function DocumentsScreen() {
  const { t } = useTranslation('documents');
  return (
    <View style={styles.screen}>
      <AdditionalHeader title={t('header')} testID="documents.header" />
      <ScrollView contentContainerStyle={styles.content}>
        <SeparatedList
          data={documentsOf(AppConfig).map(({ title, url }) => ({
            title: t(title),
            // A phone without a reader for it has its own way to say so.
            onPress: () => void links.open(url).catch(() => {}),
            testID: `documents.${title}`,
          }))}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
});
