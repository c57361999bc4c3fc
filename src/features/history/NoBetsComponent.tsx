import { useTranslation } from '@/shared/i18n';
import { EmptyComponent } from '@/shared/ui';

export function NoBetsComponent() {
  const { t } = useTranslation('bets');
  return <EmptyComponent title={t('noBets')} />;
}
