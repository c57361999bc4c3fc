import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAuth } from '@/entities/session';
import { handleNetworkLogsDebugTap } from '@/features/network-logs';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, useScreenInsets } from '@/shared/ui';
import { Balance } from './Balance';
import { HEADER_HEIGHT, HEADER_VERTICAL_PADDING } from './constants';
import { HeaderLogo } from './HeaderLogo';
import { HeaderWithdrawalReview } from './HeaderWithdrawalReview';
import { NavigationHeaderType } from './NavigationHeaderType';
import { PersonalAreaBox } from './PersonalAreaBox';
import { ProfileButton } from './ProfileButton';
import { useHeaderRoutes } from './useHeaderRoutes';

export type NavigationHeaderProps = {
  type?: NavigationHeaderType;
  /** The balance says that it is in a game. */
  inGameBalance?: boolean;
  /** The main button: sign up, or pay in once signed in. */
  showSignUp?: boolean;
  showSignIn?: boolean;
  /** A modal already starts below the status bar. */
  isModal?: boolean;
  /** The player's own screens already show a notice about his second account. */
  hideKycDuplicateAlert?: boolean;
};

/** The brand header above the tabs and stacks: the logo, and what the player can do from anywhere. */
export function NavigationHeader({
  type = NavigationHeaderType.Default,
  inGameBalance = false,
  showSignUp = true,
  showSignIn = true,
  isModal = false,
  hideKycDuplicateAlert = false,
}: NavigationHeaderProps) {
  const { t } = useTranslation('header');
  const insets = useScreenInsets();
  const { width } = useWindowDimensions();
  // On the narrowest phones a long button text would leave no room for the balance.
  const isNarrow = width < 360;
  // The same happens on somewhat wider ones with large letters.
  const maxScale = width < 375 ? 1.1 : 1.3;
  const isAuth = useAuth((state) => state.isAuth);
  const routes = useHeaderRoutes();
  const topInset = isModal ? 0 : insets.top;
  const pressLogo = () => {
    handleNetworkLogsDebugTap('logo');
    routes.openHome();
  };
  const isPersonalArea = type === NavigationHeaderType.PersonalArea;
  const withAccount = isAuth && !isPersonalArea;
  return (
    <View style={[styles.bar, { paddingTop: HEADER_VERTICAL_PADDING + topInset }]}>
      {isAuth && isPersonalArea ? (
        <PersonalAreaBox onPress={routes.openProfile} />
      ) : (
        <HeaderLogo onPress={pressLogo} />
      )}
      <View style={[styles.actions, isNarrow && styles.narrowActions]} testID="header.actions.container">
        {withAccount && <Balance inGameBalance={inGameBalance} maxScale={maxScale} />}
        {!isAuth && showSignIn && (
          <Button
            type={ButtonType.Secondary}
            title={t('signIn')}
            onPress={routes.openSignIn}
            maxFontSizeMultiplier={maxScale}
            containerStyle={[styles.button, isNarrow && styles.narrowButton]}
            testID="header.signIn.button"
          />
        )}
        {showSignUp && (
          <Button
            title={t(isAuth ? 'deposit' : 'signUp')}
            onPress={isAuth ? routes.openDeposit : routes.openSignUp}
            maxFontSizeMultiplier={maxScale}
            containerStyle={[styles.button, isNarrow && styles.narrowButton]}
            testID={isAuth ? 'header.deposit.button' : 'header.signUp.button'}
          />
        )}
        {withAccount && (
          <>
            <HeaderWithdrawalReview topInset={topInset} openWithdrawals={routes.openWithdrawals} />
            <ProfileButton onPress={routes.openProfile} hideKycDuplicateAlert={hideKycDuplicateAlert} />
          </>
        )}
      </View>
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
  actions: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: HEADER_HEIGHT - 2 * HEADER_VERTICAL_PADDING,
  },
  narrowActions: { gap: 4 },
  button: { height: 32 },
  narrowButton: { paddingHorizontal: 8 },
});
