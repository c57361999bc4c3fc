import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useCurrency } from '@/entities/profile';
import { AutoplayCarousel, COLORS, FailedPlaceholder, Skeleton, SkeletonText, Typography } from '@/shared/ui';
import { useNavigateToGame } from '../useNavigateToGame';
import { type TopWinner, useTopWinners } from '../useTopWinners';
import type { WinnersTableMode } from '../useWinnersTable';
import { getWinKey } from '../winText';
import { PaneItem } from './PaneItem';

type Props = {
  categorySlugs?: string[];
  title?: string | null;
  mode?: WinnersTableMode | null;
  /** Whether the wins advance by themselves: only while they are visible. */
  isInView?: boolean;
};

const AUTOPLAY_INTERVAL_MS = 4_000;
const GAP = 8;

/** Wins in a carousel; a press opens the game. Renders nothing when there are none. */
export function WinnersPane({ categorySlugs, title, mode, isInView = true }: Props) {
  const { winners, currency, loading, hasFailed, refetch } = useTopWinners({ categorySlugs, mode });
  const playersCurrency = useCurrency();
  const { navigateToGame, openingWin } = useNavigateToGame<TopWinner>();
  const isFocused = useIsFocused();
  const size = usePaneSize();

  if (hasFailed) {
    return (
      <FailedPlaceholder onRetry={() => void refetch().catch(() => {})} testID="winners.pane.failed">
        <WinnersPaneSkeleton />
      </FailedPlaceholder>
    );
  }
  if (winners.length === 0) return loading ? <WinnersPaneSkeleton /> : null;
  return (
    <View style={styles.pane} testID="winners.pane">
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <AutoplayCarousel
        items={winners}
        keyOf={getWinKey}
        itemSize={size.width}
        inset={16 - GAP}
        height={size.height}
        intervalMs={AUTOPLAY_INTERVAL_MS}
        isActive={isFocused && isInView && !openingWin}
        renderItem={(win, tabIndex) => (
          <View style={[styles.page, { height: size.height }]}>
            <PaneItem
              win={win}
              tabIndex={tabIndex}
              currency={currency || playersCurrency}
              isOpening={win === openingWin}
              onPress={(pressed) => void navigateToGame(pressed)}
            />
          </View>
        )}
      />
    </View>
  );
}

/**
 * Two thirds of a phone's width, so that the next card is visible. Never so narrow that an amount or a phone number
 * is cut.
 */
function usePaneSize() {
  const { width, fontScale } = useWindowDimensions();
  return {
    width: Math.min(Math.max(0.66 * width, 244), 320),
    height: 80 * Math.max(fontScale, 1),
  };
}

export function WinnersPaneSkeleton() {
  const { width, height } = usePaneSize();
  return (
    <View style={[styles.pane, styles.waiting]}>
      <SkeletonText width={110} height={22} style={styles.bar} />
      <View style={styles.cards}>
        <Skeleton width={width - GAP} height={height} borderRadius={16} />
        <Skeleton width={width - GAP} height={height} borderRadius={16} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { gap: 12, marginBottom: 32 },
  title: { ...Typography.Headline1Bold, marginHorizontal: 16, color: COLORS.Text.Primary },
  page: { paddingLeft: GAP },
  waiting: { overflow: 'hidden' },
  bar: { marginLeft: 16 },
  cards: { flexDirection: 'row', gap: GAP, paddingLeft: 16 },
});
