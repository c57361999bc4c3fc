import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Edges of the phone that a navigator's header or tab bar already keeps free, or that a sheet does not reach. */
export const CoveredEdges = createContext({ top: false, bottom: false });

/** The insets that a screen, or its header, has to apply itself. */
export function useScreenInsets() {
  const { top, bottom } = useSafeAreaInsets();
  const covered = useContext(CoveredEdges);
  return { top: covered.top ? 0 : top, bottom: covered.bottom ? 0 : bottom };
}
