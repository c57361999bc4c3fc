import { useCategoriesByIdSuspense } from '@/entities/games';
import { WinnersPane, WinnersPaneSkeleton, WinnersTable, WinnersTablePlaceholder } from '@/features/winners';
import type { SectionKind, SectionProps } from './SectionFrame';
import { useIsSectionInView } from './sectionsInView';

const isTable = ({ displayMode }: SectionProps['section']): boolean => displayMode === 'table';

/**
 * The wins in the games of some categories. Without categories, or when the server knows none of them, those in all
 * games.
 */
function CategoryWinners({ section }: SectionProps) {
  const categories = useCategoriesByIdSuspense(section.categoryIds ?? []);
  const slugs = categories.flatMap(({ slug }) => slug || []);
  return <Winners section={section} categorySlugs={slugs.length > 0 ? slugs : undefined} />;
}

function Winners({ section, categorySlugs }: SectionProps & { categorySlugs?: string[] }) {
  const { id, topWinnersTitle, topWinnersTable, customTableNames, updateInterval } = section;
  const isInView = useIsSectionInView(id);
  if (isTable(section)) {
    return (
      <WinnersTable
        categorySlugs={categorySlugs}
        title={topWinnersTitle}
        customTableNames={customTableNames}
        updateInterval={updateInterval}
      />
    );
  }
  return (
    <WinnersPane
      categorySlugs={categorySlugs}
      title={topWinnersTitle}
      mode={topWinnersTable}
      isInView={isInView}
    />
  );
}

export const TopWinnersSection: SectionKind = {
  name: 'CmsTopWinnersSection',
  Content: ({ section }) =>
    section.categoryIds?.length ? <CategoryWinners section={section} /> : <Winners section={section} />,
  Skeleton: ({ section }) =>
    isTable(section) ? (
      <WinnersTablePlaceholder hasTitle={!!section.topWinnersTitle} />
    ) : (
      <WinnersPaneSkeleton />
    ),
};
