import { StackActions, useNavigation } from '@react-navigation/native';
import { getCustomPageRoute, MainStackRoutes } from '@/navigation/routes';
import { getDeeplinkScheme } from '@/shared/config';
import { openExternalUrl } from '@/shared/ui';

/** The page of the server's that a link of the brand's scheme leads to; nothing for every other link. */
export function parseCustomPageDeeplinkRoute(link: string): string | undefined {
  const prefix = `${getDeeplinkScheme()}://`;
  return link.startsWith(prefix) ? getCustomPageRoute(link.slice(prefix.length)) : undefined;
}

/** Opens what a web page may not load itself. A link to `ownRoute`, the page that it stands on, does nothing. */
export function useDeeplinkOpener(ownRoute?: string): (link: string) => void {
  const navigation = useNavigation();
  return (link) => {
    const route = parseCustomPageDeeplinkRoute(link);
    if (!route) void openExternalUrl(link);
    else if (route !== ownRoute)
      navigation.dispatch(StackActions.push(MainStackRoutes.CustomPage, { route }));
  };
}
