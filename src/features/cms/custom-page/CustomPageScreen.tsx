import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useDeeplinkOpener } from '@/features/web-page';
import { type MainStackParamList, MainStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { EmptyComponent, Screen } from '@/shared/ui';
import { CustomPageWebView } from './CustomPageWebView';
import { useCmsCustomPageHtml } from './useCmsCustomPageHtml';

/** A page that editors have written as HTML, under a route of its own. */
export function CustomPageScreen() {
  const { route } = useRoute<RouteProp<MainStackParamList, typeof MainStackRoutes.CustomPage>>().params;
  const { t } = useTranslation('helpCenter');
  const navigation = useNavigation();
  const openDeeplink = useDeeplinkOpener(route);
  const page = useCmsCustomPageHtml(route);

  const { name } = page;
  useLayoutEffect(() => navigation.setOptions({ title: name }), [navigation, name]);

  return (
    <Screen
      scrolls={false}
      isWide
      load={page}
      isEmpty={(html) => !html}
      empty={<EmptyComponent title={t('contentComingSoon')} />}
      testID="customPage"
    >
      {(html) => (
        <CustomPageWebView
          html={html}
          onOpenWebUrl={(url) => navigation.dispatch(StackActions.push(MainStackRoutes.WebPage, { url }))}
          onOpenDeeplink={openDeeplink}
        />
      )}
    </Screen>
  );
}
