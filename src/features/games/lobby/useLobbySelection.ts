import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { type CasinoTab, getTabCategories } from '../tabs/useCasinoTabs';

export type SelectedCategory = { slug: string; title?: string; iconUrl?: string };

/** A tab is selected by its own slug, or by a category in it: the tabs may load after the choice. */
type SelectedTab = { slug: string } | { withCategory: string };

export type LobbySelection = { category?: SelectedCategory; tab?: SelectedTab };

type Params = GamesStackParamList[typeof GamesStackRoutes.Games];

/** Selects the tab that a link or another screen asks for. The chosen category stays, unless they name a tab. */
function selectTab(params: Params, { category }: LobbySelection): LobbySelection {
  const { customSlug, categorySlug } = params ?? {};
  if (customSlug) return { tab: { slug: customSlug } };
  return { category, tab: categorySlug ? { withCategory: categorySlug } : undefined };
}

/** Selects the tab and the category that they ask for. */
function selectByParams(params: Params, present: LobbySelection): LobbySelection {
  const { categorySlug, customTitle, categoryIconUrl } = params ?? {};
  const selection = selectTab(params, present);
  if (!categorySlug) return selection;
  return { ...selection, category: { slug: categorySlug, title: customTitle, iconUrl: categoryIconUrl } };
}

export const findTab = (tabs: CasinoTab[], selected: SelectedTab | undefined): CasinoTab | undefined => {
  if (!selected) return undefined;
  if ('slug' in selected) return tabs.find(({ slug }) => slug === selected.slug);
  return tabs.find((tab) =>
    getTabCategories(tab).some(({ categorySlug }) => categorySlug === selected.withCategory),
  );
};

/** What is selected in the lobby: everything, a tab, a category or the favourites. */
export function useLobbySelection(tabs: CasinoTab[]) {
  const { params } = useRoute<RouteProp<GamesStackParamList, typeof GamesStackRoutes.Games>>();
  const [followed, setFollowed] = useState(params);
  const [selection, setSelection] = useState(() => selectByParams(params, {}));
  // Each navigation brings a new parameters object, so the same category can be selected twice.
  if (followed !== params) {
    setFollowed(params);
    setSelection(selectByParams(params, selection));
  }
  // The chosen tab may be gone when the casino gets other tabs. A refresh that brings the same ones changes nothing.
  const slugs = tabs.map(({ slug }) => slug).join();
  const [knownSlugs, setKnownSlugs] = useState(slugs);
  if (knownSlugs !== slugs) {
    setKnownSlugs(slugs);
    if (knownSlugs) setSelection((present) => selectTab(params, present));
  }
  useResetOnLeaving(() => setSelection({}));
  return { selection, select: setSelection };
}

/**
 * The lobby is reset when another casino screen or another tab opens. A game opens above the tabs: coming back from
 * it leaves the lobby as it was.
 */
function useResetOnLeaving(reset: () => void): void {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      const getTab = () => {
        const tabs = navigation.getParent()?.getState();
        return tabs?.routes[tabs.index]?.key;
      };
      const tab = getTab();
      return () => {
        if ((navigation.getState()?.index ?? 0) > 0 || getTab() !== tab) reset();
      };
    }, [navigation, reset]),
  );
}
