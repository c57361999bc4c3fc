import { Image, StyleSheet, Text, View } from 'react-native';
import { isSvgAddress } from '@/shared/lib/urls';
import { COLORS, PressableOpacity, ServerPicture, Typography } from '@/shared/ui';
import { giftPicture } from '@/shared/ui/images';
import type { MiniBonusCardData } from '../miniBonusCardData';
import { shouldShowPromoTimer } from '../rules';
import { BonusCardGlow } from './BonusCardGlow';
import { BonusLabel } from './BonusLabel';
import { PromoCountdownTag } from './PromoCountdownTag';

type Props = MiniBonusCardData & { onPress: () => void };

/** A bonus in one row: its reward, its status and the time left. */
export function MiniBonusCard({ rewardText, iconUrl, firstLabel, onPress, ...card }: Props) {
  const hasTimer = shouldShowPromoTimer(card.expiresAt, card.hideTimer);
  return (
    <PressableOpacity onPress={() => onPress()} style={styles.card} testID="miniBonusCard">
      <BonusCardGlow />
      {iconUrl ? (
        <View style={styles.icon}>
          <ServerPicture uri={iconUrl} width={isSvgAddress(iconUrl) ? 46 : 50} />
        </View>
      ) : (
        <Image aria-hidden source={giftPicture} resizeMode="contain" style={styles.icon} />
      )}
      <View style={styles.texts}>
        <View style={[styles.row, styles.firstRow]}>
          <Text style={styles.reward}>{rewardText}</Text>
          {firstLabel && <BonusLabel label={firstLabel} containerStyle={styles.label} />}
        </View>
        {(card.showStatus || hasTimer) && (
          <View style={styles.row}>
            <Text numberOfLines={2} style={[styles.status, { color: card.statusColor }]}>
              {card.showStatus && card.statusLabel}
            </Text>
            {hasTimer && <PromoCountdownTag expiresAt={card.expiresAt} />}
          </View>
        )}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.Background.Card,
  },
  icon: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4, minHeight: 24 },
  // A label without room beside the name stands below it.
  firstRow: { flexWrap: 'wrap', rowGap: 2 },
  reward: { ...Typography.TitleBold, flexShrink: 1, color: COLORS.Text.Primary },
  label: { paddingVertical: 2 },
  status: { ...Typography.Info, flexShrink: 1 },
});
