import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { type CasinoTab, getTabCategories } from '../tabs/useCasinoTabs';

export type SelectedCategory = { slug: string; title?: string; iconUrl?: string };

/** A tab is selected by its own slug, or by a category in it: the tabs may load after the choice. */
type SelectedTab = { slug: string } | { withCategory: string };

export type LobbySelection = { category?: SelectedCategory; tab?: SelectedTab };

type Params = GamesStackParamList[typeof GamesStackRoutes.Games];

/** What a link or another screen asks the lobby to show. */
function selectByParams(params: Params, present: LobbySelection): LobbySelection {
  const { customSlug, categorySlug, customTitle, categoryIconUrl } = params ?? {};
  const category = categorySlug
    ? { slug: categorySlug, title: customTitle, iconUrl: categoryIconUrl }
    : present.category;
  if (customSlug) return { category: categorySlug ? category : undefined, tab: { slug: customSlug } };
  return { category, tab: categorySlug ? { withCategory: categorySlug } : undefined };
}

export const findTab = (tabs: CasinoTab[], selected: SelectedTab | undefined): CasinoTab | undefined => {
  if (!selected) return undefined;
  if ('slug' in selected) return tabs.find(({ slug }) => slug === selected.slug);
  return tabs.find((tab) =>
    getTabCategories(tab).some(({ categorySlug }) => categorySlug === selected.withCategory),
  );
};

/** What is selected in the lobby: everything, a tab, a category or the favourites. */
export function useLobbySelection() {
  const { params } = useRoute<RouteProp<GamesStackParamList, typeof GamesStackRoutes.Games>>();
  const [followed, setFollowed] = useState(params);
  const [selection, setSelection] = useState(() => selectByParams(params, {}));
  // Each navigation brings a new parameters object, so the same category can be selected twice.
  if (followed !== params) {
    setFollowed(params);
    setSelection(selectByParams(params, selection));
  }
  useResetOnLeaving(() => setSelection({}));
  return {
    selection,
    select: setSelection,
    /** Selects what the link or screen asked for, as after a refresh. */
    reset: () => setSelection((present) => selectByParams(params, present)),
  };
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
