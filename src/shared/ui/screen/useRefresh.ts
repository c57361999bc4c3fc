import { useState } from 'react';
import { useTranslation } from '@/shared/i18n';
import { showToastError } from '../toast';

/** Pull to refresh: what is shown stays, and a refresh that failed says so. */
export function useRefresh(reload: () => Promise<unknown>) {
  const { t } = useTranslation('errorPlaceholder');
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    try {
      await reload();
    } catch {
      showToastError(t('defaultDescription'));
    }
    setRefreshing(false);
  };
  return { refreshing, onRefresh: () => void onRefresh() };
}
