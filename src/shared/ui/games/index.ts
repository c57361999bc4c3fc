export { CategoryTitleRow, type CategoryTitleRowProps } from './CategoryTitleRow';
export { ProviderSelector, type ProviderSelectorProps } from './ProviderSelector';
