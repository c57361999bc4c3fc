import { ApolloProvider } from '@apollo/client/react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { KycDuplicatePopup } from '@/features/kyc-duplicate';
import { ExclusionNotice } from '@/features/responsible-gaming';
import { RetentionModalContainer } from '@/features/retention';
import { MainStackNavigator } from '@/navigation';
import { apolloClient, watchRecovery } from '@/shared/api';
import { beforeSend } from '@/shared/api/reportFilter';
import { initAppCheck } from '@/shared/api/verification/app-check';
import { AppConfig } from '@/shared/config';
import { errorReporting } from '@/shared/platform/errorReporting';
import { GestureRoot } from '@/shared/platform/gestures';
import { KeyboardProvider } from '@/shared/platform/keyboard';
import { SkeletonProvider, StatusBarBackground, ToastHost, TwoFingerSwipeHandler } from '@/shared/ui';
import { AuthWrapper } from './AuthWrapper';
import { SiteMaintenanceGuard } from './maintenance-guard';
import { NavContainer } from './NavContainer';
import { PhoneMaskProvider } from './PhoneMaskProvider';
import { prepareFirstScreen } from './prepareFirstScreen';
import { ProfileBalanceSync, useProfileSync } from './profile-sync';
import { usePushRegistration } from './push';
import { RecaptchaWrapper } from './RecaptchaWrapper';
import { useStartUpJobs } from './startUpJobs';
import { AppVersionGuardWrapper } from './version-guard';
import { withGallery } from './withGallery';

const navigationTracing = errorReporting.createNavigationTracing();
initAppCheck({ android: 'playIntegrity', apple: 'appAttest' });
errorReporting.init({
  dsn: AppConfig.SENTRY_DSN,
  environment: AppConfig.ENVIRONMENT,
  beforeSend,
  navigationTracing,
});
prepareFirstScreen();

/**
 * The order of the providers is behaviour: maintenance replaces everything but the status bar's background, an update
 * page replaces the navigation (links that arrive wait for it), and toasts show over both.
 */
function AppComponent() {
  useEffect(watchRecovery, []);
  useProfileSync();
  usePushRegistration();
  useStartUpJobs();
  return (
    <GestureRoot style={styles.fill}>
      <SkeletonProvider>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <ApolloProvider client={apolloClient}>
            <SiteMaintenanceGuard>
              <RecaptchaWrapper>
                <KeyboardProvider navigationBarTranslucent>
                  <AppVersionGuardWrapper>
                    <NavContainer navigationIntegration={navigationTracing}>
                      <TwoFingerSwipeHandler style={styles.fill}>
                        <AuthWrapper>
                          <PhoneMaskProvider>
                            <MainStackNavigator />
                          </PhoneMaskProvider>
                          <RetentionModalContainer />
                          <KycDuplicatePopup />
                          <ExclusionNotice />
                          <ProfileBalanceSync />
                        </AuthWrapper>
                      </TwoFingerSwipeHandler>
                    </NavContainer>
                  </AppVersionGuardWrapper>
                </KeyboardProvider>
                <ToastHost isBelowSheets />
              </RecaptchaWrapper>
            </SiteMaintenanceGuard>
          </ApolloProvider>
          <StatusBarBackground />
        </SafeAreaProvider>
      </SkeletonProvider>
    </GestureRoot>
  );
}

export const App = errorReporting.wrapRoot(withGallery(AppComponent));

const styles = StyleSheet.create({ fill: { flex: 1 } });
