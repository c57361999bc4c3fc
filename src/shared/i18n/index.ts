import './i18nSetup';

export type { ParseKeys, TFunction } from 'i18next';
export { useTranslation } from 'react-i18next';
export { deviceLanguage, deviceLanguageShortCode } from './deviceLanguage';
export { legalText } from './legalText';
export { type TextKey, t } from './translate';
