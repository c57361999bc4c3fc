import { useEffect, useRef } from 'react';
import { useOtpDeliveryMethod } from '@/entities/app-config';
import { CodeEntryCard } from '@/entities/confirmation';
import type { OtpDeliveryMethod } from '@/shared/api/federated';
import { useTranslation } from '@/shared/i18n';
import { Panel, Screen, useSystemBack } from '@/shared/ui';
import { isContactCollisionError } from '../errors';
import { AlreadyLinkButton } from '../ui/AlreadyLinkButton';
import type { AuthAttempt } from '../useAuthAttempt';
import { type OtpRequest, useRequestOtp } from '../useRequestOtp';

type Props = {
  type: 'auth' | 'registration';
  title: string;
  attempt: Pick<AuthAttempt, 'isLoading' | 'error' | 'clearError' | 'selfExclusionDetails' | 'returnToForm'>;
  /** How the first code was asked for; the next ones are asked for in the same way. */
  request: OtpRequest;
  /** Rejects with the text to show. */
  onSubmit: (code: string) => Promise<void>;
  /** The contact already has an account. */
  onContactCollision?: (failure: unknown) => void;
  testID: string;
};

/** The step between a sign-in form and the session: the player types the code that his contact has received. */
export function ConfirmationScreen(props: Props) {
  const { type, title, attempt, request, onSubmit, onContactCollision, testID } = props;
  const { t } = useTranslation('confirmationScreen');
  const requestOtp = useRequestOtp();
  const goBack = () => attempt.returnToForm();
  useSystemBack(true, goBack);

  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const send = async (deliveryMethod: OtpDeliveryMethod | undefined): Promise<boolean> => {
    try {
      await requestOtp(request, deliveryMethod);
      return true;
    } catch (failure) {
      if (!onContactCollision || !isContactCollisionError(failure)) throw failure;
      // A player who has gone back no longer waits for this code.
      if (isOpen.current) onContactCollision(failure);
      return false;
    }
  };
  const { resend, delivery } = useOtpDeliveryMethod(request.method, send);

  return (
    <Screen header={{ title, goBack, testID: 'auth.header' }} step="code">
      <Panel>
        <CodeEntryCard
          source={request.source}
          onSubmit={onSubmit}
          onResendCode={resend}
          otpDelivery={delivery}
          isLoading={attempt.isLoading}
          submitButtonTitle={t('confirm')}
          useAuthErrorForSelfExclusion
          authError={attempt.error}
          onClearAuthError={attempt.clearError}
          selfExclusionDetails={attempt.selfExclusionDetails}
          bottomContent={<AlreadyLinkButton type={type} />}
          testID={testID}
        />
      </Panel>
    </Screen>
  );
}
