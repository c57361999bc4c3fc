import { useEffect, useRef, useState } from 'react';
import { Dimensions, FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import type { CmsSection } from '@/entities/cms';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { COLORS, RefreshControl, ResetBoundariesProvider } from '@/shared/ui';
import { useReturnCount } from '../page/onReturn';
import type { CmsPageLayout } from '../page/useCmsPageLayout';
import { getCmsEstimatedItemSize } from './estimatedSize';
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

/** A page that editors compose, section under section. */
export function CmsPageSections({ layout, onRefresh, scrollToTopId, testID }: Props) {
  const { sections } = layout;
  const list = useRef<FlatList<CmsSection>>(null);
  const offset = useRef(0);
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });

  useEffect(() => {
    if (scrollToTopId !== undefined) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [scrollToTopId]);

  const returns = useReturnCount();
  const [refreshes, setRefreshes] = useState(0);

  const refresh = async () => {
    // Sections that have failed are mounted afresh.
    setRefreshes(refreshes + 1);
    const profile = useAuth.getState().isAuth ? [useProfile.getState().loadProfile()] : [];
    await refetchCmsPageData({ sections, refetchLayout: onRefresh, further: profile });
    // Whoever has begun to read meanwhile stays where he is.
    if (offset.current < NEAR_TOP) scrollToTop();
  };

  const [inView] = useState(createSectionsInView);

  return (
    <ResetBoundariesProvider resetKey={returns + refreshes}>
      <SectionsInViewContext.Provider value={inView}>
        <FlatList
          ref={list}
          data={sections}
          keyExtractor={getCmsSectionKey}
          renderItem={renderCmsSection}
          initialNumToRender={countFirstSections(sections)}
          // One section at a time keeps the scrolling smooth.
          maxToRenderPerBatch={1}
          windowSize={7}
          // Sections above that come to their height leave what is being read where it is.
          maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
          ListHeaderComponent={Space}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
          }}
          scrollEventThrottle={100}
          refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
          style={styles.list}
          onViewableItemsChanged={inView.report}
          testID={testID}
        />
      </SectionsInViewContext.Provider>
    </ResetBoundariesProvider>
  );
}

const NEAR_TOP = 200;

const getCmsSectionKey = ({ id }: CmsSection): string => id;

const renderCmsSection: ListRenderItem<CmsSection> = ({ item }) => {
  const kind = Object.hasOwn(SECTION_MAP, item.type) ? SECTION_MAP[item.type]?.() : undefined;
  return kind ? <SectionFrame kind={kind} section={item} /> : null;
};

/** As many as fill the screen. */
function countFirstSections(sections: CmsSection[]): number {
  let free = Dimensions.get('window').height;
  const last = sections.findIndex((section) => {
    free -= getCmsEstimatedItemSize(section);
    return free <= 0;
  });
  return last < 0 ? sections.length : last + 1;
}

const Space = () => <View style={styles.space} />;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: COLORS.Background.Black },
  space: { height: 16 },
});
