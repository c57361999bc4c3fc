export { MenuScreen } from './MenuScreen';
export { useMenuSettings } from './useMenuSettings';
export { LanguageSelector, MenuFooter } from './widgets';
