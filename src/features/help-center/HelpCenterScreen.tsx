import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type MenuStackParamList, MenuStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { EmptyComponent, Screen, SeparatedList } from '@/shared/ui';
import { LoadingRows } from './LoadingRows';
import { useHelpCenter } from './useHelpCenter';

/** The subjects on which the help centre has answers. */
export function HelpCenterScreen() {
  const { t } = useTranslation(['menu', 'helpCenter']);
  const navigation = useNavigation<NavigationProp<MenuStackParamList>>();
  return (
    <Screen
      header={{ title: t('menu:helpCenter'), testID: 'helpCenter.header' }}
      load={useHelpCenter()}
      placeholder={<LoadingRows />}
      isEmpty={(sections) => sections.length === 0}
      empty={<EmptyComponent title={t('helpCenter:contentComingSoon')} />}
      testID="helpCenter"
    >
      {(sections) => (
        <SeparatedList
          data={sections.map(({ sectionTitle, route }) => ({
            title: sectionTitle ?? '',
            onPress: () => navigation.navigate(MenuStackRoutes.HelpCenterSubsections, { route: route ?? '' }),
            testID: `helpCenter.section.${route}`,
          }))}
        />
      )}
    </Screen>
  );
}
