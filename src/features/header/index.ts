export { InGameHeader } from './InGameHeader';
export { NavigationHeader, type NavigationHeaderProps } from './NavigationHeader';
export { NavigationHeaderType } from './NavigationHeaderType';
