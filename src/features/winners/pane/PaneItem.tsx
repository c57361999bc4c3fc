import { Pressable, StyleSheet, Text, View } from 'react-native';
import { dateStringToFormatTime } from '@/shared/lib/dates';
import { ClockIcon, COLORS, gradientStyle, ProfileBoldIcon, Typography } from '@/shared/ui';
import type { TopWinner } from '../useTopWinners';
import { WinPicture } from '../WinPicture';
import { formatWinnerAmount } from '../winText';

type Props = {
  win: TopWinner;
  currency: string;
  isOpening: boolean;
  tabIndex: 0 | -1;
  onPress: (win: TopWinner) => void;
};

/** Another player's win, and its game. */
export const PaneItem = ({ win, currency, isOpening, tabIndex, onPress }: Props) => (
  <Pressable
    role="button"
    tabIndex={tabIndex}
    onPress={() => onPress(win)}
    style={({ pressed }) => [styles.card, background(win.isBigWin, pressed)]}
    testID={`winners.pane.${win.id}`}
  >
    <WinPicture win={win} width={64} isOpening={isOpening} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {win.name}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {win.isBigWin && '🔥 '}
        {formatWinnerAmount(win.amount, currency)}
      </Text>
      <View style={styles.meta}>
        <View style={styles.player}>
          <ProfileBoldIcon width={12} height={12} />
          <Text numberOfLines={1} style={styles.phone}>
            {win.phone}
          </Text>
        </View>
        <View style={styles.moment}>
          <ClockIcon width={12} height={12} />
          <Text style={styles.info}>{dateStringToFormatTime(win.time, { withSeconds: false })}</Text>
        </View>
      </View>
    </View>
  </Pressable>
);

function background(isBigWin: boolean | null | undefined, pressed: boolean) {
  if (!isBigWin) return { backgroundColor: pressed ? COLORS.Background.Tag : COLORS.Background.Card };
  if (pressed) return { backgroundColor: COLORS.Brand.Purple };
  return gradientStyle({ colors: [COLORS.Opacity.Purple, COLORS.Background.Card], locations: [0, 1.5] });
}

const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, borderRadius: 16 },
  texts: { flex: 1, gap: 2 },
  name: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  amount: { ...Typography.Button, color: COLORS.Text.Primary },
  meta: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
  player: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  moment: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  info: { ...Typography.Info, color: COLORS.Text.Info },
  phone: { ...Typography.Info, flexShrink: 1, color: COLORS.Text.Info },
});
