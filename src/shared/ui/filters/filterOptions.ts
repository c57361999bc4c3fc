/**
 * An option of the filter sheet. Options are equal when their values are: screens create new objects at each render.
 */
export type FilterOption = { title: string; value: string };

export const isSelected = (selected: readonly FilterOption[], { value }: FilterOption): boolean =>
  selected.some((option) => option.value === value);

export const withoutOption = (selected: readonly FilterOption[], { value }: FilterOption): FilterOption[] =>
  selected.filter((option) => option.value !== value);

export const toggleOption = (selected: readonly FilterOption[], option: FilterOption): FilterOption[] =>
  isSelected(selected, option) ? withoutOption(selected, option) : [...selected, option];
