import { type RouteProp, useRoute } from '@react-navigation/native';
import type { MenuStackParamList, MenuStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { pdfNameOf } from './documents';
import { PdfViewer } from './PdfViewer';

export function PdfViewerScreen() {
  const { t } = useTranslation('pdf');
  const { url, title } = useRoute<RouteProp<MenuStackParamList, typeof MenuStackRoutes.PDF>>().params;
  return <PdfViewer url={url} title={title ?? pdfNameOf(url) ?? t('defaultTitle')} />;
}
