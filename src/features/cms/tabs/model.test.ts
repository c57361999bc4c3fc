import {
  getSectionTabCategoryIds,
  insertFavoritesTab,
  normalizeSectionTabIds,
  resolveCmsSectionTabs,
  resolveFavoritesPosition,
  type SectionTab,
} from './model';

const tab = (id: number, more: Partial<SectionTab> = {}): SectionTab => ({
  id,
  title: `Tab ${id}`,
  slug: ` tab-${id} `,
  iconUrl: null,
  enabled: true,
  categories: [{ categoryId: 'slots', displayMethod: 2 }],
  ...more,
});
const categories = [
  { id: 'slots', slug: ' slots ', name: 'Slots', title: ' ' },
  { id: 'blank', slug: ' ', name: 'Blank', title: '' },
];

test('only whole positive numbers name tabs, each once, and not too many', () => {
  expect(normalizeSectionTabIds([3, 3, 0, -1, 2.5, '4', 7])).toEqual({ ids: [3, 7], truncated: false });
  expect(normalizeSectionTabIds([1, 2, 3], 2)).toEqual({ ids: [1, 2], truncated: true });
  expect(normalizeSectionTabIds(null)).toEqual({ ids: [], truncated: false });
});

test('a tab is shown with the categories that exist, in the editor’s order', () => {
  const twice = [
    { categoryId: 'slots', displayMethod: 2 },
    { categoryId: 'slots', displayMethod: 1 },
    { categoryId: 'unknown', displayMethod: 1 },
  ];
  const tabs = [
    tab(1, { enabled: false }),
    tab(2, { slug: ' ' }),
    tab(3, { categories: [{ categoryId: 'blank', displayMethod: 1 }] }),
    tab(4, { categories: twice }),
    tab(5),
  ];
  expect(getSectionTabCategoryIds([5, 4, 3, 2, 1], tabs).ids).toEqual(['slots', 'unknown', 'blank']);
  const resolved = resolveCmsSectionTabs([5, 4, 3, 2, 1, 9], tabs, categories);
  expect(resolved.map(({ id }) => id)).toEqual([5, 4]);
  expect(resolved[1]).toMatchObject({
    slug: ' tab-4 ',
    categories: [{ id: 'slots', slug: 'slots', title: 'Slots', displayMethod: 2 }],
  });
});

test.each([
  [3, [1, 'favorites', 3]],
  [null, ['favorites', 1, 3]],
  [-4, ['favorites', 1, 3]],
  [9, [1, 3, 'favorites']],
])('with the position %p the favourites stand among the tabs that are shown', (wanted, expected) => {
  // The second of the three is not shown.
  const ids = [1, 2, 3];
  const shown = resolveCmsSectionTabs(ids, [tab(1), tab(2, { enabled: false }), tab(3)], categories);
  const position = resolveFavoritesPosition(ids, shown, wanted);
  const tabs = insertFavoritesTab(shown, { enabled: true, position, title: 'Favorites' });
  expect(tabs.map(({ id }) => id)).toEqual(expected);
});
