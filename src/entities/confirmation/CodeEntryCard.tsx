import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { type SelfExclusionDetails, SelfExclusionErrorBlock } from '@/entities/profile';
import { hasAnyErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { useSubmission } from '@/shared/submission';
import { Button, COLORS, showToastError, Typography, VerificationCodeInput } from '@/shared/ui';
import { isExpiredCode } from './isExpiredCode';
import { type OtpDelivery, Timer } from './Timer';
import { useDestination } from './useDestination';

const CODE_LENGTH = 4;

export type CodeEntryCardProps = {
  /** The e-mail address or phone number that the code was sent to. */
  source: string;
  /**
   * Checks the code. Rejects with the text to show, as a string or as an error whose cause is the server's refusal.
   */
  onSubmit: (code: string) => Promise<unknown>;
  /**
   * Sends a new code. The card shows why that failed, unless this resolves with false: then the player has been told.
   */
  onResendCode: () => Promise<unknown>;
  otpDelivery?: OtpDelivery;
  isLoading?: boolean;
  submitButtonTitle?: string;
  initialTimerSeconds?: number;
  bottomContent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Recognises a self-excluded player by `authError` instead of the details. */
  useAuthErrorForSelfExclusion?: boolean;
  authError?: string;
  onClearAuthError?: () => void;
  selfExclusionDetails?: SelfExclusionDetails | null;
};

/**
 * The card for a one-time code. The caller sends and checks codes; the card keeps what is typed, the error, and
 * whether the code is still valid. Once the server refuses to send more codes, that is final until the card unmounts.
 */
export function CodeEntryCard(props: CodeEntryCardProps) {
  const { source, otpDelivery, isLoading = false, selfExclusionDetails = null, testID } = props;
  const { t } = useTranslation('confirmationScreen');
  const destination = useDestination(source);
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const [isActive, setIsActive] = useState(true);
  const [isLimitReached, setLimitReached] = useState(false);
  const { submit: request } = useSubmission();
  const part = (name: string) => testID && `${testID}.${name}`;

  const isSelfExcluded = props.useAuthErrorForSelfExclusion
    ? props.authError === PamGraphQLErrorKey.USER_SELF_EXCLUDED
    : selfExclusionDetails !== null;

  const edit = (next: string) => {
    setCode(next);
    // An expired code stays expired, whatever is typed.
    if (!isActive) return;
    setError(undefined);
    props.onClearAuthError?.();
  };

  const changeActive = (next: boolean) => {
    setIsActive(next);
    if (!next) setError(t('codeExpired'));
  };

  const sendNewCode = async (send: () => Promise<unknown>): Promise<boolean> => {
    const outcome = await request(send);
    if (outcome?.status === 'done' && outcome.value !== false) {
      // On a slow network the new code arrives before the answer, and may be typed already.
      setCode((typed) => (typed === code ? '' : typed));
      setError(undefined);
      return true;
    }
    if (!outcome || outcome.status === 'done') return false;
    if (isCodeLimit(outcome.failure)) {
      setLimitReached(true);
      setError(t('tooManyAttempts'));
    } else showToastError(outcome.text);
    return false;
  };

  const submit = async () => {
    try {
      await props.onSubmit(code);
    } catch (failure) {
      if (failure instanceof Error && isExpiredCode(failure.cause)) changeActive(false);
      else if (failure instanceof Error) setError(failure.message);
      else if (typeof failure === 'string') setError(failure);
    }
  };

  return (
    <View style={[styles.card, props.containerStyle]} testID={testID}>
      {isSelfExcluded ? (
        <SelfExclusionErrorBlock details={selfExclusionDetails} />
      ) : (
        <>
          <Text style={styles.destination} testID={part('destination')}>
            {t('content.header')}
            {'\n'}
            {destination}
          </Text>
          <VerificationCodeInput
            code={code}
            setCode={edit}
            countInputs={CODE_LENGTH}
            error={error}
            testID={part('code')}
          />
          {!isLimitReached && (
            <Timer
              initialTime={props.initialTimerSeconds ?? 180}
              isActive={isActive}
              setIsActive={changeActive}
              onPress={() => sendNewCode(props.onResendCode)}
              otpDelivery={
                otpDelivery && {
                  ...otpDelivery,
                  onSwitch: (method) => sendNewCode(() => otpDelivery.onSwitch(method)),
                }
              }
              testID={part('timer')}
            />
          )}
        </>
      )}
      <View style={styles.bottom}>
        <Button
          title={props.submitButtonTitle}
          onPress={submit}
          loading={isLoading}
          disabled={
            isLoading ||
            code.length !== CODE_LENGTH ||
            !!error ||
            !isActive ||
            isLimitReached ||
            isSelfExcluded
          }
          testID={part('confirm.button')}
        />
        {props.bottomContent}
      </View>
    </View>
  );
}

const hasCodeLimitKey = hasAnyErrorKey(PamGraphQLErrorKey.EXCEEDED_CODE_LIMIT);
const isCodeLimit = (failure: unknown): boolean =>
  (failure instanceof Error && failure.message === 'EXCEEDED_CODE_LIMIT') || hasCodeLimitKey(failure);

const styles = StyleSheet.create({
  card: { gap: 16 },
  destination: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  bottom: { gap: 8 },
});
