import { LanguageSelector, MenuFooter } from '@/features/menu';
import type { GallerySection } from '../types';
import { State } from './State';

/** Components of the menu that its screen shows only for some casinos. */
export const menuSection: GallerySection = {
  name: 'menu',
  title: 'Menu: languages and legal notice',
  render: () => (
    <>
      <State name="Languages">
        <LanguageSelector />
      </State>
      <State name="Legal notice of this build">
        <MenuFooter />
      </State>
    </>
  ),
};
