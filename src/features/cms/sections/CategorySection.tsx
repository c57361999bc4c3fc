import { StyleSheet, View } from 'react-native';
import { getCategoryDisplayRows } from '@/entities/cms';
import {
  CategoryPreviewBlock,
  GamesBlockSkeleton,
  STRIP_ITEM_SIZE,
  useCategoriesByIdSuspense,
} from '@/entities/games';
import { listKeys } from '@/shared/lib/listKeys';
import { useOneByOne } from '@/shared/lib/useOneByOne';
import type { SectionKind, SectionProps } from './SectionFrame';

function Categories({ section: { categoryIds, categoryDisplayMethod } }: SectionProps) {
  const categories = useCategoriesByIdSuspense(categoryIds ?? []);
  const drawn = useOneByOne(categories.length);
  if (categories.length === 0) return null;
  const keys = listKeys(categories.map(({ id }) => id));
  return (
    <View testID="home.categories">
      {categories.map(({ slug, name, icon }, index) => (
        <CategoryPreviewBlock
          key={keys[index]}
          categorySlug={slug ?? ''}
          title={name ?? ''}
          iconUrl={icon?.url}
          itemSize={STRIP_ITEM_SIZE}
          displayMethodRows={getCategoryDisplayRows(categoryDisplayMethod)}
          buttonTop
          isWaiting={index >= drawn}
        />
      ))}
    </View>
  );
}

/** A placeholder for each category, as high as its content. */
const CategoriesSkeleton = ({ section: { categoryIds, categoryDisplayMethod } }: SectionProps) => (
  <View style={styles.blocks}>
    {listKeys(categoryIds ?? []).map((key) => (
      <GamesBlockSkeleton
        key={key}
        horizontal
        skeletonTitle
        itemSize={STRIP_ITEM_SIZE}
        displayMethodRows={getCategoryDisplayRows(categoryDisplayMethod)}
      />
    ))}
  </View>
);

export const CategorySection: SectionKind = {
  name: 'CmsCategorySection',
  Content: Categories,
  Skeleton: CategoriesSkeleton,
  isEmpty: ({ categoryIds }) => !categoryIds?.length,
};

const styles = StyleSheet.create({ blocks: { overflow: 'hidden' } });
