import { AppConfig } from '@/shared/config';
import { schemeOf } from './schemes';

/** The brand's palette. It is fixed per build, so that style sheets can read it when their modules load. */
export const COLORS = schemeOf(AppConfig.THEME);
