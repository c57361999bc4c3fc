import {
  NavigationContainer as LibraryContainer,
  type LinkingOptions,
  type NavigationContainerRef,
} from '@react-navigation/native';
import { type ComponentProps, type RefObject, useEffect, useRef, useState } from 'react';

type Props<ParamList extends {}> = Omit<ComponentProps<typeof LibraryContainer<ParamList>>, 'ref'> & {
  ref: RefObject<NavigationContainerRef<ParamList> | null>;
};

/** The library waits this long for a step back in the history. */
const SETTLED_MS = 1_200;

/**
 * In a browser the library only syncs with the page's address. Links that are opened inside the page, and pressed
 * notifications, are handled here as on a phone.
 */
export function NavigationContainer<ParamList extends {}>({
  ref,
  linking,
  onStateChange,
  ...props
}: Props<ParamList>) {
  useEffect(() => linking?.subscribe?.((url) => follow(url, linking, ref.current)), [linking, ref]);

  // Embedded pages add steps of their own to the history. The library's way back may end on one of them, which leaves
  // the address of a closed screen.
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const correctAddress = () => {
    const state = ref.current?.getRootState();
    const path = state && linking?.getPathFromState?.(state);
    if (path && path.split('?')[0] !== location.pathname) history.replaceState(history.state, '', path);
  };

  const returnFocus = useReturningFocus(ref);

  return (
    <LibraryContainer
      {...props}
      ref={ref}
      linking={linking}
      // Route names are no page titles.
      documentTitle={{ enabled: false }}
      onStateChange={(state) => {
        onStateChange?.(state);
        returnFocus();
        clearTimeout(settling.current);
        settling.current = setTimeout(correctAddress, SETTLED_MS);
      }}
    />
  );
}

/** A covered screen is hidden, and the browser drops its focus. This restores it when the player comes back. */
function useReturningFocus<ParamList extends {}>(ref: RefObject<NavigationContainerRef<ParamList> | null>) {
  const [focused] = useState(() => new Map<string, HTMLElement>());
  useEffect(() => {
    const remember = ({ target }: FocusEvent) => {
      const screen = ref.current?.getCurrentRoute()?.key;
      if (screen && target instanceof HTMLElement) focused.set(screen, target);
    };
    document.addEventListener('focusin', remember);
    return () => document.removeEventListener('focusin', remember);
  }, [focused, ref]);

  return () => {
    for (const [screen, element] of focused) if (!element.isConnected) focused.delete(screen);
    const { activeElement } = document;
    const isLost = activeElement === document.body || activeElement?.getClientRects().length === 0;
    const screen = ref.current?.getCurrentRoute()?.key;
    if (isLost && screen) focused.get(screen)?.focus({ preventScroll: true });
  };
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
