import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { GamePicture } from '@/entities/games';
import { COLORS } from '@/shared/ui';
import type { TopWinner } from './useTopWinners';

type Props = {
  win: Pick<TopWinner, 'icon' | 'providerIcon'>;
  width: number;
  /** The win was pressed, and its game is loading. */
  isOpening: boolean;
};

export const WinPicture = ({ win, width, isOpening }: Props) => (
  <View>
    <GamePicture game={win} width={width} borderRadius={width / 5} />
    {isOpening && (
      <View style={[styles.cover, { borderRadius: width / 5 }]}>
        <ActivityIndicator color={COLORS.Icons.Primary} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: COLORS.Background.Info },
});
