import { StackActions, useNavigation } from '@react-navigation/native';
import { getCustomPageRoute, MainStackRoutes } from '@/navigation/routes';
import { getDeeplinkScheme } from '@/shared/config';
import { usePageLinks } from '@/shared/ui';

/** The page of the CMS that a link of the brand's scheme opens; undefined for other links. */
export function parseCustomPageDeeplinkRoute(link: string): string | undefined {
  const prefix = `${getDeeplinkScheme()}://`;
  return link.startsWith(prefix) ? getCustomPageRoute(link.slice(prefix.length)) : undefined;
}

/** Opens links that a web page may not load itself. A link to `ownRoute`, the page's own route, does nothing. */
export function useDeeplinkOpener(ownRoute?: string): (link: string) => void {
  const navigation = useNavigation();
  const openOutside = usePageLinks();
  return (link) => {
    const route = parseCustomPageDeeplinkRoute(link);
    if (!route) openOutside(link);
    else if (route !== ownRoute)
      navigation.dispatch(StackActions.push(MainStackRoutes.CustomPage, { route }));
  };
}
