import { type ReactNode, useContext, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { errorReporting } from '@/shared/platform/errorReporting';
import { ErrorBoundary, ErrorPlaceholder, useResetBoundariesKey } from '../errors';
import { StepContext, watchSteps } from '../focus/useStepFocus';
import { AdditionalHeader } from '../header';
import { COLORS } from '../theme';
import { CoveredEdges, useScreenInsets } from './coveredEdges';

type Props = {
  /** What the navigator renders around the screen. */
  hasHeader?: boolean;
  hasTabBar?: boolean;
  children: ReactNode;
};

/** Navigators wrap each screen in it: an error boundary, and the safe areas that the screen has to handle itself. */
export function ScreenLayout({ hasHeader = false, hasTabBar = false, children }: Props) {
  const outer = useContext(CoveredEdges);
  const top = outer.top || hasHeader;
  const bottom = outer.bottom || hasTabBar;
  const resetKey = useResetBoundariesKey();
  const edges = useMemo(() => ({ top, bottom }), [top, bottom]);
  const [steps] = useState(watchSteps);
  return (
    <CoveredEdges.Provider value={edges}>
      <ErrorBoundary
        resetKeys={[resetKey]}
        onError={(error) => errorReporting.captureException(error)}
        fallback={(_error, retry) => <FailedScreen onRetry={retry} />}
      >
        <StepContext.Provider value={steps}>{children}</StepContext.Provider>
      </ErrorBoundary>
    </CoveredEdges.Provider>
  );
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const { top } = useScreenInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]} testID="screen.failed">
      <AdditionalHeader />
      <ErrorPlaceholder onRetry={onRetry} testID="screen.failed.error" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.Background.Black } });
