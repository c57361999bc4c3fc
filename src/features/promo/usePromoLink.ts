import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { PromoItem, PromoPage } from '@/entities/bonus';
import type { TabBarParamList, TabBarRoutes } from '@/navigation/routes';
import { resolvePromoDeepLinkItem } from './resolvePromoDeepLinkItem';

type Route = typeof TabBarRoutes.Promo;

type Options = {
  /** Undefined until a list has loaded. */
  items: readonly PromoItem[] | undefined;
  refetch: () => Promise<PromoPage>;
  open: (item: PromoItem) => void;
};

/**
 * Opens what a link names, once. If the list on screen lacks it, the list is reloaded, since the bonus may be new.
 */
export function usePromoLink({ items, refetch, open }: Options): void {
  const { params } = useRoute<RouteProp<TabBarParamList, Route>>();
  const navigation = useNavigation<NavigationProp<TabBarParamList, Route>>();
  const { bonusId: campaignId, playerBonusId } = params ?? {};
  const isWaiting = !!items && !!(campaignId || playerBonusId);

  const follow = useEffectEvent(async (isCurrent: () => boolean) => {
    const find = (list: readonly PromoItem[]) =>
      resolvePromoDeepLinkItem({ items: list, campaignId, playerBonusId });
    const item =
      find(items ?? []) ??
      (await refetch().then(
        ({ combinedBonuses }) => find(combinedBonuses),
        () => undefined,
      ));
    if (!isCurrent()) return;
    if (item) open(item);
    navigation.setParams({ bonusId: undefined, playerBonusId: undefined });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another link is another wish
  useEffect(() => {
    if (!isWaiting) return undefined;
    let isCurrent = true;
    void follow(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [isWaiting, campaignId, playerBonusId]);
}
