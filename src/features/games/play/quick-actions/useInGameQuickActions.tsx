import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useFavoriteSwitch } from '@/entities/games';
import { useAuth } from '@/entities/session';
import { AuthStackRoutes, MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import {
  ButtonType,
  COLORS,
  FavoriteLabelIcon,
  HomeTabIcon,
  openSupportChat,
  type QuickActionButton,
  SupportIcon,
  WalletStrokeIcon,
} from '@/shared/ui';

type QuickActions = ComponentProps<typeof QuickActionButton>['items'];

const ICON = { width: 20, height: 20, color: COLORS.Icons.Tertiary };
const CHOSEN = { color: COLORS.Icons.Brand, fill: COLORS.Icons.Brand };

/** What a player can do from within a game. */
export function useInGameQuickActions({ gameId }: { gameId?: number | null }): QuickActions {
  const { t } = useTranslation('quickActions');
  const navigation = useNavigation();
  const isAuth = useAuth((state) => state.isAuth);
  const { isFavorite, toggleFavorite } = useFavoriteSwitch(gameId);
  const openAuth = (screen: 'Authorization' | 'Registration') => () =>
    navigation.navigate(MainStackRoutes.Auth, { screen: AuthStackRoutes[screen] });

  const account = isAuth
    ? {
        id: 'deposit',
        label: t('deposit'),
        icon: <WalletStrokeIcon {...ICON} />,
        onPress: () => navigation.navigate(MainStackRoutes.Deposit),
        testID: 'quickAction.deposit',
      }
    : [
        {
          id: 'signIn',
          label: t('signIn'),
          type: ButtonType.Secondary,
          onPress: openAuth('Authorization'),
          testID: 'quickAction.signIn',
        },
        {
          id: 'signUp',
          label: t('signUp'),
          type: ButtonType.Main,
          onPress: openAuth('Registration'),
          testID: 'quickAction.signUp',
        },
      ];
  const home = {
    id: 'home',
    label: t('home'),
    icon: <HomeTabIcon {...ICON} fill={ICON.color} />,
    // Replaces the game, so that it doesn't keep running underneath.
    onPress: () =>
      navigation.reset({
        index: 0,
        routes: [{ name: MainStackRoutes.TabBar, params: { screen: TabBarRoutes.Home } }],
      }),
    testID: 'quickAction.home',
  };
  const support = {
    id: 'support',
    label: t('support'),
    icon: <SupportIcon {...ICON} />,
    onPress: openSupportChat,
    testID: 'quickAction.support',
  };
  const favorite = {
    id: 'favorite',
    label: t(isFavorite ? 'removeFromFavorites' : 'addToFavorites'),
    icon: <FavoriteLabelIcon {...ICON} {...(isFavorite && CHOSEN)} />,
    onPress: isAuth ? toggleFavorite : openAuth('Registration'),
    testID: 'quickAction.favorite',
  };
  return [account, home, support, ...(gameId ? [favorite] : [])];
}
