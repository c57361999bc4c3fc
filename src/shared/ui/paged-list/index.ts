export { PagedList } from './PagedList';
export type { Pages } from './useNextPage';
