import { useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { useAwaitingFreespinsPolling, useCachedActiveUserBonuses } from '@/entities/bonus';
import type { CmsSection } from '@/entities/cms';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { lookUp } from '@/shared/lib/lookUp';
import { reportBroken, withErrorBoundaryAndSuspense } from '@/shared/ui';
import { AppFooter } from '../footer/AppFooter';
import type { CmsPageLayout } from '../page/useCmsPageLayout';
import { countFirstSections } from './estimatedSize';
import { PageList } from './PageList';
import { refetchCmsPageData } from './refetchCmsPageData';
import { SectionFrame } from './SectionFrame';
import { SECTION_MAP } from './sectionMap';
import { createSectionsInView, SectionsInViewContext } from './sectionsInView';

type Props = {
  layout: CmsPageLayout;
  /** The layout reader's `refetch`. */
  onRefresh: () => Promise<unknown>;
  /** Each new value scrolls to the top. */
  scrollToTopId?: number;
  testID: string;
};

/** A page of the CMS, section below section. */
export function CmsPageSections({ layout: { sections }, onRefresh, scrollToTopId, testID }: Props) {
  const refresh = () => {
    const profile = useAuth.getState().isAuth ? [useProfile.getState().loadProfile()] : [];
    return refetchCmsPageData({ sections, refetchLayout: onRefresh, further: profile });
  };

  const { activeUserBonuses, refetch } = useCachedActiveUserBonuses();
  useAwaitingFreespinsPolling({ bonuses: activeUserBonuses, reload: refetch });

  const [inView] = useState(createSectionsInView);
  return (
    <SectionsInViewContext.Provider value={inView}>
      <PageList
        items={sections}
        getKey={getCmsSectionKey}
        renderItem={renderCmsSection}
        // These render in the first frame, the others right after it.
        firstCount={countFirstSections(sections, 0.5)}
        onRefresh={refresh}
        scrollToTopId={scrollToTopId}
        onViewableItemsChanged={inView.report}
        footer={<Footer />}
        testID={testID}
      />
    </SectionsInViewContext.Provider>
  );
}

const Footer = withErrorBoundaryAndSuspense(AppFooter, {
  onError: (error, info) => reportBroken('AppFooter', error, info),
});

const getCmsSectionKey = ({ id }: CmsSection): string => id;

const renderCmsSection: ListRenderItem<CmsSection> = ({ item }) => {
  const kind = lookUp(SECTION_MAP, item.type)?.();
  // Keyed by type too: a section of another type must not inherit state from the one that had its id.
  return kind ? <SectionFrame key={item.type} kind={kind} section={item} /> : null;
};
