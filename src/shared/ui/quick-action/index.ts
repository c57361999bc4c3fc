export { QuickActionButton, type QuickActionButtonProps } from './QuickActionButton';
export type { QuickActionButtonItem, QuickActionEntry, QuickActionItem } from './QuickActionMenu';
