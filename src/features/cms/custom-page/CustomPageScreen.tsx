import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDeeplinkOpener } from '@/features/web-page';
import { type MainStackParamList, MainStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { COLORS, ErrorScreen, Screen, useScreenInsets } from '@/shared/ui';
import { CustomPageWebView } from './CustomPageWebView';
import { useCmsCustomPageHtml } from './useCmsCustomPageHtml';

/** A page that editors have written as HTML, under a route of its own. */
export function CustomPageScreen() {
  const { route } = useRoute<RouteProp<MainStackParamList, typeof MainStackRoutes.CustomPage>>().params;
  const { t } = useTranslation('helpCenter');
  const navigation = useNavigation();
  const openDeeplink = useDeeplinkOpener(route);
  const page = useCmsCustomPageHtml(route);
  const { top, bottom } = useScreenInsets();

  const { name } = page;
  const isEmpty = page.data === '';
  // The empty page has a title bar of its own.
  useLayoutEffect(
    () => navigation.setOptions({ title: name, headerShown: !isEmpty }),
    [navigation, name, isEmpty],
  );

  if (isEmpty) {
    return (
      <View style={[styles.empty, { paddingTop: top, paddingBottom: bottom }]}>
        <ErrorScreen header={t('contentComingSoon')} />
      </View>
    );
  }
  return (
    <Screen scrolls={false} isWide load={page} testID="customPage">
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

const styles = StyleSheet.create({ empty: { flex: 1, backgroundColor: COLORS.Background.Black } });
