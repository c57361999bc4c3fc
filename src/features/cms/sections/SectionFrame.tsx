import { type ComponentType, useDeferredValue, useState } from 'react';
import type { CmsSection } from '@/entities/cms';
import { FailedPlaceholder, reportBroken, withErrorBoundaryAndSuspense } from '@/shared/ui';
import { preloadSection } from './preloadCmsPage';
import { hydrateCmsSectionCache, usePersistCmsSection } from './sectionCache';

export type SectionProps = { section: CmsSection };

/** A kind of section. `SectionFrame` adds what all sections share. */
export type SectionKind = {
  /** Its name in logs. */
  name: string;
  /** May suspend and may throw: both are handled in the section's own place. */
  Content: ComponentType<SectionProps>;
  /** As high as the content, so that nothing moves when that appears. */
  Skeleton: ComponentType<SectionProps>;
  /** Shown after a failure, in place of the still skeleton with its button. */
  Failed?: ComponentType<SectionProps>;
  /** An empty section sends no request and takes no space. */
  isEmpty?: (section: CmsSection) => boolean;
};

type FrameProps = SectionProps & { kind: SectionKind };

/** When a section's ids change, the new data loads while the old content stays. */
function SectionContent({ kind: { Content }, section }: FrameProps) {
  const shown = useDeferredValue(section);
  return (
    <>
      <Content section={shown} />
      <Upkeep section={shown} />
    </>
  );
}

/** Its effects run once the content beside it is mounted. */
function Upkeep({ section }: SectionProps) {
  usePersistCmsSection(section);
  return null;
}

const BoundedSection = withErrorBoundaryAndSuspense(SectionContent, {
  fallbackComponent: ({ kind: { Skeleton }, section }) => <Skeleton section={section} />,
  fallback: (_error, retry, { kind: { Skeleton, Failed }, section }) =>
    Failed ? (
      <Failed section={section} />
    ) : (
      <FailedPlaceholder onRetry={retry} testID="cms-section.failed">
        <Skeleton section={section} />
      </FailedPlaceholder>
    ),
  reload: ({ section }) => preloadSection(section),
  onError: (error, info, { kind }) => reportBroken(kind.name, error, info),
});

/** One section of a page. Its loading and failing never affect its neighbours. */
export function SectionFrame({ kind, section }: FrameProps) {
  // Reads the stored content before the first render.
  useState(() => hydrateCmsSectionCache(section));
  return kind.isEmpty?.(section) ? null : <BoundedSection kind={kind} section={section} />;
}
