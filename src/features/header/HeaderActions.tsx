import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '@/shared/ui/button';
import { ProfileIcon } from '@/shared/ui/icons';
import { Balance } from './Balance';
import type { useHeaderRoutes } from './useHeaderRoutes';

type Props = {
  isAuth: boolean;
  /** Balance and profile button, which the personal area shows in its own way. */
  withAccount: boolean;
  inGameBalance: boolean;
  showSignIn: boolean;
  showSignUp: boolean;
  routes: ReturnType<typeof useHeaderRoutes>;
};

/** What a player can do from the header: sign in or up, or see his balance, pay in and open his profile. */
export function HeaderActions({ isAuth, withAccount, inGameBalance, showSignIn, showSignUp, routes }: Props) {
  const { t } = useTranslation(['header', 'profileStackNavigator']);
  return (
    <View style={styles.actions} testID="header.actions.container">
      {isAuth && withAccount && <Balance inGameBalance={inGameBalance} />}
      {!isAuth && showSignIn && (
        <Button
          type={ButtonType.Secondary}
          title={t('header:signIn')}
          onPress={routes.openSignIn}
          containerStyle={styles.button}
          testID="header.signIn.button"
        />
      )}
      {showSignUp && (
        <Button
          title={t(isAuth ? 'header:deposit' : 'header:signUp')}
          onPress={isAuth ? routes.openDeposit : routes.openSignUp}
          containerStyle={styles.button}
          testID={isAuth ? 'header.deposit.button' : 'header.signUp.button'}
        />
      )}
      {isAuth && withAccount && (
        <Button
          type={ButtonType.Secondary}
          accessibilityLabel={t('profileStackNavigator:profile')}
          icon={<ProfileIcon />}
          iconWidth={12}
          iconHeight={12}
          onPress={routes.openProfile}
          containerStyle={styles.button}
          testID="header.profile.button"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  button: { height: 32 },
});
