import { type ReactNode, useState } from 'react';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { getServerMessage } from '@/shared/submission';
import { ErrorPlaceholder } from '@/shared/ui';
import { FormSkeleton } from './FormSkeleton';
import { SignInScreen } from './SignInScreen';

type Props = {
  title: string;
  /** Lines of text in the form that is to come. */
  textLines: number;
  children: ReactNode;
};

/** Waits for the configuration. Once the screen is there it stays: a reload must not close a running code step. */
export function ConfigurationGate({ title, textLines, children }: Props) {
  const { t } = useTranslation('sportScreen');
  const { config, loading, error, refetch } = useAppConfig();
  const [isOpen, setOpen] = useState(false);
  if (!isOpen && !loading && (config || !error)) setOpen(true);

  if (isOpen) return children;
  return (
    <SignInScreen title={title}>
      {loading ? (
        <FormSkeleton textLines={textLines} />
      ) : (
        <ErrorPlaceholder
          errorDescription={getServerMessage(error)}
          retryButtonTitle={t('refetch')}
          onRetry={() => void refetch().catch(() => {})}
          testID="auth.configuration.error"
        />
      )}
    </SignInScreen>
  );
}
