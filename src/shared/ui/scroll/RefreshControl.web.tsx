import { type PropsWithChildren, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { COLORS } from '../theme';

type Props = {
  refreshing: boolean;
  onRefresh?: () => void;
  progressViewOffset?: number;
  testID?: string;
};

/** How far the content must be pulled to refresh. */
const THRESHOLD = 64;

/**
 * Browsers have no pull to refresh inside a page, so this one handles touches that drag the content down from its
 * top. The scroll view renders itself inside the control.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  testID,
  ...view
}: PropsWithChildren<Props & ViewProps>) {
  const box = useRef<View>(null);
  const start = useRef<number>(undefined);
  const [pull, setPull] = useState(0);

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    const scroller = (box.current as unknown as HTMLElement | null)?.firstElementChild;
    start.current = scroller?.scrollTop === 0 ? nativeEvent.touches[0]?.pageY : undefined;
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const y = nativeEvent.touches[0]?.pageY;
    if (start.current !== undefined && y !== undefined)
      setPull(Math.max(0, Math.min(THRESHOLD, (y - start.current) / 2)));
  };
  const end = () => {
    if (pull >= THRESHOLD) onRefresh?.();
    setPull(0);
  };

  return (
    <View {...view} ref={box} onTouchStart={begin} onTouchMove={move} onTouchEnd={end} testID={testID}>
      {view.children}
      {(refreshing || pull > 0) && (
        <View style={[styles.spinner, { top: progressViewOffset + (refreshing ? 16 : pull / 2) }]}>
          <ActivityIndicator color={COLORS.White} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    pointerEvents: 'none',
    backgroundColor: COLORS.Background.Card,
  },
});
