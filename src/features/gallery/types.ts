import type { ReactNode } from 'react';

/** One page of the gallery: every state of some components, side by side. */
export type GallerySection = {
  /** The last part of the page's link, gallery/NAME. */
  readonly name: string;
  readonly title: string;
  readonly render: () => ReactNode;
  /** Fills the screen, without the gallery's title and scroll view. */
  readonly isScreen?: boolean;
};
