export { SeparatedList, type SeparatedListEntry } from './SeparatedList';
export { type ListIcon, SeparatedListItem } from './SeparatedListItem';
