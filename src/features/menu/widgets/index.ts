export { SeparatedList as MenuList } from '@/shared/ui/separated-list';
export { BannerMenuItem } from './BannerMenuItem';
export { ChatMenuButton } from './ChatMenuButton';
export { DividerMenuItem } from './DividerMenuItem';
export { LanguageSelector } from './LanguageSelector';
export { MenuCollapsibleList, type MenuEntry } from './MenuCollapsibleList';
export { MenuCollapsibleListHeader } from './MenuCollapsibleListHeader';
export { MenuFooter } from './MenuFooter';
export { WheelMenuItem } from './WheelMenuItem';
