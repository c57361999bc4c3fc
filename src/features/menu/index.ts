export { MenuScreen } from './MenuScreen';
export { useMenuSettings } from './useMenuSettings';
export { LanguageSelector } from './widgets/LanguageSelector';
export { MenuFooter } from './widgets/MenuFooter';
