import i18next, { type ParseKeys } from 'i18next';
import type enCatalogue from './catalogues/en.json';

type Namespace = keyof typeof enCatalogue;

/** Name of a text with its namespace: "sessionRevoked:message". */
export type TextKey = { [N in Namespace]: `${N}:${ParseKeys<N>}` }[Namespace];

/**
 * The translator for code outside components; components take theirs from `useTranslation`.
 * Call it when the text is shown, never while a module loads.
 */
export const t = (key: TextKey, values?: Record<string, string | number>): string => i18next.t(key, values);
