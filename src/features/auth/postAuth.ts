/**
 * What follows a sign-in or a registration. The sign-in screens unmount as soon as the tokens are stored, so nothing
 * here may need one of them.
 */
import { useEffect, useRef, useState } from 'react';
import { getRegistrationRedirectDelayMs, type RemoteAppConfig, useAppConfig } from '@/entities/app-config';
import { reloadPromoPageBonuses } from '@/entities/bonus';
import { useDeviceId } from '@/entities/device';
import { useProfile } from '@/entities/profile';
import { scheduleRegistrationRedirect, useAuth } from '@/entities/session';
import { openPostAuthDestination } from '@/features/app-links';
import { useRetentionModal } from '@/features/retention';
import { useWheelOpenRequest } from '@/features/wheel-of-fortune';
import {
  isSignInOpen,
  MainStackRoutes,
  rememberPlace,
  rootNavigationRef,
  TabBarRoutes,
  usePendingLaunchStore,
} from '@/navigation/routes';
import {
  sendAppMetricaLoginEvent,
  sendAppMetricaRegistrationCompletedEvent,
  sendFirebaseLoginSuccessEvent,
} from '@/shared/analytics';
import { errorReporting } from '@/shared/platform/errorReporting';
import { rememberPlayer } from '@/shared/session';
import { openAppLink } from '@/shared/ui';

export type TokenPair = { accessToken: string; refreshToken: string };

/** `isLogin`: the player had an account before. */
type SignIn = TokenPair & { isLogin: boolean };

type AuthConfiguration = RemoteAppConfig['authConfiguration'];

const report = (failure: unknown) => errorReporting.captureException(failure);

/** Continues after a sign-in or registration with what the market has configured. Never fails. */
export function usePostAuthSuccess() {
  const configuration = useAppConfig().config?.authConfiguration;
  // What lies beneath the sign-in, to which the player returns.
  const [mayMove] = useState(rememberPlace);
  const [isSameVisitor] = useState(rememberPlayer);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);
  return {
    /** False when it signed nobody in. */
    async handlePostAuthSuccess(signIn: SignIn): Promise<boolean> {
      // Leaving the screen cancels a sign-in: another player may be signing in by now. A new account exists already,
      // and its player is signed in unless somebody else has been since, or is typing his own name.
      if (isLeft.current && (signIn.isLogin || !isSameVisitor() || isSignInOpen())) return false;
      await continueAfterAuth(signIn, configuration, mayMove);
      return true;
    },
  };
}

/** The profile may be slow, and a registration's destination waits: the player may have opened something by then. */
async function continueAfterAuth(
  signIn: SignIn,
  configuration: AuthConfiguration,
  mayMove: () => boolean,
): Promise<void> {
  const { clearScheduled, hide } = useRetentionModal.getState();
  clearScheduled();
  // The player may have left the registration while it was being sent: the retention pop-up is open then.
  hide();
  try {
    const session = await executePostAuth(signIn);
    const launch = takePendingLaunch();
    // The player has signed out again while his profile was on its way.
    if (!session.isCurrent()) return;
    reportSuccess(signIn, session.profileId);
    const isFirstSignIn = useDeviceId.getState().markAuthenticated();

    if (launch) {
      if (mayMove()) await launch();
      return;
    }
    if (signIn.isLogin && !isFirstSignIn) return;
    const redirect = async () => {
      if (mayMove()) await openPostAuthDestination(configuration?.registrationMobileRedirectLink);
    };
    const delay = getRegistrationRedirectDelayMs(configuration?.registrationRedirectDelaySeconds);
    if (signIn.isLogin || delay === 0) await redirect();
    else scheduleRegistrationRedirect(redirect, delay);
  } catch (failure) {
    usePendingLaunchStore.getState().clearPendingLaunch();
    report(failure);
  }
}

async function executePostAuth({ accessToken, refreshToken }: TokenPair) {
  const isStored = useAuth.getState().setTokenAfterAuth(accessToken, refreshToken);
  const { epoch } = useAuth.getState();
  const isCurrent = () => useAuth.getState().epoch === epoch;
  await isStored;
  const profile = await useProfile.getState().loadProfile();
  if (isCurrent()) reloadPromoPageBonuses().catch(report);
  return { isCurrent, profileId: profile && String(profile.id) };
}

function reportSuccess({ isLogin }: SignIn, profileId: string | undefined): void {
  if (isLogin) {
    sendAppMetricaLoginEvent(profileId);
    sendFirebaseLoginSuccessEvent();
  } else {
    sendAppMetricaRegistrationCompletedEvent(profileId);
  }
}

/** What the player wanted to open before he signed in; reading it clears it. */
function takePendingLaunch(): (() => unknown) | undefined {
  const pending = usePendingLaunchStore.getState();
  const game = pending.consumePendingGame();
  const exchange = pending.consumePendingExchange();
  const link = pending.consumePendingAppLink();
  const wheel = pending.consumePendingWheel();
  if (game)
    return () => rootNavigationRef.isReady() && rootNavigationRef.navigate(MainStackRoutes.Play, { game });
  if (exchange) return navigateToExchange;
  if (link) return () => openAppLink(link);
  if (wheel) return useWheelOpenRequest.getState().request;
  return undefined;
}

function navigateToExchange(): void {
  if (!rootNavigationRef.isReady()) return;
  rootNavigationRef.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Exchange });
}
