import type { GallerySection } from '../types';
import { themeSection } from './theme';

export const sections: readonly GallerySection[] = [themeSection];
