import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FavoriteSwitcher, usePlayedGame } from '@/entities/games';
import { useAuth } from '@/entities/session';
import {
  type MainStackParamList,
  MainStackRoutes,
  openSignIn,
  ProfileStackRoutes,
  profileScreenParams,
  useGoBack,
} from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { ArrowRightIcon, Button, COLORS, PressableOpacity, ProfileIcon, useScreenInsets } from '@/shared/ui';
import { HEADER_VERTICAL_PADDING } from './constants';

/** The compact header above a running game. */
export function InGameHeader({ testID }: { testID?: string }) {
  const { t } = useTranslation(['header', 'profileStackNavigator']);
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { params = {} } = useRoute<RouteProp<MainStackParamList, 'Play'>>();
  const gameId = usePlayedGame(params).game?.gameId;
  const insets = useScreenInsets();
  const isAuth = useAuth((state) => state.isAuth);
  const part = (name: string) => testID && `${testID}.${name}`;

  const openDeposit = () => (isAuth ? navigation.navigate(MainStackRoutes.Deposit) : openSignIn());
  const openProfile = () => {
    // A visitor who plays a demo has no profile.
    if (!isAuth) return openSignIn();
    // Replaces the game, so that it doesn't keep running underneath the profile.
    navigation.reset({
      index: 0,
      routes: [{ name: MainStackRoutes.TabBar, params: profileScreenParams(ProfileStackRoutes.Profile) }],
    });
  };

  return (
    <View style={[styles.bar, { paddingTop: HEADER_VERTICAL_PADDING + insets.top }]} testID={testID}>
      <View style={styles.group}>
        <PressableOpacity
          accessibilityLabel={t('header:back')}
          hitSlop={10}
          onPress={goBack}
          style={styles.square}
          testID={part('backButton')}
        >
          <ArrowRightIcon width={16} height={16} color={COLORS.Icons.Brand} style={styles.back} />
        </PressableOpacity>
        {isAuth && gameId != null && <FavoriteSwitcher gameId={gameId} />}
      </View>
      <View style={styles.group}>
        <Button
          title={t('header:deposit')}
          onPress={openDeposit}
          containerStyle={styles.button}
          testID={part('depositButton')}
        />
        <PressableOpacity
          accessibilityLabel={t('profileStackNavigator:profile')}
          hitSlop={4}
          onPress={openProfile}
          style={[styles.square, styles.framed]}
          testID={part('profileButton')}
        >
          <ProfileIcon width={12} height={12} fill={COLORS.Icons.Brand} />
        </PressableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: HEADER_VERTICAL_PADDING,
    backgroundColor: COLORS.Background.Body,
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  framed: { borderWidth: 1, borderColor: COLORS.Icons.Brand },
  button: { height: 32 },
  back: { transform: [{ rotate: '180deg' }] },
});
