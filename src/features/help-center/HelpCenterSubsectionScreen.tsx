import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { MenuStackParamList, MenuStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { AdditionalHeader, COLORS, ErrorScreen } from '@/shared/ui';
import { CollapsibleSubsection } from './CollapsibleSubsection';
import { LoadingRows } from './LoadingRows';
import { useHelpCenter } from './useHelpCenter';

type Route = RouteProp<MenuStackParamList, typeof MenuStackRoutes.HelpCenterSubsections>;

/** The questions on one subject; each unfolds its answer. */
export function HelpCenterSubsectionScreen() {
  const { t } = useTranslation('helpCenter');
  const { route } = useRoute<Route>().params;
  const path = route.startsWith('/') ? route : `/${route}`;
  const { sections, loading } = useHelpCenter();
  const section = sections.find((each) => each.route === path);

  if (!section && !loading) return <ErrorScreen header={t('contentComingSoon')} />;
  return (
    <View style={styles.screen}>
      <AdditionalHeader title={section?.sectionTitle ?? ''} testID="helpCenter.section.header" />
      <ScrollView contentContainerStyle={styles.content}>
        {section ? (
          section.subsections.map((subsection) => (
            <CollapsibleSubsection key={subsection.id} subsection={subsection} />
          ))
        ) : (
          <LoadingRows />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
