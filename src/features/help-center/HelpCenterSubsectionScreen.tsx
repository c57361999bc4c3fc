import { type RouteProp, useRoute } from '@react-navigation/native';
import type { MenuStackParamList, MenuStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { ErrorScreen, Screen } from '@/shared/ui';
import { CollapsibleSubsection } from './CollapsibleSubsection';
import { LoadingRows } from './LoadingRows';
import { useHelpCenter } from './useHelpCenter';

type Route = RouteProp<MenuStackParamList, typeof MenuStackRoutes.HelpCenterSubsections>;

/** The questions on one subject; each unfolds its answer. */
export function HelpCenterSubsectionScreen() {
  const { t } = useTranslation('helpCenter');
  const { route } = useRoute<Route>().params;
  const path = route.startsWith('/') ? route : `/${route}`;
  const helpCenter = useHelpCenter();
  const section = helpCenter.data?.find((each) => each.route === path);

  if (helpCenter.data && !section?.subsections.length) return <ErrorScreen header={t('contentComingSoon')} />;
  return (
    <Screen
      header={{ title: section?.sectionTitle ?? '', testID: 'helpCenter.section.header' }}
      load={{ ...helpCenter, data: helpCenter.data && section?.subsections }}
      placeholder={<LoadingRows />}
      contentStyle={{ gap: 8 }}
      testID="helpCenter.section"
    >
      {(questions) =>
        questions.map((question) => <CollapsibleSubsection key={question.id} subsection={question} />)
      }
    </Screen>
  );
}
