export { EmptyComponent, type EmptyComponentProps } from './EmptyComponent';
