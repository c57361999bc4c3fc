import { QabList, QabListSkeleton, useQabsByIdSuspense } from '@/entities/qab';
import type { SectionKind, SectionProps } from './SectionFrame';

const Qabs = ({ section: { qabIds } }: SectionProps) => <QabList qabs={useQabsByIdSuspense(qabIds ?? [])} />;

export const QabsSection: SectionKind = {
  name: 'CmsQabsSection',
  Content: Qabs,
  Skeleton: QabListSkeleton,
  isEmpty: ({ qabIds }) => !qabIds?.length,
};
