import { ApolloProvider } from '@apollo/client/react';
import { type ComponentType, useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { apolloClient } from '@/shared/api';
import { links } from '@/shared/platform/links';
import { ToastHost } from '@/shared/ui/toast';
import { AuthWrapper } from './AuthWrapper';
import { FirstRoad } from './FirstRoad';

/** The gallery opens instead of the application at its own links, in development builds only. */
const galleryOf = (url: string | null) =>
  __DEV__ ? /^\w+:\/\/gallery(?:\/([\w-]+))?/.exec(url ?? '') : null;

export function App() {
  const [url, setUrl] = useState<string | null>();

  useEffect(() => {
    links.initialUrl().then(setUrl, () => setUrl(null));
    return links.subscribe(setUrl);
  }, []);

  if (url === undefined) return null;
  const gallery = galleryOf(url);
  if (gallery) {
    const { Gallery } = require('@/features/gallery') as { Gallery: ComponentType<{ section?: string }> };
    return <Gallery section={gallery[1]} />;
  }
  return (
    <SafeAreaProvider>
      <ApolloProvider client={apolloClient}>
        <AuthWrapper>
          <FirstRoad />
        </AuthWrapper>
        <ToastHost />
      </ApolloProvider>
    </SafeAreaProvider>
  );
}
