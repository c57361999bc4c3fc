export { CategoryTitleRow } from './CategoryTitleRow';
export { ProviderSelector } from './ProviderSelector';
