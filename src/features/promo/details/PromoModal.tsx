import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  getPromoItemKey,
  isPromoPageUserBonus,
  mapPromoPageItem,
  PromoCardBackgroundImage,
  PromoCardSkeleton,
  type PromoItem,
  reloadPromoPageBonuses,
  useWatchBonusRejection,
} from '@/entities/bonus';
import { useCurrency } from '@/entities/profile';
import { useScreenFocus } from '@/shared/lib/useScreenFocus';
import { withTimeout } from '@/shared/lib/withTimeout';
import { COLORS, CustomModal } from '@/shared/ui';
import { PromoModalActions } from './PromoModalActions';
import { PromoModalDetails } from './PromoModalDetails';
import { PromoModalGames } from './PromoModalGames';
import { PromoModalStatus } from './PromoModalStatus';
import { PromoModalTerms } from './PromoModalTerms';

type Props = {
  /** The dialog is open while this is set. `usePromoDetails` keeps it in sync with the lists. */
  item: PromoItem | undefined;
  closeHandler: () => void;
};

/** The details of a bonus or offer, and what the player can do with it. */
export function PromoModal({ item, closeHandler }: Props) {
  const isInFront = useScreenFocus();
  const isOpen = !!item;
  const close = useEffectEvent(closeHandler);
  // Closes for good: it doesn't open again when the player comes back.
  useEffect(() => {
    if (isOpen && !isInFront) close();
  }, [isOpen, isInFront]);

  return (
    <CustomModal
      isVisible={isOpen}
      label={item ? (mapPromoPageItem(item).title ?? '') : ''}
      onClose={closeHandler}
      contentStyle={styles.card}
    >
      {item && <Content key={getPromoItemKey(item)} item={item} closeHandler={closeHandler} />}
    </CustomModal>
  );
}

function Content({ item, closeHandler }: { item: PromoItem; closeHandler: () => void }) {
  const isChecked = useFreshBonuses();
  const currency = useCurrency();
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const card = mapPromoPageItem(item);
  const { bonusId, status } = card;
  const userBonusId = isPromoPageUserBonus(item) ? item.id : undefined;
  useWatchBonusRejection({ bonusId, userBonusId, status, isVisible: true });

  if (!isChecked) return <PromoCardSkeleton showProgressBar />;

  const reveal = (view: View | null) => {
    if (!content.current) return;
    view?.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({ y: y - CONTEXT }));
  };
  return (
    <ScrollView ref={scroll} bounces={false} testID="promoModal">
      <View ref={content} style={styles.content}>
        <View>
          <PromoCardBackgroundImage
            isModal
            uri={card.imageUrl}
            labels={card.labels}
            expiredAt={card.expiredAt}
            hideTimer={card.hideTimer}
            onClosePressed={closeHandler}
          />
          <View style={styles.body}>
            <PromoModalStatus status={status} bonusAmount={card.bonusAmount} currency={currency} />
            <PromoModalDetails card={card} currency={currency} />
            <PromoModalActions
              card={card}
              campaignId={item.campaignId ?? undefined}
              closeModal={closeHandler}
              reveal={reveal}
            />
          </View>
        </View>
        <PromoModalTerms rulesText={card.rulesText} reveal={reveal} />
        <PromoModalGames status={status} gameIds={card.freespinGameIds} onGamePress={closeHandler} />
      </View>
    </ScrollView>
  );
}

/** On a slow network, continue with the data that is there. */
const PATIENCE_MS = 2_000;

/** Whether the bonuses have been reloaded since the dialog opened: nobody should accept one that is gone. */
function useFreshBonuses(): boolean {
  const [isChecked, setChecked] = useState(false);
  useEffect(() => {
    const reload = reloadPromoPageBonuses().catch(() => {});
    void withTimeout(reload, PATIENCE_MS).then(() => setChecked(true));
  }, []);
  return isChecked;
}

/** How much stays visible above what was scrolled to. */
const CONTEXT = 80;

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.Background.Body },
  content: { gap: 8, paddingBottom: 8 },
  body: {
    gap: 12,
    padding: 16,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: COLORS.Background.Card,
  },
});
