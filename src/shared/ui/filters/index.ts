export { DateFilterPicker } from './DateFilterPicker';
export { FilteredList, useListFilter } from './FilteredList';
export { FilterPanel, type FilterPanelHandle } from './FilterPanel';
export { FilterTag } from './FilterTag';
export { FilterTagsList } from './FilterTagsList';
export type { FilterOption } from './filterOptions';
