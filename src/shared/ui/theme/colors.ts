import { AppConfig } from '@/shared/config';
import { schemeOf } from './schemes';

/** The running application's palette. Fixed per build: style sheets read it while their modules load. */
export const COLORS = schemeOf(AppConfig.THEME);
