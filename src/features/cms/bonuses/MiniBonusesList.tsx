import { StyleSheet, View } from 'react-native';
import {
  isMiniBonusVisible,
  MiniBonusCard,
  MiniBonusesListSkeleton,
  mapMiniBonusCardData,
  useHomeBonuses,
} from '@/entities/bonus';
import { PromoModal, usePromoDetails } from '@/features/promo';
import { useTranslation } from '@/shared/i18n';
import { BonusStrip } from './BonusStrip';

/** Bonuses that are marked for the home, on small cards. */
export function MiniBonusesList() {
  const { t } = useTranslation();
  const { combinedBonuses, activeUserBonuses, loading } = useHomeBonuses();
  const details = usePromoDetails(activeUserBonuses);
  // Open details stay open, even when the list behind them becomes empty.
  const isOpen = !!details.item;
  if (loading && !isOpen) return <MiniBonusesPlaceholder />;
  const items = combinedBonuses.filter(isMiniBonusVisible);
  if (items.length === 0 && !isOpen) return null;
  return (
    <>
      <BonusStrip
        title={t('promo:bonuses')}
        items={items}
        withAll={items.length > 1}
        renderCard={(item) => (
          <MiniBonusCard
            {...mapMiniBonusCardData(item, item.miniBonusName ?? '', t)}
            onPress={() => details.open(item)}
          />
        )}
        testID="home.mini-bonuses"
      />
      <PromoModal item={details.item} closeHandler={details.close} />
    </>
  );
}

/** With the strip's own space below, so that nothing moves when it appears. */
export const MiniBonusesPlaceholder = () => (
  <View style={styles.placeholder}>
    <MiniBonusesListSkeleton />
  </View>
);

const styles = StyleSheet.create({ placeholder: { marginBottom: 24 } });
