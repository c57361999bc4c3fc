import { AppConfig } from '@/shared/config';
import { useTranslation } from '@/shared/i18n';
import { links } from '@/shared/platform/links';
import { EmptyComponent, Screen, SeparatedList } from '@/shared/ui';
import { documentsOf } from './documents';

/** The legal documents of this build; each opens in the phone's own reader. */
export function DocumentsScreen() {
  const { t } = useTranslation(['documents', 'casinoTabScreen']);
  const documents = documentsOf(AppConfig);
  return (
    <Screen header={{ title: t('header'), testID: 'documents.header' }}>
      {documents.length === 0 ? (
        <EmptyComponent title={t('casinoTabScreen:notFoundMessage')} />
      ) : (
        <SeparatedList
          data={documents.map(({ title, url }) => ({
            title: t(title),
            // A phone without a PDF reader shows a message of its own.
            onPress: () => void links.open(url).catch(() => {}),
            testID: `documents.${title}`,
          }))}
        />
      )}
    </Screen>
  );
}
