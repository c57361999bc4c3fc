import { ProvidersList, ProvidersListSkeleton, useProviders } from '@/entities/games';
import type { SectionKind } from './SectionFrame';

function Providers() {
  const { providersWidget, loading } = useProviders();
  return <ProvidersList providers={providersWidget} loading={loading && providersWidget.length === 0} />;
}

export const ProvidersSection: SectionKind = {
  name: 'CmsProvidersSection',
  Content: Providers,
  Skeleton: ProvidersListSkeleton,
};
