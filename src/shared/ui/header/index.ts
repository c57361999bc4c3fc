export { AdditionalHeader, type AdditionalHeaderProps } from './AdditionalHeader';
