import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type MainStackParamList, MainStackRoutes } from '@/navigation/routes';
import { isHttpUrl, isWebViewSupportedUrl } from '@/shared/lib/urls';
import type { WebPageHandle } from '@/shared/platform/webPage';
import { useSystemBack, WebPageView } from '@/shared/ui';
import { useDeeplinkOpener } from './useDeeplinkOpener';

/**
 * A web page inside the application. A new window opens a new screen, and links that are no web pages open outside.
 */
export function WebPageScreen() {
  const { url } = useRoute<RouteProp<MainStackParamList, typeof MainStackRoutes.WebPage>>().params;
  const navigation = useNavigation();
  const openLink = useDeeplinkOpener();
  const page = useRef<WebPageHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  useSystemBack(canGoBack, () => page.current?.goBack());

  return (
    <WebPageView
      ref={page}
      source={{ uri: url }}
      shouldLoad={(target) => {
        if (isWebViewSupportedUrl(target)) return true;
        openLink(target);
        return false;
      }}
      onOpenWindow={(target) => {
        if (isHttpUrl(target))
          navigation.dispatch(StackActions.push(MainStackRoutes.WebPage, { url: target }));
        else openLink(target);
      }}
      onNavigate={(state) => setCanGoBack(state.canGoBack)}
      mediaWithoutGesture
      testID="webPage"
    />
  );
}
