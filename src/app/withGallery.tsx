import { type ComponentType, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { links } from '@/shared/platform/links';

type GalleryProps = { section?: string };

/**
 * Shows the component gallery at its own links. The bundler knows the condition and removes the gallery from players'
 * packages; browser builds always have it.
 */
export function withGallery(Application: ComponentType): ComponentType {
  if (__DEV__ || Platform.OS === 'web') {
    const loadGallery = (): ComponentType<GalleryProps> => require('@/features/gallery').Gallery;
    return function WithGallery() {
      const [url, setUrl] = useState<string | null>();
      useEffect(() => {
        links.initialUrl().then(setUrl, () => setUrl(null));
        return links.subscribe(setUrl);
      }, []);

      if (url === undefined) return null;
      const gallery = /^\w+:\/\/gallery(?:\/([\w-]+))?/.exec(url ?? '');
      if (!gallery) return <Application />;
      const Gallery = loadGallery();
      return <Gallery section={gallery[1]} />;
    };
  }
  return Application;
}
