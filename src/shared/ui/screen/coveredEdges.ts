import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Edges of the phone that a navigator's header or tab bar keeps free for the screens below it. */
export const CoveredEdges = createContext({ top: false, bottom: false });

/** How far a screen has to stay away from the status bar and from the bar at the bottom. */
export function useScreenInsets() {
  const { top, bottom } = useSafeAreaInsets();
  const covered = useContext(CoveredEdges);
  return { top: covered.top ? 0 : top, bottom: covered.bottom ? 0 : bottom };
}
