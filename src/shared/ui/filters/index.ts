export {
  DateFilterPicker,
  type DateFilterPickerHandle,
  type DateFilterPickerProps,
} from './DateFilterPicker';
export { FilterPanel, type FilterPanelHandle, type FilterPanelProps } from './FilterPanel';
export { FilterTag, type FilterTagProps } from './FilterTag';
export { FilterTagsList, type FilterTagsListProps } from './FilterTagsList';
export type { FilterOption } from './filterOptions';
