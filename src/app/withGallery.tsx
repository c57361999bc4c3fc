import { type ComponentType, useEffect, useState } from 'react';
import { links } from '@/shared/platform/links';

/** Opens the component gallery instead of the application at the gallery's own links; never in a player's build. */
export function withGallery(Application: ComponentType): ComponentType {
  return function WithGallery() {
    const [url, setUrl] = useState<string | null>();
    useEffect(() => {
      links.initialUrl().then(setUrl, () => setUrl(null));
      return links.subscribe(setUrl);
    }, []);

    if (url === undefined) return null;
    const gallery = /^\w+:\/\/gallery(?:\/([\w-]+))?/.exec(url ?? '');
    if (!gallery) return <Application />;
    const { Gallery } = require('@/features/gallery') as { Gallery: ComponentType<{ section?: string }> };
    return <Gallery section={gallery[1]} />;
  };
}
