export { SeparatedList, type SeparatedListEntry } from './SeparatedList';
export { type ListIcon, SeparatedListItem, type SeparatedListItemProps } from './SeparatedListItem';
