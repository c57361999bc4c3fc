import type { GallerySection } from '../types';
import { inputsSection } from './inputs';
import { themeSection } from './theme';

export const sections: readonly GallerySection[] = [themeSection, inputsSection];
