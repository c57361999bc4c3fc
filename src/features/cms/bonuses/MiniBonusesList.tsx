import { isMiniBonusVisible, MiniBonusCard, mapMiniBonusCardData, useBonusesV2 } from '@/entities/bonus';
import { PromoModal, usePromoDetails } from '@/features/promo';
import { useTranslation } from '@/shared/i18n';
import { BonusStrip } from './BonusStrip';

/** The bonuses that an editor wants in sight, on small cards. */
export function MiniBonusesList() {
  const { t } = useTranslation();
  const { combinedBonuses, activeUserBonuses } = useBonusesV2();
  const details = usePromoDetails(activeUserBonuses);
  const items = combinedBonuses.filter(isMiniBonusVisible);
  if (items.length === 0) return null;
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
