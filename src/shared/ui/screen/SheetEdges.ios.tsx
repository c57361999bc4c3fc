import { forwardRef, type ReactNode, useContext } from 'react';
import type { View } from 'react-native';
import { InnerScreen, ScreenContext, type ScreenProps } from 'react-native-screens';
import { CoveredEdges } from './coveredEdges';

const SHEETS: readonly unknown[] = ['modal', 'pageSheet', 'formSheet'];

/** A sheet begins below the status bar, and lies over a tab bar. */
const SHEET_EDGES = { top: true, bottom: false };

/** A screen with its header. `stackPresentation` is the stack's decision, also for routes that leave it open. */
const PresentedScreen = forwardRef<View, ScreenProps>(({ children, ...props }, ref) => {
  const outer = useContext(CoveredEdges);
  return (
    <InnerScreen {...props} ref={ref}>
      <CoveredEdges.Provider value={SHEETS.includes(props.stackPresentation) ? SHEET_EDGES : outer}>
        {children}
      </CoveredEdges.Provider>
    </InnerScreen>
  );
});

/**
 * Tells the screens of a stack which of them are sheets. `useSafeAreaInsets` doesn't: it has the window's insets, also
 * in a sheet.
 */
export const SheetEdges = ({ children }: { children: ReactNode }) => (
  <ScreenContext.Provider value={PresentedScreen}>{children}</ScreenContext.Provider>
);
