import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAuth } from '@/entities/session';
import { handleNetworkLogsDebugTap } from '@/features/network-logs';
import { COLORS } from '@/shared/ui/theme';
import { HEADER_HEIGHT, HEADER_VERTICAL_PADDING } from './constants';
import { HeaderActions } from './HeaderActions';
import { HeaderLogo } from './HeaderLogo';
import { NavigationHeaderType } from './NavigationHeaderType';
import { PersonalAreaBox } from './PersonalAreaBox';
import { useHeaderRoutes } from './useHeaderRoutes';

export type NavigationHeaderProps = {
  type?: NavigationHeaderType;
  /** The balance says that it is in a game. */
  inGameBalance?: boolean;
  /** The main button: sign up, or pay in once signed in. */
  showSignUp?: boolean;
  showSignIn?: boolean;
  /** A modal stands below the status bar already. */
  isModal?: boolean;
};

/** The brand header above the tabs and stacks. */
export function NavigationHeader({
  type = NavigationHeaderType.Default,
  inGameBalance = false,
  showSignUp = true,
  showSignIn = true,
  isModal = false,
}: NavigationHeaderProps) {
  const insets = useSafeAreaInsets();
  const isAuth = useAuth((state) => state.isAuth);
  const routes = useHeaderRoutes();
  const inset = isModal ? 0 : insets.top;
  const pressLogo = () => {
    handleNetworkLogsDebugTap('logo');
    routes.openHome();
  };
  const isPersonalArea = type === NavigationHeaderType.PersonalArea;
  return (
    <View
      style={[styles.bar, { height: HEADER_HEIGHT + inset, paddingTop: HEADER_VERTICAL_PADDING + inset }]}
    >
      {isAuth && isPersonalArea ? (
        <PersonalAreaBox onPress={routes.openProfile} />
      ) : (
        <HeaderLogo onPress={pressLogo} />
      )}
      <HeaderActions
        isAuth={isAuth}
        withAccount={!isPersonalArea}
        inGameBalance={inGameBalance}
        showSignIn={showSignIn}
        showSignUp={showSignUp}
        routes={routes}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: HEADER_VERTICAL_PADDING,
    backgroundColor: COLORS.Background.Header,
  },
});
