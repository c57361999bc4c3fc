import { useState } from 'react';
import { isSessionExpiredError } from '@/shared/api/authErrors';
import { useTranslation } from '@/shared/i18n';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { showToastError } from '../toast';

/** Pull to refresh: the content stays, and a failed refresh shows an error. */
export function useRefresh(reload: () => Promise<unknown>) {
  const { t } = useTranslation('errorPlaceholder');
  const untilSeen = useUntilSeen();
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    const hasFailed = await reload().then(
      () => false,
      // Somebody has signed in meanwhile: what was cancelled is asked for again by itself.
      (failure) => !isSessionExpiredError(failure),
    );
    setRefreshing(false);
    if (hasFailed && (await untilSeen())) showToastError(t('defaultDescription'));
  };
  return { refreshing, onRefresh: () => void onRefresh() };
}
