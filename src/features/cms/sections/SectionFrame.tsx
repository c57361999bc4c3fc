import { type ComponentType, useDeferredValue, useState } from 'react';
import type { CmsSection } from '@/entities/cms';
import { FailedPlaceholder, reportBroken, withErrorBoundaryAndSuspense } from '@/shared/ui';
import { preloadSection } from './preloadCmsPage';
import { hydrateCmsSectionCache, usePersistCmsSection } from './sectionCache';

export type SectionProps = { section: CmsSection };

/** A kind of section. Its frame gives it what all sections share. */
export type SectionKind = {
  /** What logs call it. */
  name: string;
  /** May wait for its data and may fail: both stay in the section's own place. */
  Content: ComponentType<SectionProps>;
  /** As high as the content, so that nothing moves when that comes. */
  Skeleton: ComponentType<SectionProps>;
  /** Stands there after a failure, in place of the resting skeleton with its button. */
  Failed?: ComponentType<SectionProps>;
  /** Such a section costs nothing: no request, no place. */
  isEmpty?: (section: CmsSection) => boolean;
};

type FrameProps = SectionProps & { kind: SectionKind };

/** New ids of a section load behind the content that is shown. */
function SectionContent({ kind: { Content }, section }: FrameProps) {
  const shown = useDeferredValue(section);
  return (
    <>
      <Content section={shown} />
      <Upkeep section={shown} />
    </>
  );
}

/** Its effects run when the content beside it stands. */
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

/** One section of a page: whatever becomes of it, its neighbours stand. */
export function SectionFrame({ kind, section }: FrameProps) {
  // What the device has of it is there before it first draws.
  useState(() => hydrateCmsSectionCache(section));
  return kind.isEmpty?.(section) ? null : <BoundedSection kind={kind} section={section} />;
}
