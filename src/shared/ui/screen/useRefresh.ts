import { useState } from 'react';
import { useTranslation } from '@/shared/i18n';
import { showToastError } from '../toast';

/** Pull to refresh: the content stays, and a failed refresh shows an error. */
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
