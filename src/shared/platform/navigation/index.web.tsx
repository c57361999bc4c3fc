import {
  NavigationContainer as LibraryContainer,
  type LinkingOptions,
  type NavigationContainerRef,
} from '@react-navigation/native';
import { type ComponentProps, type RefObject, useEffect } from 'react';

type Props<ParamList extends {}> = Omit<ComponentProps<typeof LibraryContainer<ParamList>>, 'ref'> & {
  ref: RefObject<NavigationContainerRef<ParamList> | null>;
};

/**
 * In a browser the library follows the page's address only, in both directions. Links that come up inside the page,
 * and pressed notifications, are followed here as the phone's version does it.
 */
export function NavigationContainer<ParamList extends {}>({ ref, linking, ...props }: Props<ParamList>) {
  useEffect(() => linking?.subscribe?.((url) => follow(url, linking, ref.current)), [linking, ref]);
  // The names of the screens are no titles for a page.
  return <LibraryContainer {...props} ref={ref} linking={linking} documentTitle={{ enabled: false }} />;
}

function follow<ParamList extends {}>(
  url: string,
  linking: LinkingOptions<ParamList>,
  navigation: NavigationContainerRef<ParamList> | null,
) {
  const prefix = linking.prefixes.find((start) => url.startsWith(start));
  if (!navigation || prefix === undefined || linking.filter?.(url) === false) return;
  const state = linking.getStateFromPath?.(url.slice(prefix.length));
  const action = state && linking.getActionFromState?.(state);
  if (action) navigation.dispatch(action);
}
