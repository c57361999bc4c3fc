import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import {
  MainStackRoutes,
  type ProfileStackParamList,
  ProfileStackRoutes,
  rootNavigationRef,
} from '@/navigation/routes';
import { PamGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { getKnownText, getServerMessage, useSubmission } from '@/shared/submission';
import { Button, COLORS, Panel, Screen, showToastError, showToastSuccess, Typography } from '@/shared/ui';
import { completeEmailVerification, resendEmailVerification } from './emailVerification';

/** `invalid`: the server refused the token; `generic`: any other failure. */
type EmailLinkVerificationState = 'loading' | 'invalid' | 'generic';

const openTabs = () => rootNavigationRef.reset({ index: 0, routes: [{ name: MainStackRoutes.TabBar }] });

/** Opened by the link in a verification e-mail: confirms the address and continues to the personal area. */
export function VerifyEmailLinkScreen() {
  const { params } = useRoute<RouteProp<ProfileStackParamList, typeof ProfileStackRoutes.VerifyEmailLink>>();
  // The link of a newer e-mail may come while this screen still shows what became of an older one.
  return <EmailLinkCheck key={params?.token} token={params?.token} />;
}

function EmailLinkCheck({ token }: { token: string | undefined }) {
  const { t } = useTranslation('emailVerification');
  const navigation = useNavigation<NativeStackNavigationProp<ProfileStackParamList>>();
  const isFocused = useIsFocused();
  const { ready, isAuth } = useAuth();
  const isConfirmed = useProfile(({ profile }) => profile?.emailConfirmed === true);
  /** The profile is there, or could not be loaded. */
  const isProfileSettled = useProfile((state) => !!state.profile || (state.ready && !state.pending));
  const [state, setState] = useState<EmailLinkVerificationState>('loading');
  const isSent = useRef(false);
  const check = useSubmission();
  const resend = useSubmission();

  const openPersonalArea = () => navigation.replace(ProfileStackRoutes.PersonalAreaStack);

  const verify = async (linkToken: string) => {
    isSent.current = true;
    const outcome = await check.submit(() => completeEmailVerification(linkToken));
    if (!outcome) return;
    if (outcome.status !== 'done') return setState(outcome.status === 'refused' ? 'invalid' : 'generic');
    showToastSuccess(t('successText'));
    openPersonalArea();
  };

  const decide = useEffectEvent(() => {
    // This screen's own check handles the outcome.
    if (isSent.current) return;
    // After a sign-in another screen may cover this one: the token is sent all the same.
    if (token && isAuth && !isConfirmed) {
      if (isProfileSettled) void verify(token);
      return;
    }
    if (!isFocused) return;
    // A stack that is just mounting ignores what its screens ask for in their first effects.
    if (!token) queueMicrotask(openPersonalArea);
    // The address is confirmed already, or the player has closed the sign-in.
    else openTabs();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may decide otherwise
  useEffect(() => {
    if (ready) decide();
  }, [ready, isFocused, isAuth, isConfirmed, isProfileSettled, token]);

  const isLoading = state === 'loading';
  useLayoutEffect(() => navigation.setOptions({ headerShown: !isLoading }), [navigation, isLoading]);

  const askForEmail = async () => {
    const outcome = await resend.submit(resendEmailVerification);
    if (outcome?.status === 'done') {
      showToastSuccess(t('resendSuccess'));
      openPersonalArea();
    } else if (outcome) {
      const { failure } = outcome;
      const known = getKnownText(failure, {
        [PamGraphQLErrorKey.EMAIL_VERIFICATION_LIMIT_EXCEEDED]: 'emailVerification:limitExceeded',
      });
      showToastError(known ?? getServerMessage(failure) ?? t('genericErrorBody'));
    }
  };

  if (isLoading) {
    return (
      <Screen contentStyle={styles.waiting} testID="verifyEmailLink.loading">
        <ActivityIndicator size="large" color={COLORS.Icons.Brand} />
        <Text role="status" style={styles.text}>
          {t('verifying')}
        </Text>
      </Screen>
    );
  }
  return (
    <Screen contentStyle={{ paddingTop: 16 }} testID="verifyEmailLink.error">
      <Panel containerStyle={styles.card}>
        <View role="alert" style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {t(state === 'invalid' ? 'title' : 'genericErrorTitle')}
          </Text>
          <Text style={styles.text}>{t(state === 'invalid' ? 'errorText' : 'genericErrorBody')}</Text>
        </View>
        <Button
          title={t('tryAgain')}
          onPress={askForEmail}
          loading={resend.isRunning}
          disabled={resend.isRunning}
          testID="verifyEmailLink.resend.button"
        />
      </Panel>
    </Screen>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  card: { gap: 16 },
  texts: { gap: 8 },
  title: { ...Typography.Headline3Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
