import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type MenuStackParamList, MenuStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { AdditionalHeader, COLORS, ErrorPlaceholder, SeparatedList } from '@/shared/ui';
import { LoadingRows } from './LoadingRows';
import { useHelpCenter } from './useHelpCenter';

/** The subjects on which the help centre has answers. */
export function HelpCenterScreen() {
  const { t } = useTranslation('menu');
  const navigation = useNavigation<NavigationProp<MenuStackParamList>>();
  const { sections, loading, error, refetch } = useHelpCenter();
  return (
    <View style={styles.screen}>
      <AdditionalHeader title={t('helpCenter')} testID="helpCenter.header" />
      {error ? (
        <ErrorPlaceholder onRetry={() => void refetch().catch(() => {})} testID="helpCenter.error" />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          {loading && <LoadingRows />}
          <SeparatedList
            data={sections.map(({ sectionTitle, route }) => ({
              title: sectionTitle ?? '',
              onPress: () =>
                navigation.navigate(MenuStackRoutes.HelpCenterSubsections, { route: route ?? '' }),
              testID: `helpCenter.section.${route}`,
            }))}
          />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
});
