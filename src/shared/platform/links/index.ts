import { Linking } from 'react-native';
import { isOwnLink } from '@/shared/lib/ownLinks';
import { isRefusedLink, refuse } from './isRefusedLink';
import type { Links } from './types';

export const links: Links = {
  // Systems answer only for schemes that were declared; the application's own need not be asked for.
  canOpen: async (url) => !isRefusedLink(url) && (isOwnLink(url) || (await Linking.canOpenURL(url))),
  open: async (url) => (isRefusedLink(url) ? refuse() : Linking.openURL(url)),
  initialUrl: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
