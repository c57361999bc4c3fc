import { StyleSheet, View } from 'react-native';
import { PromoCard, PromoCardSkeleton, reloadPromoPageBonuses, useHomeBonuses } from '@/entities/bonus';
import { PromoModal, usePromoDetails } from '@/features/promo';
import { useTranslation } from '@/shared/i18n';
import { Skeleton } from '@/shared/ui';
import { BonusStrip, useBonusCardWidth } from './BonusStrip';

/** The casino's offers and the player's running bonuses on large cards. */
export function PromoList() {
  const { t } = useTranslation('promo');
  const { combinedBonuses, activeUserBonuses, loading } = useHomeBonuses();
  const details = usePromoDetails(activeUserBonuses);
  // Open details stay open, even when the list behind them becomes empty.
  const isOpen = !!details.item;
  if (loading && !isOpen) return <PromoListSkeleton />;
  if (combinedBonuses.length === 0 && !isOpen) return null;
  return (
    <>
      <BonusStrip
        title={t('shortTitle')}
        items={combinedBonuses}
        withAll
        renderCard={(item, width) => (
          <PromoCard
            item={item}
            width={width}
            inHorizontalList
            onExpire={() => void reloadPromoPageBonuses().catch(() => {})}
            onOpenDetails={details.open}
          />
        )}
        testID="home.promo"
      />
      <PromoModal item={details.item} closeHandler={details.close} />
    </>
  );
}

export const PromoListSkeleton = () => (
  <View style={styles.strip}>
    <View style={styles.header}>
      <Skeleton width={140} height={24} />
      <Skeleton width={80} height={32} borderRadius={8} />
    </View>
    <PromoCardSkeleton containerStyles={{ width: useBonusCardWidth() }} />
  </View>
);

const styles = StyleSheet.create({
  strip: { gap: 16, marginBottom: 24, paddingHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
